import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const tables = textTables({
  title: {
    fr: 'Gardez vos tampons',
    ar: 'احتفظ بأختامك',
    en: 'Keep your stamps',
    es: 'Conserve sus sellos',
  },
  body: {
    fr: 'Créez votre compte pour ne jamais perdre vos tampons et réserver chez votre salon.',
    ar: 'أنشئ حسابك كي لا تفقد أختامك أبدًا وتحجز لدى صالونك.',
    en: 'Create your account so you never lose your stamps and can book at your salon.',
    es: 'Cree su cuenta para no perder nunca sus sellos y reservar en su salón.',
  },
  create: {
    fr: 'Créer mon compte',
    ar: 'إنشاء حسابي',
    en: 'Create my account',
    es: 'Crear mi cuenta',
  },
  later: { fr: 'Plus tard', ar: 'لاحقًا', en: 'Later', es: 'Más tarde' },
});

export const accountPromptText = (locale: string) => textsFor(tables, locale);
