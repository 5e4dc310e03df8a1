import { StyleSheet } from 'react-native';

import { isSupabaseConfigured } from '@/core/api/backend';
import { textsFor } from '@/core/domain/featureTexts';
import { minTouchTarget } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Icon, Press } from '@/shell/ui';

import { useChat } from './ChatContext';
import { proChatText } from './proChatText';

export function CallButtons() {
  const { t, locale } = useI18n();
  const { role, rules, isPeerUnreachable, call } = useChat();
  const isPro = role === 'professional';
  const canPress = rules.isPending || (rules.canCall && isSupabaseConfigured);

  const hint = () => {
    if (rules.isPending) {
      return isPro ? textsFor(proChatText, locale).proLocked : t('chat.waitAccept');
    }
    if (!isPeerUnreachable) return undefined;
    return t(isPro ? 'chat.callUnreachableClient' : 'chat.callUnreachablePro');
  };

  return ([true, false] as const).map((video) => (
    <Press
      key={String(video)}
      role="button"
      aria-label={t(video ? 'chat.videoCall' : 'chat.call')}
      accessibilityHint={hint()}
      aria-disabled={!canPress}
      disabled={!canPress}
      onPress={() => call(video)}
      style={styles.button}
    >
      <Icon
        name={video ? 'videocam-outline' : 'call-outline'}
        size={23}
        color={canPress && !isPeerUnreachable ? 'accent' : 'textDisabled'}
      />
    </Press>
  ));
}

const styles = StyleSheet.create({
  button: {
    width: minTouchTarget,
    height: minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
