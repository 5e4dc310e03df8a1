import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const MENU_TEXTS = textTables({
  editProfile: {
    fr: 'Modifier mon profil',
    ar: 'تعديل ملفي',
    en: 'Edit my profile',
    es: 'Editar mi perfil',
  },
  editSalon: {
    fr: 'Modifier mon salon',
    ar: 'تعديل صالوني',
    en: 'Edit my salon',
    es: 'Editar mi salón',
  },
  clients: {
    fr: 'Clients et fidélité',
    ar: 'الزبناء والوفاء',
    en: 'Clients and loyalty',
    es: 'Clientes y fidelidad',
  },
  clientsRow: { fr: 'Clients', ar: 'الزبناء', en: 'Clients', es: 'Clientes' },
  vitrineTitle: { fr: 'Ma vitrine', ar: 'واجهتي', en: 'My showcase', es: 'Mi escaparate' },
  gallery: { fr: 'Mes réalisations', ar: 'أعمالي', en: 'My work', es: 'Mis trabajos' },
  activity: { fr: 'Mon activité', ar: 'نشاطي', en: 'My business', es: 'Mi actividad' },
  moneyRow: {
    fr: 'Argent et statistiques',
    ar: 'المال والإحصائيات',
    en: 'Money and statistics',
    es: 'Dinero y estadísticas',
  },
  settings: { fr: 'Réglages', ar: 'الإعدادات', en: 'Settings', es: 'Ajustes' },
  signOut: { fr: 'Se déconnecter', ar: 'تسجيل الخروج', en: 'Sign out', es: 'Cerrar sesión' },
  cancel: { fr: 'Annuler', ar: 'إلغاء', en: 'Cancel', es: 'Cancelar' },
});

export const menuText = (locale: string): (typeof MENU_TEXTS)['fr'] => textsFor(MENU_TEXTS, locale);
