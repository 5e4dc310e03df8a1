import { View } from 'react-native';

import { canOpenDispute } from '@/core/domain/bookingRules';
import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

import { useProLang } from '../useProLang';
import { LoyaltyForm } from '../extras/LoyaltyForm';
import { RemoveReward } from '../extras/RemoveReward';
import { SeriesStop } from '../list/SeriesStop';
import { useBookingDetail } from './BookingDetailContext';
import { CancelForm } from './CancelForm';
import { CounterForm, useCounterOffer } from './CounterForm';
import { Directions } from './Directions';
import { IncidentForm } from './IncidentForm';
import { Toggle } from './Toggle';
import { TripButton } from './TripButton';

/** What is seldom done, folded away. Nothing when nothing else can be done. */
export function MoreActions() {
  const { tx } = useProLang();
  const { booking, status, rules, now, main, reward, series, busy, act, isMoreOpen, setMoreOpen } =
    useBookingDetail();
  const styles = useStyles();
  const counter = useCounterOffer();
  const { address_latitude: latitude, address_longitude: longitude } = booking;
  const isAccepted = status === 'accepted';
  const isUnderWay = isAccepted || status === 'in_progress';

  const actions = [
    booking.contact_visible && booking.address_line1 && latitude != null && longitude != null && (
      <Directions key="directions" latitude={latitude} longitude={longitude} />
    ),
    isAccepted && booking.location_mode !== 'salon' && main !== 'trip' && (
      <TripButton key="trip" variant="danger" />
    ),
    counter && <CounterForm key="counter" {...counter} />,
    isAccepted && <CancelForm key="cancel" />,
    isUnderWay && !reward && booking.loyalty_reward_ready && <LoyaltyForm key="loyalty" />,
    isUnderWay && reward && <RemoveReward key="remove" reward={reward} />,
    series?.status === 'active' && <SeriesStop key="series" sr={series} busy={busy} act={act} />,
    canOpenDispute(booking, rules, now) && <IncidentForm key="incident" />,
  ].filter(Boolean);

  if (actions.length === 0) return null;
  return (
    <>
      <Toggle label={tx.moreActions} open={isMoreOpen} onPress={() => setMoreOpen(!isMoreOpen)} />
      {isMoreOpen && <View style={styles.actions}>{actions}</View>}
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  actions: {
    gap: spacing.md,
    marginTop: -spacing.sm,
    padding: spacing.md,
    borderRadius: 24,
    backgroundColor: colors.surfaceMuted,
  },
}));
