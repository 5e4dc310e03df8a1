import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { makeStyles } from '@/shell/theme';

import { LANDING_MS } from './useUnhurried';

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
