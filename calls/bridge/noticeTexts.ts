/** An incoming call is shown before the app's own language is known: the phone's decides. */
export interface NoticeTexts {
  channel: string;
  subtitle: string;
  videoSubtitle: string;
  answer: string;
  decline: string;
  service: string;
}

const french: NoticeTexts = {
  channel: 'Appels',
  subtitle: 'Appel Kavo',
  videoSubtitle: 'Appel vidéo Kavo',
  answer: 'Répondre',
  decline: 'Refuser',
  service: 'Appel Kavo en cours',
};

const arabic: NoticeTexts = {
  channel: 'المكالمات',
  subtitle: 'مكالمة Kavo',
  videoSubtitle: 'مكالمة فيديو Kavo',
  answer: 'رد',
  decline: 'رفض',
  service: 'مكالمة Kavo جارية',
};

export const noticeTexts = (phoneLanguage: string | null): NoticeTexts =>
  phoneLanguage === 'ar' ? arabic : french;
