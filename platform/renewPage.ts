import type { RenewPage } from './types';

export const renewPage: RenewPage = async () => {};
