import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { makeStyles } from '@/shell/theme';

/** By then a finger that was on its way has landed, and the eye has found the cards again. */
const LANDING_MS = 1000;

/**
 * Lies over the cards around it for a moment after any have come or gone: a finger on its way to
 * "accept" would else accept another, unread. `cards` names them all.
 */
export function MovedCover({ cards }: { cards: string }) {
  const styles = useStyles();
  const [landed, setLanded] = useState(cards);
  useEffect(() => {
    const timer = setTimeout(() => setLanded(cards), LANDING_MS);
    return () => clearTimeout(timer);
  }, [cards]);
  return cards !== landed && <View style={[StyleSheet.absoluteFill, styles.cover]} />;
}

const useStyles = makeStyles((colors) => ({
  cover: { backgroundColor: colors.background, opacity: 0.4 },
}));
