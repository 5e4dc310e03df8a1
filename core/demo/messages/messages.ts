import type { MessagesApi } from '@/core/api/contract';
import { photoUrls, videoUrls } from '../seed/chatMedia';
import type { DemoFrame } from '../frame';
import { demoAccountBlocks } from './accountBlocks';
import { demoChat } from './chat';
import { demoConversations } from './conversations';

export const demoMessages = (frame: DemoFrame): MessagesApi => ({
  ...demoChat(frame),
  ...demoConversations(frame),
  ...demoAccountBlocks(frame),
  photoUrls,
  videoUrls,
  // In the demo everybody can always be reached, and nobody is seen typing.
  touch: async () => {},
  peerSeen: async () => null,
  peerCallReachable: async () => true,
  myCallReady: async () => true,
});
