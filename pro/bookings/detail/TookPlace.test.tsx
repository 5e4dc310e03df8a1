import { AccessibilityInfo } from 'react-native';

import type { BookingClosure } from '@/core/api/records';
import { renderInApp } from '@/tests/support/renderInApp';

import { TookPlaceAnswer } from './TookPlace';

it('reads the thanks aloud when the question is answered, not at each look at the booking', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const closure = { my_answer: true, disputed: false } as BookingClosure;
  const unanswered = { ...closure, my_answer: null };
  await renderInApp(<TookPlaceAnswer closure={closure} isAsked={false} />);
  expect(say).not.toHaveBeenCalled();

  const { rerender } = await renderInApp(<TookPlaceAnswer closure={unanswered} isAsked />);
  await rerender(<TookPlaceAnswer closure={closure} isAsked={false} />);
  expect(say).toHaveBeenCalledTimes(1);
});
