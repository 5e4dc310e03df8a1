/** What occupies a day, where it is free, and what each entry allows. */
export * from './agendaItems';
export * from './dayGrid';
export * from './freeGaps';
export * from './itemActions';
export * from './lanes';
export * from './minutes';
export * from './openings';
export * from './quarters';
export * from './timesScrollX';
export * from './week';
export * from './withoutNextRow';
