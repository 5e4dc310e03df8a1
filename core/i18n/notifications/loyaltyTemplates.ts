import type { NotificationTemplate } from './NotificationTemplate';

export const loyaltyTemplates: readonly NotificationTemplate[] = [
  {
    id: 'loyalty_stamp',
    fr: ['+1 visite chez {name}', 'Encore {n} avant votre récompense : {reward}.'],
    ar: ['زيارة جديدة لدى {name}', 'عدد الزيارات المتبقية قبل مكافأتك ({reward}): {n}.'],
    en: ['+1 visit at {name}', 'Visits left before your reward ({reward}): {n}.'],
    es: ['+1 visita en {name}', 'Visitas que le faltan para su recompensa ({reward}): {n}.'],
  },
  {
    id: 'loyalty_reward_ready',
    fr: [
      'Votre récompense est prête',
      '{name} : {reward}. Elle vous attend à votre prochaine visite.',
    ],
    ar: ['مكافأتك جاهزة', 'لدى {name}: {reward}. مكافأتك في انتظارك في زيارتك القادمة.'],
    en: ['Your reward is ready', '{name}: {reward}. It is waiting for you at your next visit.'],
    es: ['Su recompensa está lista', '{name}: {reward}. Le espera en su próxima visita.'],
  },
  {
    id: 'loyalty_reward_used',
    fr: [
      'Merci pour votre visite chez {name}',
      'Votre récompense est utilisée. Un avis sur Kavo aide les autres clients.',
    ],
    ar: ['شكرًا على زيارتك لدى {name}', 'استُعملت مكافأتك. تقييمك على Kavo يساعد الزبناء الآخرين.'],
    en: [
      'Thank you for visiting {name}',
      'Your reward has been used. A review on Kavo helps other clients.',
    ],
    es: [
      'Gracias por su visita a {name}',
      'Su recompensa se ha utilizado. Una opinión en Kavo ayuda a los demás clientes.',
    ],
  },
  {
    id: 'absence_reminder',
    fr: [
      '{name} pense à vous',
      'Cela fait un moment ! Réservez votre prochaine visite chez {name}.',
    ],
    ar: ['اشتقنا إليك في {name}', 'مر وقت طويل! احجز زيارتك القادمة لدى {name}.'],
    en: ['{name} is thinking of you', 'It’s been a while! Book your next visit at {name}.'],
    es: ['{name} se acuerda de usted', '¡Cuánto tiempo! Reserve su próxima visita en {name}.'],
  },
];
