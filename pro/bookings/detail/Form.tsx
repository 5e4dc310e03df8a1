import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Input, type InputProps } from '@/shell/ui';

import { useBookingDetail, type DetailForm } from './BookingDetailContext';
import { Toggle, type ToggleProps } from './Toggle';

export interface FormProps extends Pick<ToggleProps, 'label' | 'danger' | 'outline'> {
  name: DetailForm;
  /** At each press on the label. */
  onToggle?: () => void;
  children: ReactNode;
}

/** A form that folds out of its label, and folds the one that was open. */
export function Form({ name, onToggle, children, ...look }: FormProps) {
  const { openForm, toggleForm, formRef } = useBookingDetail();
  const isOpen = openForm === name;
  const toggle = () => {
    toggleForm(name);
    onToggle?.();
  };
  return (
    <View ref={isOpen ? formRef : undefined} style={styles.form}>
      <Toggle {...look} open={isOpen} onPress={toggle} />
      {isOpen && <View style={styles.fields}>{children}</View>}
    </View>
  );
}

/** A field of a form, which comes into view with it. */
export function FormField(props: InputProps) {
  const { showForm } = useBookingDetail();
  return <Input {...props} onFocus={showForm} />;
}

const styles = StyleSheet.create({
  form: { gap: spacing.md },
  fields: { gap: spacing.md },
});
