import type { MessagesApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { HostedFrame } from './frame';

export const hostedMessages = (_frame: HostedFrame): MessagesApi =>
  notConfigured<MessagesApi>({
    list: true,
    send: true,
    sendLocation: true,
    sendPhoto: true,
    sendVideo: true,
    photoUrls: true,
    videoUrls: true,
    markRead: true,
    conversations: true,
    unreadCounts: true,
    touch: true,
    peerSeen: true,
    peerCallReachable: true,
    myCallReady: true,
    blockStatus: true,
    block: true,
    unblock: true,
    accountBlockStatus: true,
    blockAccount: true,
    unblockAccount: true,
    reportProfile: true,
  });
