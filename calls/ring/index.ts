/** A call that rings while the app is open. */
export { declineCall } from './declineCall';
export { IncomingCall } from './IncomingCall';
