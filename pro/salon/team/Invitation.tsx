import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api/backend';
import type { TeamInvite } from '@/core/api/records';
import { brand } from '@/core/domain/brand';
import { radius, spacing } from '@/core/domain/theme';
import { copyText } from '@/platform/copyText';
import { shareText } from '@/platform/shareText';
import { Panel, PanelError, usePro } from '@/pro/kit';
import { Button, QrCode, T } from '@/shell/ui';

import { workspaceText } from './workspaceText';

/** Makes the codes with which people ask to join the salon. */
export function Invitation() {
  const { locale } = usePro();
  const text = workspaceText(locale);
  const [invite, setInvite] = useState<TeamInvite | null>(null);
  const create = useMutation({
    meta: { quiet: true },
    mutationFn: () => api.salon.invite(),
    onSuccess: setInvite,
  });
  return (
    <Panel>
      <T variant="eyebrow" color="accent">
        {text.eyebrow}
      </T>
      <T variant="heading" role="heading">
        {text.invite}
      </T>
      <T variant="small" color="textMuted">
        {text.inviteHelp}
      </T>
      {invite && <InviteCode key={invite.code} invite={invite} />}
      <Button
        variant="secondary"
        title={text.generate}
        loading={create.isPending}
        onPress={() => create.mutate()}
      />
      <PanelError text={create.isError ? text.unavailable : undefined} />
    </Panel>
  );
}

function InviteCode({ invite: { code, expires_at } }: { invite: TeamInvite }) {
  const { locale, date } = usePro();
  const text = workspaceText(locale);
  const [isCopied, setCopied] = useState(false);
  const link = `${brand.websiteUrl}/rejoindre?code=${code}`;
  return (
    <View style={styles.invite}>
      <View style={styles.frame}>
        <QrCode value={link} size={200} label={text.qrAlt} />
      </View>
      <T variant="title" role="heading" selectable center aria-label={`Code ${code}`}>
        {code.match(/.{1,4}/g)?.join(' ')}
      </T>
      <T variant="small" color="textMuted" center>
        {text.expires(date(expires_at))}
      </T>
      <T variant="small" selectable center style={styles.link}>
        {link}
      </T>
      <View style={styles.buttons}>
        <Button
          icon={isCopied ? 'checkmark' : 'copy-outline'}
          title={isCopied ? text.copied : text.copy}
          onPress={() => void copyText(link).then(setCopied)}
          style={styles.button}
        />
        <Button
          variant="secondary"
          icon="share-outline"
          title={text.share}
          onPress={() => shareText(link)}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  invite: { alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.md },
  // White in the dark theme too, or cameras could not read the code.
  frame: { padding: spacing.md, borderRadius: radius.lg, backgroundColor: '#FFFFFF' },
  link: { writingDirection: 'ltr' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  button: { flexGrow: 1, flexBasis: 140 },
});
