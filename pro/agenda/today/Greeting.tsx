import { View } from 'react-native';

import { useAuth } from '@/account/session';
import type { Professional } from '@/core/api/records';
import { isolate } from '@/shell/theme';
import { T } from '@/shell/ui';

import { useAgendaLang } from '../useAgendaLang';

export interface GreetingProps {
  professional: Professional | undefined;
  now: number;
}

export function Greeting({ professional, now }: GreetingProps) {
  const { tx, longDay } = useAgendaLang();
  const { profile } = useAuth();
  const name = profile?.first_name?.trim() || professional?.display_name.split(' ')[0];
  return (
    <View>
      <T variant="small" color="textMuted">
        {longDay(now) + (professional?.is_demo ? tx.demo : '')}
      </T>
      <T variant="display" role="heading">
        {tx.hello(name ? isolate(name) : '')}
      </T>
    </View>
  );
}
