import Constants from 'expo-constants';

import { brand } from '@/core/domain/brand';
import { settings } from '@/core/domain/settings';

import type { RequestIdentity } from './types';

// Public map servers refuse apps that do not say who they are.
export const requestIdentity: RequestIdentity = {
  'User-Agent': `${brand.name}/${Constants.expoConfig?.version ?? '0'} (+${settings.siteUrl})`,
};
