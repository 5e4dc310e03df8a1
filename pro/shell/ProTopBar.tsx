import { useI18n } from '@/core/i18n/I18nProvider';
import { SpaceTopBar } from '@/shell/ui';

import { CountBadge } from './CountBadge';
import { MESSAGES_PATH } from './proPaths';
import { RoundButton } from './RoundButton';

export interface ProTopBarProps {
  /** Without one, there is no back button. */
  onBack?: () => void;
  messages?: { unread: number; path: string; go: (href: string) => void };
}

export function ProTopBar({ onBack, messages }: ProTopBarProps) {
  const { t, rtl } = useI18n();
  return (
    <SpaceTopBar
      subtitle={t('space.proTitle')}
      start={
        onBack && (
          <RoundButton
            label={t('common.back')}
            icon={rtl ? 'arrow-forward' : 'arrow-back'}
            onPress={onBack}
          />
        )
      }
      end={messages && <MessagesButton {...messages} />}
    />
  );
}

function MessagesButton({ unread, path, go }: NonNullable<ProTopBarProps['messages']>) {
  const { t } = useI18n();
  const isSelected = path.startsWith(MESSAGES_PATH);
  const label = t('space.proMessages');
  return (
    <RoundButton
      label={unread > 0 ? `${label} (${unread})` : label}
      icon={isSelected ? 'chatbubble' : 'chatbubble-outline'}
      selected={isSelected}
      onPress={() => go(MESSAGES_PATH)}
    >
      <CountBadge count={unread} />
    </RoundButton>
  );
}
