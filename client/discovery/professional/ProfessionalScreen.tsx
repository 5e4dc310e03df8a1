import { usePrefetchQuery, useQuery } from '@tanstack/react-query';
import { Stack } from 'expo-router';

import { galleryQueries } from '@/client/discovery/gallery/galleryQueries';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Empty, goBack, Query, Screen } from '@/shell/ui';

import { ProfessionalProfile } from './ProfessionalProfile';
import { professionalQueries } from '@/market/catalogue/professionalQueries';

export interface ProfessionalScreenProps {
  id: string;
  mode?: string;
  /** The category that the client comes from: its offers are listed first. */
  categoryId?: string;
}

export function ProfessionalScreen({ id, mode, categoryId }: ProfessionalScreenProps) {
  const { t } = useI18n();
  const professional = useQuery(professionalQueries.detail(id));
  // The profile waits for them.
  usePrefetchQuery(galleryQueries.published(id));
  if (professional.data) {
    return (
      <ProfessionalProfile
        page={professional.data}
        read={professional}
        mode={mode}
        categoryId={categoryId}
      />
    );
  }
  return (
    <Screen>
      {/* Without a professional on screen there is nobody to block, but a header keeps its sides. */}
      <Stack.Screen options={{ title: t('v4.yourPro'), headerRight: undefined }} />
      <Query query={professional}>
        {() => (
          <Empty
            title={t('pro.notFound')}
            action={
              <Button variant="secondary" title={t('common.back')} onPress={() => goBack()} />
            }
          />
        )}
      </Query>
    </Screen>
  );
}
