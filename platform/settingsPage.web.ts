import type { OpenSettingsPage } from './types';

// A page can't open the browser's settings.
export const openSettingsPage: OpenSettingsPage = async () => false;
