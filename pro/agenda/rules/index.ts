/** What occupies a day, where it is free, and what each entry allows. */
export * from './agendaItems';
export * from './freeGaps';
export * from './itemActions';
export * from './quarters';
export * from './timesScrollX';
export * from './withoutNextRow';
