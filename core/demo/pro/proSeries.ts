import type { ProSeriesApi } from '@/core/api/contract';
import { effectiveStatus } from '@/core/domain/bookingStatus';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { generateSeries, mySeries, seriesView, stopSeries } from '../rules/series';

/** A professional confirms a whole series at once, or prefers to confirm each date. */
export function demoProSeries({ store, user, approvedPro, actor }: DemoFrame): ProSeriesApi {
  return {
    listMySeries: async () => mySeries(store, user().id),
    stopSeries: async (seriesId) => stopSeries(store, user().id, seriesId),

    respondSeries: async (seriesId, accept) => {
      const { id } = approvedPro();
      const series = store.series.find((row) => row.id === seriesId && row.professional_id === id);
      if (!series) fail('BOOKING_NOT_FOUND');
      if (series.status !== 'pending') fail('INVALID_TRANSITION');
      const origin = store.booking(series.origin_booking_id) ?? fail('BOOKING_NOT_FOUND');

      const tellClient = (title: string, body: string) =>
        store.notify(series.customer_id, 'booking_series', title, body, origin.id);
      if (!accept) {
        series.status = 'declined';
        tellClient(
          'Série non acceptée',
          `« ${origin.service_name} » : le professionnel préfère confirmer chaque date. Votre première demande reste valable.`,
        );
        return seriesView(store, series, id);
      }

      const status = effectiveStatus(origin);
      if (status === 'pending') store.setStatus(origin.id, 'accepted', actor());
      else if (status !== 'accepted') fail('INVALID_TRANSITION');
      series.status = 'active';
      tellClient(
        'Rendez-vous récurrent confirmé',
        `« ${origin.service_name} » : les prochaines dates s'ajoutent toutes seules à vos rendez-vous.`,
      );
      generateSeries(store, series);
      return seriesView(store, series, id);
    },
  };
}
