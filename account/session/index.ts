export type { SignUpInput } from './Account';
export { AuthContext, AuthProvider, useAuth } from './AuthProvider';
export { clientUrl, resetRedirect } from './clientUrl';
export { noDevice, type DeviceRegistration } from './DeviceRegistration';
export * from './phoneVerification';
export { booksAsClient } from './roles';
