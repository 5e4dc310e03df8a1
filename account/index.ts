/** What other subjects use of this one. */
export { useBecomeProfessional } from './menu/useBecomeProfessional';
