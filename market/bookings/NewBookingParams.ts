/** What a screen can tell a new booking request in advance. */
export interface NewBookingParams {
  offerId: string;
  serviceId: string;
  /** Absent: at the client's address. */
  mode?: 'salon';
  /** What the client searched for; it becomes the request's notes. */
  need?: string;
  addressId?: string;
  memberId?: string;
  /** "YYYY-MM-DD" */
  day?: string;
}
