import { View } from 'react-native';

import { T } from './T';

export interface HeaderTitleProps {
  title: string;
  subtitle?: string;
}

export function HeaderTitle({ title, subtitle }: HeaderTitleProps) {
  return (
    <View style={{ alignItems: 'flex-start' }}>
      <T
        variant="heading"
        role="heading"
        numberOfLines={2}
        style={{ fontSize: 17, lineHeight: 22 }}
      >
        {title}
      </T>
      {subtitle ? (
        <T
          variant="small"
          color="textMuted"
          numberOfLines={2}
          style={{ fontSize: 12, lineHeight: 16 }}
        >
          {subtitle}
        </T>
      ) : null}
    </View>
  );
}
