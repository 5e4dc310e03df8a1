import { loginPhoneTexts } from '@/core/i18n/loginPhoneTexts';
import { textTables } from '@/core/i18n/textTables';

export const loginPhoneText = textTables(loginPhoneTexts);
