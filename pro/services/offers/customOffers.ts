import type { SupabaseClient } from '@supabase/supabase-js';

import { supabase } from '@/core/api/backend';
import { made } from '@/core/api/repeats/attempts';
import { sendOnce } from '@/core/api/repeats/sendOnce';

import { changesOf } from '../changesOf';
import { isPendingAs } from '../isPendingAs';

/** A professional's own package under a service of the catalogue. The team checks it first. */
export interface CustomOffer {
  id: string;
  parent_service_id: string;
  title: string;
  description: string;
  price_cents: number;
  status: 'pending' | 'approved' | 'rejected' | 'withdrawn';
  reject_reason: string | null;
}

export type CustomOfferInput = Pick<
  CustomOffer,
  'parent_service_id' | 'title' | 'description' | 'price_cents'
>;

export interface CustomOffersApi {
  /** Withdrawn ones too, the newest first. */
  list: (proId: string) => Promise<CustomOffer[]>;
  create: (proId: string, input: CustomOfferInput) => Promise<unknown>;
  /** Sends it back to the team, whatever they had said. */
  update: (proId: string, id: string, changes: Partial<CustomOfferInput>) => Promise<void>;
  withdraw: (proId: string, id: string) => Promise<void>;
}

const COLUMNS = 'id, parent_service_id, title, description, price_cents, status, reject_reason';

export function customOffers(client: SupabaseClient): CustomOffersApi {
  const offers = () => client.from('professional_offers');
  const change = changesOf(client);

  const list = async (proId: string) => {
    const { data } = await offers()
      .select(COLUMNS)
      .eq('professional_id', proId)
      .not('parent_service_id', 'is', null)
      .order('created_at', { ascending: false })
      .overrideTypes<CustomOffer[], { merge: false }>()
      .throwOnError();
    return data;
  };
  return {
    list,
    create: sendOnce<[string, CustomOfferInput], unknown>(
      async (proId, input) => {
        await offers()
          .insert({ ...input, status: 'pending', professional_id: proId })
          .throwOnError();
      },
      (proId, input) => made(async () => (await list(proId)).find(isPendingAs(input))),
    ),
    update: (proId, id, changes) => change(proId, id, { ...changes, status: 'pending' }),
    withdraw: (proId, id) => change(proId, id, { status: 'withdrawn' }),
  };
}

/** Null without the hosted service. */
export const customOffersApi = supabase && customOffers(supabase);
