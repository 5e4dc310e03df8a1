import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';

import { useAccountCardStyles } from './accountCardStyles';
import { Avatar } from './Avatar';
import { forwardChevron } from './forwardChevron';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { T } from './T';

export interface AccountIdentityProps {
  title: string;
  name: string;
  subtitle: string;
  photo?: string | null;
  onPressName?: () => void;
  switchCard?: ReactNode;
}

/** The heading of an account page: whose account it is, and the way to the other space. */
export function AccountIdentity({
  title,
  name,
  subtitle,
  photo,
  onPressName,
  switchCard,
}: AccountIdentityProps) {
  const cardStyles = useAccountCardStyles();
  const { rtl } = useI18n();
  const label = `${name}, ${subtitle}`;
  const content = (
    <>
      <Avatar name={name || '?'} photo={photo} />
      <View style={styles.texts}>
        <T variant="heading" numberOfLines={1}>
          {name}
        </T>
        <T variant="small" color="textMuted" numberOfLines={1}>
          {subtitle}
        </T>
      </View>
    </>
  );
  return (
    <View style={styles.column}>
      <T variant="title" role="heading" numberOfLines={1}>
        {title}
      </T>
      {onPressName ? (
        <Pressable
          role="button"
          aria-label={label}
          onPress={onPressName}
          style={({ pressed }) => [cardStyles.card, styles.name, pressed && styles.pressed]}
        >
          {content}
          <Icon name={forwardChevron(rtl)} size={18} color="textMuted" />
        </Pressable>
      ) : (
        <View accessible aria-label={label} style={[cardStyles.card, styles.name]}>
          {content}
        </View>
      )}
      {switchCard}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.md },
  name: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.7 },
  texts: { flex: 1 },
});
