/** What a tapped notification opens. */
export { openArrivalTap, openClientTap, openProTap } from './openTaps';
export { autoAnswerTarget, CHAT_TYPES, callTap, isBookingId, notificationRoute } from './tapRoutes';
