import type { Locale } from '@/core/domain/types';

const fr = {
  service: 'Coupe et brushing à domicile',
  place: 'Guéliz, Marrakech',
  question: 'Supprimer cette adresse de votre carnet ?',
  paragraph:
    'Votre professionnelle arrive entre 10 h et 10 h 30. Préparez une prise et un miroir près de la fenêtre.',
  send: 'Envoyer la demande',
  delete: 'Supprimer',
  days: ['Aujourd’hui', 'Demain', 'Samedi 12', 'Dimanche 13'],
  home: 'À domicile',
  salon: 'En salon',
  name: 'Nom complet',
  person: 'Salma El Idrissi',
  phone: 'Numéro de téléphone',
  message: 'Message pour la professionnelle',
  from: 'dès',
  unit: 'personne',
  price: '1 250 DH',
  total: 'Total',
};

const ar: typeof fr = {
  service: 'قص وتصفيف الشعر في المنزل',
  place: 'جليز، مراكش',
  question: 'هل تريد حذف هذا العنوان من دفترك؟',
  paragraph:
    'تصل المهنية بين الساعة 10:00 و10:30. جهّزي مقبساً كهربائياً ومرآة بالقرب من النافذة من فضلك.',
  send: 'إرسال الطلب',
  delete: 'حذف',
  days: ['اليوم', 'غداً', 'السبت 12', 'الأحد 13'],
  home: 'في المنزل',
  salon: 'في الصالون',
  name: 'الاسم الكامل',
  person: 'سلمى الإدريسي',
  phone: 'رقم الهاتف',
  message: 'رسالة إلى المهنية',
  from: 'ابتداءً من',
  unit: 'شخص',
  price: '1 250 درهم',
  total: 'المجموع',
};

export const sampleTexts: Record<Locale, typeof fr> = { fr, ar, en: fr, es: fr };
