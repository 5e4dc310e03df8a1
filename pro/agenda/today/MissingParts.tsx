import { Fragment } from 'react';
import { View } from 'react-native';

import type { ProDossier } from '@/core/api/records';
import { radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Icon, T, useSayAloud } from '@/shell/ui';

import { useAgendaLang } from '../useAgendaLang';
import { missingParts, type MissingPart } from './todayRules';

const paths: Readonly<Record<MissingPart, string>> = {
  availability: '/pro/disponibilites',
  service: '/pro/prestations',
  zones: '/pro/prestations#zones',
};

export interface MissingPartsProps {
  dossier: ProDossier;
  go: (href: string) => void;
}

/** Why nobody can book, with the way to each thing that is missing. */
export function MissingParts({ dossier, go }: MissingPartsProps) {
  const styles = useStyles();
  const { tx } = useAgendaLang();
  const missing = missingParts(dossier);
  const [opening, availability, service, zones, closing] = tx.missingParts;
  const names = { availability, service, zones };
  const list = missing.map((part) => names[part]).join(tx.listSep);
  useSayAloud(list && opening + list + closing);
  if (missing.length === 0) return null;

  return (
    <View role="alert" style={styles.box}>
      <Icon name="alert-circle" color="danger" />
      <T style={styles.text}>
        {opening}
        {missing.map((part, index) => (
          <Fragment key={part}>
            {index > 0 && tx.listSep}
            <T
              role="link"
              variant="bodyStrong"
              color="danger"
              onPress={() => go(paths[part])}
              {...enterKey(() => go(paths[part]))}
              style={styles.link}
            >
              {names[part]}
            </T>
          </Fragment>
        ))}
        {closing}
      </T>
    </View>
  );
}

/** A browser presses a link without an address only by mouse. */
const enterKey = (press: () => void): object => ({
  onKeyDown: ({ key }: { key?: string }) => {
    if (key === 'Enter') press();
  },
});

const useStyles = makeStyles((colors) => ({
  box: {
    flexDirection: 'row',
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: radius.lg,
    backgroundColor: colors.dangerSoft,
  },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline' },
}));
