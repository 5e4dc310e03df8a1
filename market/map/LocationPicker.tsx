import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Icon, Notice, Pressable, T, useSayAloud } from '@/shell/ui';

import { PickerMap } from './PickerMap';
import {
  useLocationPicker,
  type LocationPickerState,
  type PickerInput,
  type PickerPoint,
} from './useLocationPicker';

export type { PickerPoint };

export interface LocationPickerProps extends PickerInput {
  privacyText?: string;
  /** Adds a button that hands over the map's centre. */
  onConfirm?: (point: PickerPoint) => void;
  confirmLabel?: string;
  /** "v4" keeps the map closed until it is wanted. */
  layout?: 'v4';
  /** What to do at once: find the phone, or open the map. */
  autoStart?: 'here' | 'map';
  texts?: { title?: string; hint?: string; locate?: string };
}

/** The way to set a precise point: the phone's position, or a map moved under a pin. */
export function LocationPicker(props: LocationPickerProps) {
  return props.layout === 'v4' ? <CompactPicker {...props} /> : <FullPicker {...props} />;
}

function FullPicker(props: LocationPickerProps) {
  const { t } = useI18n();
  const picker = useLocationPicker(props);
  const { texts, privacyText, onConfirm, confirmLabel, value } = props;
  useAutoStart(props, picker.useMyPosition);

  return (
    <View style={styles.picker}>
      <T variant="caption" style={styles.title}>
        {texts?.title ?? t('address.mapTitle')}
      </T>
      <MapWithHint picker={picker} hint={texts?.hint} />
      <Button
        variant="secondary"
        icon="navigate-outline"
        title={picker.locating ? t('address.locating') : (texts?.locate ?? t('address.locate'))}
        loading={picker.locating}
        onPress={() => void picker.useMyPosition()}
      />
      <Accuracy value={value} />
      <Failure picker={picker} />
      {value && <RemoveLink onPress={picker.remove} />}
      {onConfirm && (
        <Button
          title={confirmLabel ?? t('common.save')}
          onPress={() => onConfirm({ ...pointOf(picker.center), accuracy_m: null })}
        />
      )}
      <T variant="caption" color="textMuted">
        {privacyText ?? t('address.positionPrivacy')}
      </T>
    </View>
  );
}

const pointOf = ({ latitude, longitude }: PickerPoint | LocationPickerState['center']) => ({
  latitude,
  longitude,
});

function CompactPicker(props: LocationPickerProps) {
  const { t } = useI18n();
  const picker = useLocationPicker(props);
  const { value, autoStart, texts } = props;
  const [isMapOpen, setMapOpen] = useState(value !== null || autoStart === 'map');

  // The map opens after a failure too: it is then the way that remains.
  const locate = async () => {
    await picker.useMyPosition();
    setMapOpen(true);
  };
  useAutoStart(props, locate);

  return (
    <View style={styles.picker}>
      <Button
        variant="secondary"
        icon="locate-outline"
        title={t(picker.locating ? 'address.locating' : 'v4.useMyPosition')}
        loading={picker.locating}
        onPress={() => void locate()}
      />
      <Failure picker={picker} />
      <Pressable
        role="button"
        aria-expanded={isMapOpen}
        onPress={() => setMapOpen(!isMapOpen)}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <Icon name="location-outline" size={17} color="accent" />
        <T variant="caption" color="accent">
          {t(isMapOpen ? 'v4.hideMap' : 'v4.pinOnMap')}
        </T>
      </Pressable>
      {isMapOpen && <MapWithHint picker={picker} hint={texts?.hint} />}
      <Accuracy value={value} />
      {value ? (
        <RemoveLink onPress={picker.remove} />
      ) : (
        <Notice tone="neutral" icon="location-outline" text={t('v4.locateOptional')} />
      )}
    </View>
  );
}

function useAutoStart({ autoStart, value }: LocationPickerProps, locate: () => Promise<void>) {
  const hasStarted = useRef(false);
  const startOnce = useEffectEvent(() => {
    if (hasStarted.current || autoStart !== 'here' || value) return;
    hasStarted.current = true;
    void locate();
  });
  useEffect(() => startOnce(), []);
}

function MapWithHint({ picker, hint }: { picker: LocationPickerState; hint?: string }) {
  const { t } = useI18n();
  const hintText = hint ?? t('address.mapHint');
  return (
    <>
      <PickerMap
        center={picker.center}
        zoom={picker.zoom}
        onZoom={picker.setZoom}
        onMove={picker.moveByHand}
        label={hintText}
      />
      <T variant="small" color="textMuted">
        {picker.isReadingAddress ? t('place.readingAddress') : hintText}
      </T>
    </>
  );
}

function Accuracy({ value }: { value: PickerPoint | null }): ReactNode {
  const { t } = useI18n();
  if (!value?.accuracy_m) return null;
  return (
    <T variant="small" color="textMuted">
      {t('address.accuracy', { m: value.accuracy_m })}
    </T>
  );
}

function Failure({ picker }: { picker: LocationPickerState }): ReactNode {
  const { t } = useI18n();
  const text =
    picker.failure && t(picker.failure === 'denied' ? 'address.denied' : 'address.unavailable');
  useSayAloud(text);
  return (
    text && (
      <T variant="small" color="danger" role="alert">
        {text}
      </T>
    )
  );
}

function RemoveLink({ onPress }: { onPress: () => void }) {
  const { t } = useI18n();
  return (
    <Pressable role="button" onPress={onPress} style={styles.remove}>
      <T variant="small" color="textMuted" style={styles.underlined}>
        {t('address.removePosition')}
      </T>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picker: { gap: spacing.md },
  title: { fontSize: 14, lineHeight: 20 },
  link: {
    alignSelf: 'flex-start',
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  pressed: { opacity: 0.7 },
  remove: { alignSelf: 'flex-start', minHeight: minTouchTarget, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
