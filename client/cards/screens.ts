/** The screens of this subject, which a browser loads together after the first screen. */
export { CardLinkScreen } from './CardLinkScreen';
export { ClientCardsScreen } from './ClientCardsScreen';
