/** What other subjects use of this one. */
export { useBecomeProfessional } from './menu/useBecomeProfessional';
export { PRO_STATUS_KEY } from './menu/accountQueries';
export { accountQueries, SALON_MEMBERSHIPS_KEY } from './menu/accountQueries';
