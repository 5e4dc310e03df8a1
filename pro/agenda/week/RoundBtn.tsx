import { makeStyles } from '@/shell/theme';
import { Icon, Press, type IconName } from '@/shell/ui';

export interface RoundBtnProps {
  icon: IconName;
  label: string;
  onPress: () => void;
}

export function RoundBtn({ icon, label, onPress }: RoundBtnProps) {
  const styles = useStyles();
  return (
    <Press
      role="button"
      aria-label={label}
      // Several weeks away is several quick presses.
      repeats
      hitSlop={6}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name={icon} size={20} />
    </Press>
  );
}

const useStyles = makeStyles((colors) => ({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 20,
    backgroundColor: colors.surface,
  },
}));
