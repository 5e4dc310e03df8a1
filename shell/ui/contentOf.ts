import type { HostInstance, ScrollView } from 'react-native';

/** The package's own types leave it out; phones and browsers both have it. */
type WithContent = ScrollView & { getInnerViewRef?: () => HostInstance | null };

/** What scrolls inside, to measure places on the page by. */
export const contentOf = (page: WithContent | null): HostInstance | null =>
  page?.getInnerViewRef?.() ?? null;
