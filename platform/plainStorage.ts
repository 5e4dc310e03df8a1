import AsyncStorage from '@react-native-async-storage/async-storage';

import type { ListedStorage } from './types';

export const plainStorage: ListedStorage = AsyncStorage;
