import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Button, Input, Notice, T } from '@/shell/ui';

import { useEmailCode } from './useEmailCode';

export interface EmailCodeBoxProps {
  onVerified?: () => void;
  /** Among other things: it sends the first code only when asked. */
  embedded?: boolean;
}

/** Confirms the account's e-mail address by a code sent to it. */
export function EmailCodeBox({ onVerified, embedded = false }: EmailCodeBoxProps) {
  const box = useEmailCode({ isSent: !embedded, onVerified });
  const { text, address, hasCode, notice, send, verify } = box;
  return (
    <View style={{ gap: spacing.sm }}>
      <T variant={embedded ? 'bodyStrong' : 'title'} role="heading">
        {text.title}
      </T>
      <T color="textMuted">{hasCode ? text.intro(address) : text.introFirst(address)}</T>
      {notice && <Notice announce tone={notice.tone} text={notice.text} />}
      {hasCode && (
        <>
          <Input
            label={text.code}
            keyboardType="number-pad"
            autoComplete="one-time-code"
            textContentType="oneTimeCode"
            // Room for a space in the middle.
            maxLength={7}
            style={{ textAlign: 'center' }}
            value={box.typed}
            onChangeText={box.setTyped}
          />
          <Button
            title={text.verify}
            disabled={!box.isComplete}
            loading={verify.isPending}
            onPress={() => verify.mutate()}
          />
        </>
      )}
      <Button
        variant={hasCode ? 'secondary' : 'primary'}
        icon={hasCode ? undefined : 'mail-outline'}
        title={hasCode ? text.resend : text.first}
        loading={send.isPending}
        onPress={() => send.mutate()}
      />
      <Button variant="ghost" title={text.wrong} onPress={() => void box.signOut()} />
    </View>
  );
}
