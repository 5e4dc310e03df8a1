import { isDevice } from 'expo-device';

/** Not an emulator, which has no push service and no call screen. */
export const isRealPhone: boolean = isDevice;
