/** What the shell gives every native screen of the professionals' space. */
export interface ProScreenProps {
  /** To a path of the space, with an optional query and anchor: "/pro/demandes?vue=terminees". */
  go: (href: string) => void;
  path: string;
  /** Of the last navigation. */
  query: Readonly<Record<string, string | undefined>>;
  /** Asks first when something is unsaved. */
  switchToClient: () => void;
}
