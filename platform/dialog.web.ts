import { openDialog } from './openDialogs';
import type { ShowDialog } from './types';

// The stock alert does nothing in a browser, so the page draws the dialog itself.
export const showDialog: ShowDialog = openDialog;
