/** Phones show the system's own dialogs. */
export const DialogHost = () => null;
