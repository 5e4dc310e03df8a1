import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Icon, Pressable, T } from '@/shell/ui';

import { Sheet } from './Sheet';

export interface SelectOption<Value extends string | null = string | null> {
  /** Null stands for no choice. */
  value: Value;
  label: string;
  /** Options of one group stand next to each other. */
  group?: string;
}

export interface SelectFieldProps<Value extends string | null> {
  label: string;
  value: Value;
  options: readonly SelectOption<Value>[];
  onChange: (value: Value) => void;
  closeLabel: string;
}

/** A drop-down whose options come up in a sheet. */
export function SelectField<Value extends string | null>({
  label,
  value,
  options,
  onChange,
  closeLabel,
}: SelectFieldProps<Value>) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  // A page may hold hundreds of these: their options wait until somebody asks for them.
  const [wasOpened, setWasOpened] = useState(false);
  const chosen = options.find((option) => option.value === value)?.label ?? '';

  return (
    <View style={styles.field}>
      <T variant="caption">{label}</T>
      <Pressable
        role="button"
        aria-label={`${label} : ${chosen}`}
        onPress={() => {
          setWasOpened(true);
          setIsOpen(true);
        }}
        style={({ pressed }) => [styles.box, pressed && styles.boxPressed]}
      >
        <T numberOfLines={2} style={styles.text}>
          {chosen}
        </T>
        <Icon name="chevron-down" size={18} color="textMuted" />
      </Pressable>

      {wasOpened && (
        <Sheet
          visible={isOpen}
          title={label}
          closeLabel={closeLabel}
          onClose={() => setIsOpen(false)}
        >
          <View role="radiogroup" aria-label={label}>
            {options.map((option, index) => (
              <Fragment key={index}>
                {option.group && option.group !== options[index - 1]?.group && (
                  <T variant="caption" color="textMuted" role="heading" style={styles.group}>
                    {option.group}
                  </T>
                )}
                <Option
                  label={option.label}
                  isChosen={option.value === value}
                  onPress={() => {
                    onChange(option.value);
                    setIsOpen(false);
                  }}
                />
              </Fragment>
            ))}
          </View>
        </Sheet>
      )}
    </View>
  );
}

interface OptionProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

function Option({ label, isChosen, onPress }: OptionProps) {
  const styles = useStyles();
  return (
    <Pressable
      role="radio"
      aria-label={label}
      aria-checked={isChosen}
      onPress={onPress}
      style={({ pressed }) => [styles.option, pressed && styles.optionPressed]}
    >
      <T color={isChosen ? 'accent' : 'text'} style={styles.text}>
        {label}
      </T>
      {isChosen && <Icon name="checkmark-circle" size={22} color="accent" />}
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  field: { gap: spacing.xs },
  box: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.lg,
    borderWidth: 1,
    borderColor: colors.borderStrong,
    borderRadius: 16,
    backgroundColor: colors.surface,
  },
  boxPressed: { opacity: 0.7 },
  text: { flex: 1 },
  group: { marginTop: spacing.lg },
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  optionPressed: { opacity: 0.6 },
}));
