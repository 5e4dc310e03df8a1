/** What one of the buttons of a client's file is doing. */
export type ClientWrite = 'save' | 'delete' | 'relance';
