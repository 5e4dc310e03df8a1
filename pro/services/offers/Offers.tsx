import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';

import type { Category, Service, Tone } from '@/core/domain/types';
import { spacing } from '@/core/domain/theme';
import { Disclosure, Panel, usePro, type Flash } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { bidiLine } from '@/shell/theme/textDirection';
import { Badge, Query, T } from '@/shell/ui';

import { customOffersApi, type CustomOffer, type CustomOffersApi } from './customOffers';
import { OfferForm } from './OfferForm';
import { offerQueries } from './offerQueries';
import { WithdrawOffer } from './WithdrawOffer';

export interface OffersProps {
  proId: string;
  categories: readonly Category[];
  services: readonly Service[];
  /** The services that the professional offers at present. */
  mine: ReadonlySet<string>;
  money: (cents: number) => string;
  flash: Pick<Flash, 'ok'>;
  api?: CustomOffersApi | null;
}

/** The professional's own packages, in the trades that have them. */
export function Offers({ api = customOffersApi, ...props }: OffersProps) {
  const open = props.categories.filter((category) => category.custom_offers_enabled);
  const candidates = props.services.filter((service) =>
    open.some((category) => category.id === service.category_id),
  );
  const parents = candidates.filter(
    (service) => !service.owner_professional_id && props.mine.has(service.id),
  );
  if (!api || parents.length === 0) return null;
  return <OfferList {...props} api={api} services={candidates} parents={parents} />;
}

interface OfferListProps extends OffersProps {
  api: CustomOffersApi;
  /** The services that can carry a new offer. */
  parents: readonly Service[];
}

const TONES: Readonly<Record<CustomOffer['status'], Tone>> = {
  pending: 'neutral',
  approved: 'success',
  rejected: 'danger',
  withdrawn: 'neutral',
};

function OfferList({ api, proId, services, parents, money, flash }: OfferListProps) {
  const styles = useStyles();
  const { tx, rtl } = usePro();
  const t = tx.services.offers;
  const offers = useQuery(offerQueries.mine(proId, api));
  const form = { api, proId, parents, money };

  return (
    <Panel title={t.title} hint={t.intro}>
      <T variant="small" color="textMuted">
        {t.rules}
      </T>
      <Query query={offers}>
        {(list) =>
          list.length === 0 ? (
            <T color="textMuted">{t.none}</T>
          ) : (
            list.map((offer) => (
              <View key={offer.id} style={styles.offer}>
                <View style={styles.head}>
                  <T variant="bodyStrong" style={styles.title}>
                    {offer.title}
                  </T>
                  <Badge label={t.status[offer.status]} tone={TONES[offer.status]} />
                </View>
                <T>
                  {[
                    services.find(({ id }) => id === offer.parent_service_id)?.name,
                    money(offer.price_cents),
                  ]
                    .filter(Boolean)
                    .join(' · ')}
                </T>
                {offer.status === 'rejected' && offer.reject_reason && (
                  <T variant="small" color="textMuted">
                    {bidiLine(`${t.reason} : `, offer.reject_reason, rtl)}
                  </T>
                )}
                <Disclosure title={t.update}>
                  <OfferForm {...form} offer={offer} />
                </Disclosure>
                {offer.status !== 'withdrawn' && (
                  <WithdrawOffer
                    api={api}
                    id={offer.id}
                    title={offer.title}
                    proId={proId}
                    flash={flash}
                  />
                )}
              </View>
            ))
          )
        }
      </Query>
      <Disclosure title={t.add} initiallyOpen={!offers.data?.length}>
        <OfferForm {...form} />
      </Disclosure>
    </Panel>
  );
}

const useStyles = makeStyles((colors) => ({
  offer: {
    gap: spacing.sm,
    paddingVertical: spacing.md,
    borderTopWidth: 1,
    borderTopColor: colors.border,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  title: { flex: 1 },
}));
