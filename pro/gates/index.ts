/** What stands before the professionals' space. */
export { AlertGate } from './AlertGate';
export { NoDossierScreen } from './NoDossierScreen';
export { ProGateScreen } from './ProGateScreen';
export { SessionRefusedScreen } from './SessionRefusedScreen';
export { SuspendedScreen } from './SuspendedScreen';
export { usePublicSupportEmail, writeTo } from '@/market/settings/supportMail';
export { TempPasswordScreen } from './TempPasswordScreen';
export { useTempPasswordState } from './tempPassword';
