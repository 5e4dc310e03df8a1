/** The screens of this subject, which a browser loads together after the first screen. */
export { BookingChat } from './chat/BookingChat';
export { ChatProfile } from './profile/ChatProfile';
export { Inbox } from './inbox/Inbox';
export { ProMessagesScreen } from './inbox/ProMessagesScreen';
