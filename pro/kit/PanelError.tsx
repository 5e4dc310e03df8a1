import { View } from 'react-native';

import { T } from '@/shell/ui';

/** Read out as soon as it appears. */
export const PanelError = ({ text }: { text: string | undefined }) => (
  <View aria-live="polite">
    {text ? (
      <T variant="small" color="danger">
        {text}
      </T>
    ) : null}
  </View>
);
