import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';

import type { ProDossier } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { SuspendedScreen } from '@/pro/gates';
import { proQueries } from '@/pro/kit';
import { accountText } from '@/pro/texts';
import { makeStyles } from '@/shell/theme';
import { Button, Card, ErrorState, Icon, Loading, Screen, T } from '@/shell/ui';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { applicationParts } from './applicationParts';
import { ApplicationSteps } from './ApplicationSteps';

export interface ApplicationHomeScreenProps {
  /** To a path of the professionals' space. */
  go: (href: string) => void;
  switchToClient: () => void;
}

/** Where the application of a future professional stands, and what it still needs. */
export function ApplicationHomeScreen({ go, switchToClient }: ApplicationHomeScreenProps) {
  const { locale } = useI18n();
  const text = accountText(locale);
  // The team's decision may have come while the app was in the background.
  const dossier = useQuery({ ...proQueries.dossier(), refetchOnWindowFocus: 'always' });
  const pull = usePullToRefresh(dossier.refetch);

  if (dossier.isPending) return <Loading />;
  const title = (
    <T variant="title" role="heading">
      {text.title}
    </T>
  );
  if (!dossier.data) {
    return (
      <Screen>
        {title}
        <ErrorState error={dossier.error} onRetry={() => void dossier.refetch()} />
      </Screen>
    );
  }
  const { professional } = dossier.data;
  if (professional.status === 'suspended') {
    return (
      <SuspendedScreen reason={professional.status_reason} onSwitchToClient={switchToClient} />
    );
  }
  return (
    <Screen {...pull}>
      <View style={{ gap: spacing.lg }}>
        {title}
        <ApplicationSteps text={text} current={professional.status === 'pending' ? 1 : 0} />
        <Standing file={dossier.data} go={go} />
      </View>
    </Screen>
  );
}

function Standing({ file, go }: { file: ProDossier; go: (href: string) => void }) {
  const { locale } = useI18n();
  const text = accountText(locale);
  const { status, status_reason } = file.professional;
  const isRejected = status === 'rejected';
  const reason = isRejected && status_reason?.trim();
  return (
    <Card>
      <Icon
        name={status === 'pending' ? 'time-outline' : 'file-tray-outline'}
        size={28}
        color="accent"
      />
      {(status === 'draft' || status === 'pending' || isRejected) && (
        <T variant="bodyStrong">{text[status]}</T>
      )}
      {reason && (
        <T variant="bodyStrong" color="danger">
          {reason}
        </T>
      )}
      {(status === 'draft' || isRejected) && (
        <>
          <Parts file={file} />
          <Button
            variant="strong"
            title={isRejected ? text.fix : text.complete}
            onPress={() => go('/pro/profil')}
          />
        </>
      )}
      {status === 'pending' && (
        <>
          <T variant="small" color="textMuted">
            {text.meanwhile}
          </T>
          <Button
            icon="calendar-outline"
            title={text.agenda}
            onPress={() => go('/pro/disponibilites')}
          />
          <Button
            variant="secondary"
            icon="location-outline"
            title={text.see}
            onPress={() => go('/pro/profil')}
          />
        </>
      )}
    </Card>
  );
}

function Parts({ file }: { file: ProDossier }) {
  const styles = useStyles();
  const { locale } = useI18n();
  const text = accountText(locale);
  return (
    <View>
      <T variant="heading" role="heading">
        {text.todo}
      </T>
      {applicationParts(file).map(({ part, isDone }) => (
        <View key={part} accessible style={styles.part}>
          <Icon
            name={isDone ? 'checkmark-circle' : 'ellipse-outline'}
            color={isDone ? 'accent' : 'textMuted'}
          />
          <T style={styles.name}>{text[part]}</T>
          <T variant="small" color="textMuted">
            {isDone ? text.done : text.missing}
          </T>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  part: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  name: { flex: 1 },
}));
