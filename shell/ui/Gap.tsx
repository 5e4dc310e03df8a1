import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';

export interface GapProps {
  size?: keyof typeof spacing;
}

export const Gap = ({ size = 'md' }: GapProps) => <View style={{ height: spacing[size] }} />;
