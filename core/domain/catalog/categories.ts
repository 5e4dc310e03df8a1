import { barber } from './services/barber';
import { beauteFemmes } from './services/beauteFemmes';
import { bricolage } from './services/bricolage';
import { climElectromenager } from './services/climElectromenager';
import { electricite } from './services/electricite';
import { jardinage } from './services/jardinage';
import { lavageAuto } from './services/lavageAuto';
import { menage } from './services/menage';
import { onglerie } from './services/onglerie';
import { plomberie } from './services/plomberie';
import type { CatalogCategory } from './types';

export const categories: readonly CatalogCategory[] = [
  {
    slug: 'menage',
    name: 'Ménage à domicile',
    description: 'Entretien courant ou en profondeur de votre logement.',
    icon: 'home-outline',
    sort_order: 0,
    services: menage,
    translations: {
      ar: {
        name: 'التنظيف المنزلي',
        description: 'تنظيف عادي أو شامل لمنزلك.',
        keywords: 'تنظيف منظفة منظف خادمة ميناج نظافة',
      },
      en: { name: 'Home cleaning', description: 'Regular or deep cleaning of your home.' },
      es: {
        name: 'Limpieza a domicilio',
        description: 'Limpieza habitual o a fondo de su vivienda.',
      },
    },
  },
  {
    slug: 'plomberie',
    name: 'Plomberie',
    description: 'Fuites, débouchage et petites installations sanitaires.',
    icon: 'water-outline',
    sort_order: 1,
    services: plomberie,
    translations: {
      ar: {
        name: 'السباكة',
        description: 'إصلاح التسربات وتسليك المجاري والتركيبات الصحية الصغيرة.',
        keywords: 'سباك سباكة ترصيص بلومبي بلومبيي تسرب ماء مجاري روبيني',
      },
      en: { name: 'Plumbing', description: 'Leaks, unblocking and small bathroom installations.' },
      es: {
        name: 'Fontanería',
        description: 'Fugas, desatascos y pequeñas instalaciones sanitarias.',
      },
    },
  },
  {
    slug: 'electricite',
    name: 'Électricité',
    description: 'Dépannage et petites installations électriques.',
    icon: 'flash-outline',
    sort_order: 2,
    services: electricite,
    translations: {
      ar: {
        name: 'الكهرباء',
        description: 'إصلاح الأعطاب والتركيبات الكهربائية الصغيرة.',
        keywords: 'كهربائي كهرباء تريسيان تريسيتي ضوء',
      },
      en: { name: 'Electrical', description: 'Repairs and small electrical installations.' },
      es: {
        name: 'Electricidad',
        description: 'Averías y pequeñas instalaciones eléctricas.',
      },
    },
  },
  {
    slug: 'barber',
    name: 'Barber et coiffure hommes',
    description: 'Coupe et barbe à domicile.',
    icon: 'cut-outline',
    sort_order: 3,
    services: barber,
    translations: {
      ar: {
        name: 'الحلاقة الرجالية',
        description: 'حلاقة الشعر واللحية في منزلك.',
        keywords: 'حلاق حلاقة حجام باربر لحية',
      },
      en: { name: "Barber and men's hair", description: 'Haircuts and beard trims at home.' },
      es: {
        name: 'Barbero y peluquería masculina',
        description: 'Corte de pelo y barba a domicilio.',
      },
    },
  },
  {
    slug: 'onglerie',
    name: 'Onglerie et manucure',
    description: 'Soin et beauté des mains et des pieds.',
    icon: 'color-palette-outline',
    sort_order: 4,
    services: onglerie,
    translations: {
      ar: {
        name: 'العناية بالأظافر',
        description: 'العناية باليدين والقدمين وتجميلهما.',
        keywords: 'أظافر مانيكير مانوكير باديكير بديكير فيرني',
      },
      en: { name: 'Nails and manicure', description: 'Care and beauty for hands and feet.' },
      es: { name: 'Uñas y manicura', description: 'Cuidado y belleza de manos y pies.' },
    },
  },
  {
    slug: 'beaute-femmes',
    name: 'Coiffure et beauté femmes',
    description: 'Coiffure, maquillage et soins à domicile.',
    icon: 'rose-outline',
    sort_order: 5,
    services: beauteFemmes,
    translations: {
      ar: {
        name: 'تصفيف الشعر والتجميل للنساء',
        description: 'تصفيف الشعر والمكياج والعناية بالجمال في منزلك.',
        keywords: 'كوافورة حلاقة نساء تجميل ماكياج مكياج براشينغ',
      },
      en: {
        name: "Women's hair and beauty",
        description: 'Hair, make-up and beauty care at home.',
      },
      es: {
        name: 'Peluquería y belleza femenina',
        description: 'Peinado, maquillaje y cuidados a domicilio.',
      },
    },
  },
  {
    slug: 'bricolage',
    name: 'Bricolage et montage de meubles',
    description: 'Petits travaux, fixations et montage.',
    icon: 'hammer-outline',
    sort_order: 6,
    services: bricolage,
    translations: {
      ar: {
        name: 'الإصلاحات الصغيرة وتركيب الأثاث',
        description: 'أشغال صغيرة وتثبيت على الجدران وتركيب.',
        keywords: 'بريكولاج معلم نجار تركيب أثاث تثبيت',
      },
      en: {
        name: 'Odd jobs and furniture assembly',
        description: 'Small repairs, wall fixing and assembly.',
      },
      es: {
        name: 'Bricolaje y montaje de muebles',
        description: 'Pequeños arreglos, fijaciones y montaje.',
      },
    },
  },
  {
    slug: 'lavage-auto',
    name: 'Lavage automobile à domicile',
    description: 'Lavage intérieur et extérieur sur place.',
    icon: 'car-sport-outline',
    sort_order: 7,
    services: lavageAuto,
    translations: {
      ar: {
        name: 'غسل السيارات في المنزل',
        description: 'غسل السيارة من الداخل والخارج في مكانك.',
        keywords: 'غسل غسيل سيارة طوموبيل لافاج',
      },
      en: { name: 'Car wash at home', description: 'Inside and outside washing, where you are.' },
      es: {
        name: 'Lavado de coche a domicilio',
        description: 'Lavado interior y exterior en el lugar donde esté.',
      },
    },
  },
  {
    slug: 'clim-electromenager',
    name: 'Climatisation et électroménager',
    description: "Entretien de climatisation et réparation d'appareils.",
    icon: 'snow-outline',
    sort_order: 8,
    services: climElectromenager,
    translations: {
      ar: {
        name: 'التكييف والأجهزة المنزلية',
        description: 'صيانة المكيفات وإصلاح الأجهزة.',
        keywords: 'مكيف مكيفات كليماتيزور كليم ثلاجة غسالة فرن',
      },
      en: {
        name: 'Air conditioning and appliances',
        description: 'Air conditioner maintenance and appliance repair.',
      },
      es: {
        name: 'Climatización y electrodomésticos',
        description: 'Mantenimiento de aire acondicionado y reparación de aparatos.',
      },
    },
  },
  {
    slug: 'jardinage',
    name: 'Jardinage et entretien extérieur',
    description: 'Tonte, taille et entretien des espaces extérieurs.',
    icon: 'leaf-outline',
    sort_order: 9,
    services: jardinage,
    translations: {
      ar: {
        name: 'البستنة والمساحات الخارجية',
        description: 'جز العشب وتشذيب النباتات والعناية بالمساحات الخارجية.',
        keywords: 'بستاني بستنة جنان جرادني حديقة عشب',
      },
      en: {
        name: 'Gardening and outdoor maintenance',
        description: 'Mowing, trimming and care of outdoor spaces.',
      },
      es: {
        name: 'Jardinería y mantenimiento exterior',
        description: 'Corte de césped, poda y cuidado de espacios exteriores.',
      },
    },
  },
];
