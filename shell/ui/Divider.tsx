import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

export function Divider() {
  return <View style={useStyles().line} />;
}

const useStyles = makeStyles((colors) => ({
  line: { height: 1, marginVertical: spacing.sm, backgroundColor: colors.border },
}));
