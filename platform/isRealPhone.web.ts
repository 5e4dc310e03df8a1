export const isRealPhone: boolean = false;
