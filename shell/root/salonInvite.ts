/** A salon's invitation, kept by the salon screen until the invited person has an account. */
export const SALON_INVITE_KEY = 'kavo.salon.invite';
