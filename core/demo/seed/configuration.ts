/*
 * Builds the demo's settings, commission rules and promotion as rows for its tables. The settings
 * are written as short tuples and widened into objects when asked for; the other two are built
 * directly. Each builder returns new objects stamped with the time of the call, so one store can
 * change its rows without touching another's.
 */
import type { AppSetting, CommissionRule, Promotion, SettingValue } from '@/core/api/records';
import { demoId } from '@/core/domain/ids';
import { settings } from '@/core/domain/settings';
import { iso } from '../store/rows';

/**
 * The labels only document the places; the order is what counts when `buildSettings` takes a tuple
 * apart.
 */
type Row = [key: string, value: SettingValue, isPublic: boolean, description: string];

/**
 * Values are bare numbers, so the unit stands in the key: hours, days, minutes or `pct`. The two
 * price limits are percentages of the displayed price: at 200 dirhams, 80 and 150 allow offers
 * from 160 to 300. A changed value may need its French description changed as well, as with the
 * limit that names the production figure.
 */
const rows: readonly Row[] = [
  ['pending_request_ttl_hours', 24, true, 'Durée de validité (heures) d’une demande en attente'],
  [
    'cancellation_cutoff_hours',
    3,
    true,
    'Délai minimal (heures) avant la prestation pour une annulation par le client',
  ],
  [
    'max_customer_reschedules',
    2,
    true,
    'Déplacements d’un rendez-vous confirmé par le client (au plus)',
  ],
  [
    'new_customer_pending_limit',
    5,
    true,
    'Limite des nouvelles demandes dans le scénario fictif (production : 2)',
  ],
  ['trusted_customer_completed', 3, true, 'Prestations réalisées avant assouplissement'],
  ['min_lead_time_hours', 0, true, 'Délai minimal (heures) entre la demande et le créneau'],
  ['max_advance_days', 30, true, 'Réservation possible jusqu’à N jours à l’avance'],
  ['review_window_days', 30, true, 'Délai (jours) pour laisser un avis'],
  ['dispute_window_days', 7, true, 'Délai (jours) pour signaler un problème'],
  ['reminder_hours_before', 3, false, 'Rappel envoyé N heures avant la prestation'],
  ['slot_step_minutes', 30, true, 'Pas des créneaux proposés'],
  ['max_pending_bookings_per_customer', 5, false, 'Demandes en attente maximales par client'],
  ['max_bookings_per_hour', 10, false, 'Demandes maximales par client et par heure'],
  ['require_admin_mfa', false, false, 'Exiger une session MFA pour les administrateurs'],
  ['support_phone', '', true, 'Téléphone de l’assistance (aucun numéro affiché, règle du 16/11)'],
  ['support_whatsapp', '', true, 'WhatsApp de l’assistance (aucun numéro affiché, règle du 16/11)'],
  ['support_email', settings.supportEmail, true, 'E-mail de l’assistance'],
  ['support_hours', '', true, 'Horaires de l’assistance (à renseigner ; vide = non affiché)'],
  [
    'commissions_enabled',
    false,
    true,
    'Commissions sur les nouvelles missions (désactivées pendant le lancement)',
  ],
  [
    'pending_response_cutoff_hours',
    2,
    true,
    'Une demande expire au plus tard N heures avant la prestation',
  ],
  [
    'start_window_minutes',
    60,
    true,
    'Démarrage possible au plus tôt N minutes avant l’heure prévue',
  ],
  [
    'price_offer_floor_pct',
    80,
    true,
    'Prix proposé par le client : au moins N % du prix affiché par le professionnel',
  ],
  [
    'urgent_request_minutes',
    20,
    true,
    'Urgence : délai (minutes) pour qu’un professionnel accepte avant expiration',
  ],
  [
    'urgent_lead_minutes',
    30,
    true,
    'Urgence : délai minimal (minutes) avant l’arrivée du professionnel',
  ],
  [
    'price_offer_ceiling_pct',
    150,
    true,
    'Prix proposé (client) ou contre-proposé (professionnel) : au plus N % du prix affiché',
  ],
];

/**
 * The tuple's order and the row's differ: the description comes last in the table but before
 * is_public here.
 */
export const buildSettings = (): AppSetting[] =>
  rows.map(([key, value, is_public, description]) => ({
    key,
    value,
    description,
    is_public,
    updated_at: iso(),
  }));

/**
 * Rates are in basis points, hundredths of a percent: 1500 is 15 % and 2000 is 20 %. The null
 * category ties a rule to its tier alone. `as const` keeps the tiers as literals, which the row's
 * type needs.
 */
export const buildCommissionRules = (): CommissionRule[] =>
  (
    [
      ['standard', 1500],
      ['premium', 2000],
    ] as const
  ).map(([tier, rate_bps]) => ({
    id: demoId(`rule:${tier}`),
    tier,
    category_id: null,
    rate_bps,
    is_active: true,
    created_at: iso(),
  }));

/**
 * With these figures the 10 % discount reaches its ceiling of 5000 at an order of 50 000, both in
 * hundredths of a dirham. The code is valid from the moment the rows are built and has no end
 * date.
 */
export const buildPromotions = (): Promotion[] => [
  {
    id: demoId('promo:DEMO10'),
    code: 'DEMO10',
    description: 'Code fictif de démonstration : −10 %',
    discount_type: 'percent',
    discount_value: 10,
    max_discount_cents: 5000,
    min_order_cents: 0,
    tier: null,
    starts_at: iso(),
    ends_at: null,
    max_redemptions: null,
    is_active: true,
    created_at: iso(),
  },
];
