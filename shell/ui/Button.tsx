import { useId } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { elevation, spacing, type Palette } from '@/core/domain/theme';
import type { Locale } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { letterScale, makeStyles, useTheme } from '@/shell/theme';

import { describedBy } from './browserControls';
import type { IconName } from './Glyph';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { T } from './T';
import { usePressFeedback } from './usePressFeedback';

export type ButtonVariant =
  'primary' | 'strong' | 'urgent' | 'secondary' | 'ghost' | 'outline' | 'danger';

export interface ButtonProps {
  title: string;
  onPress?: () => void;
  variant?: ButtonVariant;
  /** Shows a spinner and blocks presses. */
  loading?: boolean;
  disabled?: boolean;
  /** Shown under the greyed button; `true` asks for the missing fields. */
  disabledReason?: string | true;
  icon?: IconName;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

const DISABLED_HINT: Record<Locale, string> = {
  fr: 'Remplissez d’abord les champs demandés.',
  ar: 'املأ الحقول المطلوبة أولاً.',
  es: 'Rellene primero los campos obligatorios.',
  en: 'Fill in the required fields first.',
};

const labelColors: Record<ButtonVariant, keyof Palette> = {
  primary: 'textOnButton',
  strong: 'textOnButton',
  urgent: 'textOnUrgent',
  secondary: 'buttonOutline',
  ghost: 'buttonOutline',
  outline: 'buttonOutline',
  danger: 'buttonOutline',
};

export function Button({
  title,
  onPress,
  variant = 'primary',
  loading = false,
  disabled = false,
  disabledReason,
  icon,
  style,
  accessibilityLabel = title,
}: ButtonProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { locale } = useI18n();
  const feedback = usePressFeedback();
  const reasonId = useId();

  const greyed = disabled && !loading;
  const labelColor = greyed ? 'textButtonDisabled' : labelColors[variant];
  const reason = greyed
    ? disabledReason === true
      ? (DISABLED_HINT[locale] ?? DISABLED_HINT.fr)
      : disabledReason
    : undefined;

  // With a reason below it, the button's place among its neighbours is that of both together.
  const { flex, flexGrow, flexBasis, alignSelf, width, ...ownStyle } =
    (reason ? StyleSheet.flatten(style) : undefined) ?? {};
  const place = { flex, flexGrow, flexBasis, alignSelf, width };

  const button = (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      aria-disabled={disabled || loading}
      aria-busy={loading}
      accessibilityHint={reason}
      {...describedBy(reason && reasonId)}
      disabled={disabled || loading}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        styles[variant],
        pressed && variant === 'primary' && styles.primaryPressed,
        pressed && variant === 'strong' && styles.strongPressed,
        feedback(pressed),
        greyed && styles.greyed,
        reason ? ownStyle : style,
      ]}
    >
      {loading ? (
        <ActivityIndicator size="small" color={colors[labelColor]} aria-hidden />
      ) : (
        icon && <Icon name={icon} color={labelColor} />
      )}
      <T
        variant="bodyStrong"
        color={labelColor}
        // Two centred lines would leave the icon alone at the edge.
        center={!icon}
        // Enough for the same words when the phone writes twice as large.
        numberOfLines={2 * Math.ceil(letterScale())}
        style={styles.title}
      >
        {title}
      </T>
    </Pressable>
  );

  if (!reason) return button;
  return (
    <View style={[styles.withReason, place]}>
      {button}
      <T id={reasonId} variant="small" color="textMuted" center>
        {reason}
      </T>
    </View>
  );
}

const useStyles = makeStyles((colors) => {
  const outlined: ViewStyle = {
    backgroundColor: 'transparent',
    borderColor: colors.buttonOutline,
  };
  return {
    button: {
      minHeight: 54,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sm,
      paddingHorizontal: spacing.xl,
      paddingVertical: spacing.sm,
      borderWidth: 1.5,
      borderRadius: 17,
      // A browser would let a press on a busy button through to what lies below it.
      pointerEvents: 'auto',
    },
    primary: {
      backgroundColor: colors.button,
      borderColor: colors.button,
      ...elevation.accent,
    },
    primaryPressed: { backgroundColor: colors.buttonPressed, borderColor: colors.buttonPressed },
    strong: {
      backgroundColor: colors.buttonStrong,
      borderColor: colors.buttonStrongEdge,
      ...elevation.accent,
    },
    strongPressed: { backgroundColor: colors.buttonStrongPressed },
    urgent: { backgroundColor: colors.urgent, borderColor: colors.urgent },
    secondary: outlined,
    ghost: outlined,
    outline: outlined,
    danger: outlined,
    greyed: {
      backgroundColor: colors.buttonDisabled,
      borderColor: colors.buttonDisabled,
      shadowOpacity: 0,
      elevation: 0,
    },
    title: { flexShrink: 1 },
    withReason: { gap: spacing.xs, flexShrink: 1 },
  };
});
