import { memo } from 'react';
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { formatTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';

import { CallLine } from './CallLine';
import { DayLine } from './DayLine';
import { LocationBubble } from './LocationBubble';
import { PhotoMessage } from './PhotoMessage';
import { TextBubble } from './TextBubble';
import { useThreadContext } from './ThreadContext';
import type { ThreadDay, ThreadItem } from './threadItems';
import { VideoMessage } from './VideoMessage';

type RowProps = Omit<ThreadItem, 'day'> & { dayKind?: ThreadDay['kind'] };

/** Takes no new objects, so that a new message draws itself alone. */
const Row = memo(function Row({ message, dayKind, showTime, status }: RowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {dayKind && <DayLine kind={dayKind} at={message.created_at} />}
      {message.kind === 'call' ? (
        <CallLine message={message} />
      ) : (
        <Message message={message} showTime={showTime} status={status} />
      )}
    </View>
  );
});

export const MessageRow = ({ item: { day, ...item } }: { item: ThreadItem }) => (
  <Row {...item} dayKind={day?.kind} />
);

function Message({ message, showTime, status }: Omit<ThreadItem, 'day'>) {
  const { t, locale } = useI18n();
  const { role, hidesStatus } = useThreadContext();
  const own = message.sender_role === role;
  const meta = [
    showTime && formatTime(message.created_at, locale),
    status && !hidesStatus && t(`chat.${status}`),
  ]
    .filter(Boolean)
    .join(' · ');
  const given = { message, own, meta };
  switch (message.kind) {
    case 'photo':
      return <PhotoMessage {...given} />;
    case 'video':
      return <VideoMessage {...given} />;
    case 'location':
      return <LocationBubble {...given} />;
    default:
      return <TextBubble {...given} />;
  }
}

const useStyles = makeStyles(() => ({ row: { paddingVertical: spacing.xs, gap: spacing.sm } }));
