import type { SalonApi } from '@/core/api/contract';

/** Calls a procedure of the server; fails with an `ApiError`. */
export type CallProcedure = <Result>(
  name: string,
  parameters?: Record<string, unknown>,
) => Promise<Result>;

/** The members that need more than one procedure call. */
type StorageMembers = Pick<SalonApi, 'uploadMedia' | 'mediaUrl'>;

/** Everything of a salon beyond its bookings. An extra takes the place of a member of its name. */
export const createSalonApi = (
  rpc: CallProcedure,
  extras: StorageMembers & Partial<SalonApi>,
): SalonApi => ({
  workHere: (enabled) => rpc('salon_work_here', { p_enabled: enabled }),
  invite: () => rpc('salon_invite'),
  join: (code) => rpc('salon_join', { p_code: code }),
  decide: (requestId, approve, memberId = null) =>
    rpc('salon_decide_member', {
      p_request: requestId,
      p_approve: approve,
      p_existing_member: memberId,
    }),
  leave: (memberId) => rpc('salon_leave', { p_member: memberId }),
  absence: (memberId, start, end) =>
    rpc('salon_add_absence', { p_member: memberId, p_start: start, p_end: end }),
  memberships: () => rpc('salon_my_memberships'),
  workspace: (salonId) => rpc('salon_workspace', { p_salon: salonId }),
  settings: (memberId, { specialty, order, clients, hours, services }) =>
    rpc('salon_team_settings', {
      p_member: memberId,
      p_specialty: specialty,
      p_order: order,
      p_clients: clients,
      p_hours: hours,
      p_services: services,
    }),
  memberCards: (salonId) => rpc('salon_member_cards', { p_salon: salonId }),
  favorites: () => rpc('salon_member_favorites'),
  favorite: (memberId, enabled) =>
    rpc('salon_favorite_member', { p_member: memberId, p_enabled: enabled }),
  favoriteCards: () => rpc('salon_favorite_cards'),
  toReassign: () => rpc('salon_to_reassign'),
  actionLog: (before = null) => rpc('salon_action_log', { p_before: before, p_limit: 50 }),

  clients: (salonId) => rpc('salon_clients', { p_salon: salonId }),
  client: (id) => rpc('salon_client', { p_client: id }),
  saveClient: (id, { name, note, color, tags, preferred }) =>
    rpc('salon_save_client', {
      p_client: id,
      p_name: name,
      p_note: note,
      p_color: color,
      p_tags: tags,
      p_preferred: preferred,
    }),
  saveVisit: (visit) =>
    rpc('salon_save_visit', {
      p_client: visit.client,
      p_visit: visit.id ?? null,
      p_date: visit.date,
      p_service: visit.service,
      p_formula: visit.formula,
      p_products: visit.products,
      p_note: visit.note,
      p_return: visit.returnOn,
      p_member: visit.member,
      p_booking: visit.booking ?? null,
    }),
  mergeClients: async (keepId, mergeId) => {
    await rpc('salon_merge_clients', { p_keep: keepId, p_merge: mergeId });
  },
  duplicates: () => rpc('salon_client_duplicates'),
  consent: (cardId, grant) => rpc('salon_photo_consent', { p_client: cardId, p_grant: grant }),
  preferences: (cardId, marketing, month, day) =>
    rpc('salon_client_preferences', {
      p_client: cardId,
      p_marketing: marketing,
      p_month: month,
      p_day: day,
    }),
  stats: (days) => rpc('salon_stats', { p_days: days }),

  loyalty: (salonId, target, reward, enabled) =>
    rpc('salon_loyalty_settings', {
      p_salon: salonId,
      p_target: target,
      p_reward: reward,
      p_enabled: enabled,
    }),
  redeem: (clientId) => rpc('salon_redeem', { p_client: clientId }),
  myCards: () => rpc('salon_my_client_cards'),
  loyaltyNotifs: (cardId, on) => rpc('salon_client_loyalty_notifs', { p_client: cardId, p_on: on }),
  retention: () => rpc('salon_retention'),
  loyaltyDashboard: () => rpc('salon_loyalty_dashboard'),
  absenceGet: () => rpc('salon_absence_get'),
  absenceSet: (days, enabled) => rpc('salon_absence_set', { p_days: days, p_enabled: enabled }),
  offer: (clientId, body) => rpc('salon_send_offer', { p_client: clientId, p_body: body }),
  offerAll: (body) => rpc('salon_send_offer_all', { p_body: body }),
  offerStatus: () => rpc('salon_offer_status'),

  arrivalInfo: (slug, token) => rpc('salon_arrival_info', { p_slug: slug, p_token: token }),
  arrive: (slug, token, memberId = null, guestName = null, deviceId = null) =>
    rpc('salon_arrive', {
      p_slug: slug,
      p_token: token,
      p_member: memberId,
      p_guest_name: guestName,
      ...(deviceId && { p_device: deviceId }),
    }),
  arrivalStatus: (id, guestKey = null) =>
    rpc('salon_arrival_status', { p_arrival: id, p_guest_key: guestKey }),
  cancelArrival: async (id, guestKey = null) => {
    await rpc('salon_cancel_arrival', { p_arrival: id, p_guest_key: guestKey });
  },
  myArrival: () => rpc('salon_my_arrival'),
  arrivals: () => rpc('salon_arrivals'),
  takeArrival: (id) => rpc('salon_take_arrival', { p_arrival: id }),
  arrivalLink: () => rpc('salon_arrival_link'),
  renewArrivalLink: () => rpc('salon_renew_arrival_link'),

  loyaltyCardOpen: (slug, token, deviceId = null, name = null) =>
    rpc('loyalty_card_open', { p_slug: slug, p_token: token, p_device: deviceId, p_name: name }),
  deviceCards: (deviceId) => rpc('loyalty_device_cards', { p_device: deviceId }),
  claimCards: (deviceId) => rpc('loyalty_card_claim', { p_device: deviceId }),
  claimCardCode: (code) => rpc('loyalty_card_claim_code', { p_code: code }),
  walletPass: (cardId, deviceId = null) =>
    rpc('salon_wallet_pass', { p_client: cardId, p_device: deviceId }),
  walletQrInfo: (slug, token) => rpc('wallet_qr_info', { p_slug: slug, p_token: token }),
  walletQrPass: (slug, token, deviceId = null) =>
    rpc('wallet_qr_pass', { p_slug: slug, p_token: token, p_device: deviceId }),
  walletQrClaimCode: (slug, token, deviceId) =>
    rpc('wallet_qr_claim_code', { p_slug: slug, p_token: token, p_device: deviceId }),
  walletLink: () => rpc('salon_wallet_link', { p_renew: false }),
  renewWalletLink: () => rpc('salon_wallet_link', { p_renew: true }),
  walletThemes: () => rpc('salon_wallet_themes'),
  setWalletTheme: (themeId) => rpc('salon_wallet_theme_set', { p_theme: themeId }),

  ...extras,
});
