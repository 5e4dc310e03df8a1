import type { AssistantTip } from '@/core/domain/assistantTips';

import type { InsightsTexts } from './insightsText';
import type { TipText } from './tipTexts';

export function tipText(tip: AssistantTip, { tip: texts, days }: InsightsTexts): TipText {
  switch (tip.kind) {
    case 'peak':
      return texts.peak(days[tip.weekday] ?? '', tip.hour, tip.count, tip.covered);
    case 'quietDay':
      return texts.quietDay(days[tip.weekday] ?? '');
    case 'acceptance':
      return texts.acceptance(tip.pct);
    case 'shareLink':
      return texts.shareLink();
    default:
      return texts[tip.kind](tip.count);
  }
}
