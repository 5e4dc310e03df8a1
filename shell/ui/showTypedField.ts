import { Platform, TextInput, type HostInstance, type ScrollView } from 'react-native';

import { spacing } from '@/core/domain/theme';

/**
 * When the keyboard makes a list shorter, the field that is being typed in may end up below its
 * edge. Android and browsers bring it back by themselves, an iPhone leaves it there.
 */
export function showTypedField(list: ScrollView | null, content: HostInstance | null): void {
  if (Platform.OS !== 'ios') return;
  const field = TextInput.State.currentlyFocusedInput() as HostInstance | null;
  const frame = list?.getNativeScrollRef();
  if (!field || !frame || !content) return;

  frame.measureInWindow((_x, top, _width, height) => {
    field.measureInWindow((_fieldX, fieldTop, _fieldWidth, fieldHeight) => {
      if (fieldTop + fieldHeight <= top + height) return;
      // Answers nothing for a field beside the list, as in a footer, which needs no scrolling.
      field.measureLayout(content, (_left, y) =>
        list?.scrollTo({ y: y + fieldHeight + spacing.xxl - height, animated: true }),
      );
    });
  });
}
