import { StyleSheet, type ViewStyle } from 'react-native';

import { SearchMotion, type SearchProgress } from './searchMotion';

/** The phones' blur view would change the page's colours in a browser, even at rest. */
export const SearchBlur = ({ progress }: { progress: SearchProgress }) => (
  <SearchMotion progress={progress} styleAt={blur} style={StyleSheet.absoluteFill} />
);

const blur = (progress: number): ViewStyle & { backdropFilter: string } => ({
  backdropFilter: progress > 0 ? 'blur(2.4px)' : 'none',
});
