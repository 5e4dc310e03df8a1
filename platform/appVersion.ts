import Constants from 'expo-constants';

/** Such as "0.2.7"; null when the build does not say. */
export const appVersion: string | null = Constants.expoConfig?.version ?? null;
