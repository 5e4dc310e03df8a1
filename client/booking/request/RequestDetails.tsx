/*
 * Collects the notes, the photos and a promo code, and writes them to the draft through `change`.
 * `Photos` and `PromoCode` receive the same props as the section, so all three parts work on one
 * draft. Picking a photo is left to the caller through `onAddPhoto`; only removal happens here.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/market/settings/useSettings';
import { spacing } from '@/core/domain/theme';
import { MAX_BOOKING_PHOTOS } from '@/core/domain/uploads';
import { useI18n } from '@/core/i18n/I18nProvider';
import type { TextKey } from '@/core/i18n/dictionaries';
import { Button, Chip, Gap, Input, Notice, Section, T } from '@/shell/ui';

import { MAX_NOTES_LENGTH } from './notesProblem';
import type { BookingRequest } from './useBookingRequest';

export interface RequestDetailsProps extends Pick<
  BookingRequest,
  'work' | 'price' | 'draft' | 'change'
> {
  /**
   * A dictionary key, translated where it is shown; null means the notes field has no error.
   */
  problem: TextKey | null;
  onFocusNotes: () => void;
  onAddPhoto: () => void;
  isAddingPhoto: boolean;
}

/** What the client tells the professional, shows them, and the promo code. */
export function RequestDetails(props: RequestDetailsProps) {
  const { t } = useI18n();
  const { work, draft, change, problem, onFocusNotes } = props;
  const { service, inSalon } = work;
  // Undefined until the settings are known. The strict comparison with `true` below keeps the
  // promo field hidden until then.
  const { data: settings } = useSettings();
  const isVisit = service.is_technical_visit;
  // Applies to ordinary services only; a technical visit has its own placeholder, label and photo
  // hint.
  const placeholder = inSalon ? 'booking.notesPlaceholderSalon' : 'booking.notesPlaceholder';
  return (
    <Section title={t('v4.details')}>
      <Input
        multiline
        maxLength={MAX_NOTES_LENGTH}
        label={isVisit ? t('visit.notesLabel') : `${t('booking.notes')} (${t('common.optional')})`}
        placeholder={t(isVisit ? 'visit.notesPlaceholder' : placeholder)}
        hint={t('booking.notesHelp')}
        error={problem ? t(problem) : undefined}
        value={draft.notes}
        onChangeText={(notes) => change({ notes })}
        onFocus={onFocusNotes}
      />
      <Photos {...props} />
      {settings?.commissions_enabled === true && <PromoCode {...props} />}
    </Section>
  );
}

function Photos({ work, draft, change, onAddPhoto, isAddingPhoto }: RequestDetailsProps) {
  const { t } = useI18n();
  // The function form filters the paths `change` hands it rather than those captured by this
  // render. Removing b from a, b, c leaves a, c, and the chip for c is renumbered from 3 to 2.
  const removePhoto = (path: string) =>
    change(({ photoPaths }) => ({ photoPaths: photoPaths.filter((other) => other !== path) }));
  // The add button disappears once the number of photos reaches `MAX_BOOKING_PHOTOS` and returns
  // when one is removed.
  return (
    <>
      <T variant="small" color="textMuted">
        {t(work.service.is_technical_visit ? 'visit.notesHint' : 'booking.photosHint')}
      </T>
      {draft.photoPaths.length > 0 && (
        <View style={styles.photos}>
          {draft.photoPaths.map((path, n) => (
            <Chip
              key={path}
              label={`${t('booking.photos')} ${n + 1} ✕`}
              accessibilityLabel={t('booking.removePhoto', { n: n + 1 })}
              onPress={() => removePhoto(path)}
            />
          ))}
        </View>
      )}
      {draft.photoPaths.length < MAX_BOOKING_PHOTOS && (
        <Button
          variant="secondary"
          icon="image-outline"
          title={t('booking.addPhoto')}
          loading={isAddingPhoto}
          onPress={onAddPhoto}
        />
      )}
    </>
  );
}

/**
 * Two draft fields are kept apart: `promoInput` is the text being typed, `promoCode` the code last
 * applied. Typing alone therefore leaves the applied code as it was until the button is pressed.
 */
function PromoCode({ price, draft, change }: RequestDetailsProps) {
  const { t } = useI18n();
  // Success is announced only when the quote itself carries a code, and with that code. If a price
  // error occurs while a code is applied, a cancel button clears both the code and the typed text.
  const { quote, error } = price;
  // Input of " abc " is applied as "ABC"; spaces alone leave nothing and keep the button disabled.
  const typed = draft.promoInput.trim();
  return (
    <>
      <Gap size="sm" />
      <View style={styles.promo}>
        <View style={styles.code}>
          <Input
            label={`${t('booking.promo')} (${t('common.optional')})`}
            autoCapitalize="characters"
            autoCorrect={false}
            value={draft.promoInput}
            onChangeText={(promoInput) => change({ promoInput })}
          />
        </View>
        <Button
          variant="secondary"
          title={t('booking.promoApply')}
          disabled={typed === ''}
          disabledReason
          onPress={() => change({ promoCode: typed.toUpperCase() })}
          style={styles.apply}
        />
      </View>
      {draft.promoCode !== null && quote?.promo_code && (
        <Notice
          tone="success"
          icon="pricetag-outline"
          text={t('booking.promoApplied', { code: quote.promo_code })}
        />
      )}
      {draft.promoCode !== null && Boolean(error) && (
        <Button
          variant="danger"
          title={t('common.cancel')}
          onPress={() => change({ promoCode: null, promoInput: '' })}
        />
      )}
    </>
  );
}

/**
 * Field and button start from 180 and 132, so they share a row only if it offers 312 plus the
 * column gap; on a narrower one the button wraps below.
 */
const styles = StyleSheet.create({
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  promo: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    columnGap: spacing.sm,
  },
  code: { flexGrow: 1, flexBasis: 180 },
  // Level with the field, below its label; what is said under the button must not squeeze the field.
  apply: { flexBasis: 132, marginTop: 24, paddingHorizontal: spacing.md },
});
