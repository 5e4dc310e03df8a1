import { textsFor } from '@/core/domain/featureTexts';
import type { FeatureTexts } from '@/core/domain/types';

interface MenuTexts {
  salons: string;
  mine: string;
  settings: string;
  help: string;
  team: string;
  joinTeam: string;
  cards: string;
  notifRow: string;
}

const MENU_TEXTS: FeatureTexts<MenuTexts> = {
  fr: {
    salons: 'Salons',
    mine: 'Mes informations',
    settings: 'Réglages',
    help: 'Aide',
    team: 'Mon équipe en salon',
    joinTeam: 'Rejoindre l’équipe d’un salon (code reçu)',
    cards: 'Mes cartes client',
    notifRow: 'Notifications et rappels',
  },
  ar: {
    salons: 'الصالونات',
    mine: 'معلوماتي',
    settings: 'الإعدادات',
    help: 'المساعدة',
    team: 'فريقي في الصالون',
    joinTeam: 'الانضمام إلى فريق صالون (رمز الدعوة)',
    cards: 'بطاقاتي لدى الصالونات',
    notifRow: 'الإشعارات والتذكيرات',
  },
  en: {
    salons: 'Salons',
    mine: 'My details',
    settings: 'Settings',
    help: 'Help',
    team: 'My salon team',
    joinTeam: 'Join a salon team (invitation code)',
    cards: 'My client cards',
    notifRow: 'Notifications and reminders',
  },
  es: {
    salons: 'Salones',
    mine: 'Mis datos',
    settings: 'Ajustes',
    help: 'Ayuda',
    team: 'Mi equipo en el salón',
    joinTeam: 'Unirse al equipo de un salón (código de invitación)',
    cards: 'Mis tarjetas de cliente',
    notifRow: 'Notificaciones y recordatorios',
  },
};

export const menuText = (locale: string): MenuTexts => textsFor(MENU_TEXTS, locale);
