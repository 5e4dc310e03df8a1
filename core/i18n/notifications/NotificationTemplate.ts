/** A title and a body, with placeholders such as “{service}”. */
type Texts = readonly [title: string, body: string];

export interface NotificationTemplate {
  readonly id: string;
  /** What French readers see in place of the backend's title. */
  readonly frTitle?: string;
  /**
   * As the backend writes them: the app recognises a notification by these very characters, so
   * every apostrophe, dash and blank must stay as it is.
   */
  readonly fr: Texts;
  /** Arabic placeholders may name a counted unit: “{n:day}”. */
  readonly ar: Texts;
  readonly en: Texts;
  readonly es: Texts;
}
