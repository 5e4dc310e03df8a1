import type { DimensionValue } from 'react-native';

import { zonedHm } from '@/core/domain/brandTime';
import type { AgendaTexts } from '@/pro/texts';
import { isolate, makeStyles } from '@/shell/theme';
import { Press, T } from '@/shell/ui';

import type { AgendaItem } from '../rules';
import { useAgendaLang } from '../useAgendaLang';
import { statusText } from './ItemSummary';
import { span } from './span';

interface Box {
  top: number;
  height: number;
  start: number;
  width?: number;
  end?: DimensionValue;
}

export interface DayItemProps {
  item: AgendaItem;
  /** Of a booking. */
  service: string;
  /** Its place in the day's grid. */
  box: Box;
  onOpen: (item: AgendaItem) => void;
}

/** With less, the end and the state would be cut off: the look and the sheet tell them. */
const FULL_WIDTH = 110;
/** With less, a name is all there is room for, in small letters; the place tells the time. */
const NAME_WIDTH = 60;
/** With less, two lines of Arabic letters, which are taller, would lose their lower edge. */
const ARABIC_HEIGHT = 56;

/** One booking, other appointment or blocked time. */
export function DayItem({ item, service, box, onOpen }: DayItemProps) {
  const styles = useStyles();
  const { tx, lang } = useAgendaLang();
  const { booking, block } = item;
  const [from, to] = [zonedHm(item.start), zonedHm(item.end)];
  const who = booking ? booking.customer_first_name : block.label;
  const title = titleOf(item, service, tx);

  const width = box.width ?? FULL_WIDTH;
  const isNarrow = width < FULL_WIDTH;
  const isLow = box.height <= 40;
  const isTight = !isLow && lang === 'ar' && box.height < ARABIC_HEIGHT;
  const look = lookOf(item);
  const text = {
    variant: 'caption',
    color: look === 'sure' ? 'textOnAccent' : 'text',
    maxFontSizeMultiplier: isTight ? 1 : 1.2,
  } as const;
  return (
    <Press
      role="button"
      aria-label={`${from}–${to} ${title}`}
      onPress={() => onOpen(item)}
      style={[
        styles.item,
        (isLow || isTight) && styles.low,
        styles[look],
        isNarrow && styles.narrow,
        box,
      ]}
    >
      {width < NAME_WIDTH ? (
        // A word a line: a name that breaks in the middle is no name.
        (who || title)
          .split(/\s+/)
          .slice(0, Math.max(1, Math.floor(box.height / 13)))
          .map((word, line) => (
            <T key={line} {...text} numberOfLines={1} style={styles.tiny}>
              {word}
            </T>
          ))
      ) : (
        <>
          <T {...text} numberOfLines={1} style={isTight && styles.tight}>
            {isNarrow ? from : `${span(from, to)} · ${stateOf(item, tx)}`}
          </T>
          {!isLow && (
            <T
              {...text}
              variant="bodyStrong"
              numberOfLines={box.height > 70 ? 2 : 1}
              style={[styles.title, isTight && styles.tight]}
            >
              {isNarrow ? who || title : title}
            </T>
          )}
        </>
      )}
    </Press>
  );
}

function titleOf({ booking, block }: AgendaItem, service: string, tx: AgendaTexts): string {
  if (!booking) return block.label || (block.kind === 'appointment' ? tx.outside : tx.blocked);
  const name = booking.customer_first_name;
  return name ? `${service} · ${isolate(name)}` : service;
}

function stateOf({ booking, block }: AgendaItem, tx: AgendaTexts): string {
  if (booking) return statusText(booking.status, tx) ?? '';
  if (block.kind === 'block') return tx.blocked;
  return block.no_show_at ? tx.absent : tx.outside;
}

/** The day holds no booking whose status is another than these. */
function lookOf({ booking, block }: AgendaItem) {
  if (!booking) return block.kind === 'appointment' ? 'outside' : 'blocked';
  if (booking.status === 'pending') return 'toConfirm';
  return booking.status === 'completed' ? 'done' : 'sure';
}

const useStyles = makeStyles((colors) => ({
  item: {
    position: 'absolute',
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 10,
  },
  // The next one may begin halfway down.
  low: { paddingVertical: 0 },
  title: { fontSize: 13, lineHeight: 18 },
  tight: { fontSize: 12, lineHeight: 18 },
  tiny: { fontSize: 10, lineHeight: 13, letterSpacing: -0.2 },
  toConfirm: {
    borderStyle: 'dashed',
    borderColor: colors.accent,
    backgroundColor: colors.accentSoft,
  },
  sure: { borderColor: colors.background, backgroundColor: colors.accent },
  done: { borderColor: colors.border, backgroundColor: colors.surfaceMuted },
  outside: {
    borderColor: colors.borderStrong,
    borderStartWidth: 4,
    borderStartColor: colors.text,
    backgroundColor: colors.surface,
  },
  blocked: {
    borderStyle: 'dashed',
    borderColor: colors.borderStrong,
    backgroundColor: colors.surfaceMuted,
  },
  narrow: { paddingHorizontal: 2, borderStartWidth: 2, borderRadius: 6 },
}));
