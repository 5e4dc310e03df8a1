import { contactFieldProblem } from '@/core/domain/contacts/contactGuard';
import { asciiDigits } from '@/core/domain/digits';
import { centsToDh } from '@/core/i18n/formatting';

/** A service that the catalogue does not have, in one of its categories. The team checks it first. */
export interface OwnService {
  id: string;
  category_id: string;
  name: string;
  description: string;
  duration_min: number;
  price_cents: number;
  status: 'pending' | 'approved' | 'rejected';
  reject_reason: string | null;
}

/** As typed. */
export interface OwnServiceDraft {
  category_id: string;
  name: string;
  description: string;
  /** In minutes. */
  duration: string;
  /** In dirhams. */
  price: string;
}

export type OwnServiceInput = Omit<OwnService, 'id' | 'status' | 'reject_reason'>;

export const NAME_MIN = 4;
export const NAME_MAX = 60;
export const DESC_MAX = 200;
export const DURATION_MIN = 15;
export const DURATION_MAX = 720;
export const PRICE_MIN_DH = 10;
export const PRICE_MAX_DH = 5000;

export type DraftProblem =
  'category' | 'nameLength' | 'descLength' | 'duration' | 'price' | 'contactName' | 'contactDesc';

export const draftOf = (service?: OwnService): OwnServiceDraft =>
  service
    ? {
        category_id: service.category_id,
        name: service.name,
        description: service.description,
        duration: String(service.duration_min),
        price: String(centsToDh(service.price_cents)),
      }
    : { category_id: '', name: '', description: '', duration: '60', price: '' };

const clean = (text: string) => text.replace(/\s+/g, ' ').trim();

const number = (text: string) => Number(asciiDigits(text).trim().replace(',', '.'));

export function validateOwnService(
  draft: OwnServiceDraft,
): { ok: true; input: OwnServiceInput } | { ok: false; error: DraftProblem } {
  const name = clean(draft.name);
  const description = clean(draft.description);
  const duration = number(draft.duration);
  const price = number(draft.price);
  const isAmount = /^\d+([.,]\d{1,2})?$/.test(asciiDigits(draft.price).trim());

  const problems: readonly [DraftProblem, boolean][] = [
    ['category', draft.category_id === ''],
    ['nameLength', name.length < NAME_MIN || name.length > NAME_MAX],
    ['descLength', description.length > DESC_MAX],
    ['duration', !Number.isInteger(duration) || duration < DURATION_MIN || duration > DURATION_MAX],
    ['price', !isAmount || price < PRICE_MIN_DH || price > PRICE_MAX_DH],
    ['contactName', contactFieldProblem('title', name) !== null],
    ['contactDesc', contactFieldProblem('description', description) !== null],
  ];
  const found = problems.find(([, isWrong]) => isWrong);
  if (found) return { ok: false, error: found[0] };
  return {
    ok: true,
    input: {
      category_id: draft.category_id,
      name,
      description,
      duration_min: duration,
      price_cents: Math.round(price * 100),
    },
  };
}
