/**
 * All code of the professionals' space. A browser loads it in one piece, when somebody enters: what
 * two pieces have in common would go to the part that every client loads at the start. So everybody
 * outside comes through here, with `import()`.
 */
export { ProNotifCard } from '@/pro/agenda';
export { ProSpace } from './ProSpace';
export { readAhead } from './useProPrefetch';
export * from './stackScreens';
