import type { ProDossier, ProfessionalPrivate, Profile } from '@/core/api/records';
import { cutText } from '@/core/domain/cutText';
import { receivesInSalon } from '@/core/domain/professionalKind';
import type { ProfessionalKind, Service } from '@/core/domain/types';
import {
  fieldErrors,
  phone as phoneRule,
  professionalPrivateSchema,
  professionalProfileSchema,
  profileSchema,
} from '@/core/domain/validation';

import { noPlace } from '../place/noPlace';
import type { MoreTexts } from './moreText';
import { publicName } from './publicName';
import type { WizardTexts } from './wizardText';

export interface AboutForm {
  first: string;
  last: string;
  kind: ProfessionalKind;
  salonName: string;
  /** Typed where no valid number is known. */
  phone: string;
  tool: Tool | null;
  services: ReadonlySet<string>;
  /** As it was typed from the identity card; null while it only follows the account's names. */
  legalName: string | null;
}

export type Tool = keyof WizardTexts['tools'];

/** In the order in which they are offered. */
export const TOOLS: readonly Tool[] = [
  'paper',
  'whatsapp',
  'social',
  'fresha',
  'planity',
  'booksy',
  'other_app',
  'none',
];

export interface AboutFacts {
  dossier: ProDossier;
  profile: Profile;
  /** All that can be offered. */
  services: readonly Service[];
}

export interface AboutWrites {
  professional: { display_name: string; kind: ProfessionalKind } & Partial<typeof noPlace>;
  details: Pick<ProfessionalPrivate, 'legal_name' | 'phone' | 'current_tool'>;
  account: Pick<Profile, 'first_name' | 'last_name'> & { phone: string };
  offers: { serviceId: string; price: number }[];
  /** Services no longer offered. */
  dropped: string[];
}

/** The key of the text that says what is wrong. */
export type AboutRefusal =
  | keyof Pick<MoreTexts, 'needNames' | 'needPhone' | 'needSalonName'>
  | keyof Pick<WizardTexts, 'noService'>;

const LEGAL_NAME_MAX = 120;

const DISPLAY_NAME_MAX = 80;

/** With room for the initial. */
const homeName = (first: string, last: string): string =>
  publicName(cutText(first, DISPLAY_NAME_MAX - ' X.'.length), last);

const isTool = (value: unknown): value is Tool => TOOLS.some((tool) => tool === value);

/** The number to reach the candidate by. One that breaks the rule is none, and can be corrected. */
export const knownPhone = ({ dossier, profile }: Omit<AboutFacts, 'services'>): string | null =>
  [profile.phone, dossier.private?.phone].find((phone) => phoneRule.safeParse(phone).success) ??
  null;

export function aboutForm({ dossier, profile }: Omit<AboutFacts, 'services'>): AboutForm {
  const { kind, display_name } = dossier.professional;
  const tool = dossier.private?.current_tool;
  const legalName = dossier.private?.legal_name.trim();
  const accountName = `${profile.first_name} ${profile.last_name}`.trim();
  return {
    first: profile.first_name,
    last: profile.last_name,
    kind: kind ?? 'home',
    salonName: receivesInSalon(kind) ? display_name : '',
    phone: profile.phone || dossier.private?.phone || '',
    tool: isTool(tool) ? tool : null,
    services: new Set(
      dossier.services.filter((offer) => offer.is_active).map((offer) => offer.service_id),
    ),
    legalName: legalName && legalName !== accountName ? legalName : null,
  };
}

export const fitsKind = (service: Service, kind: ProfessionalKind): boolean =>
  !service.owner_professional_id && (kind !== 'salon' || Boolean(service.salon_available));

/** What saving the form writes, or what is wrong with it. Everything is judged before any of it. */
export function planAbout(form: AboutForm, facts: AboutFacts): AboutWrites | AboutRefusal {
  const { dossier } = facts;
  const account = profileSchema.safeParse({
    first_name: form.first,
    last_name: form.last,
    phone: knownPhone(facts) ?? form.phone,
  });
  if (!account.success) return fieldErrors(account).phone ? 'needPhone' : 'needNames';
  const { first_name, last_name, phone } = account.data;

  const published = professionalProfileSchema.safeParse({
    display_name: receivesInSalon(form.kind) ? form.salonName : homeName(first_name, last_name),
    bio: dossier.professional.bio ?? '',
    years_experience: null,
  });
  if (!published.success) return 'needSalonName';

  const details = professionalPrivateSchema.safeParse({
    legal_name: form.legalName ?? cutText(`${first_name} ${last_name}`, LEGAL_NAME_MAX),
    phone,
  });
  if (!details.success) return fieldErrors(details).phone ? 'needPhone' : 'needNames';

  const offerOf = ({ id }: Service) => dossier.services.find((offer) => offer.service_id === id);
  const listed = facts.services.filter((service) => !service.owner_professional_id);
  const isWanted = (service: Service) =>
    form.services.has(service.id) && fitsKind(service, form.kind);
  const wanted = listed.filter(isWanted);
  if (wanted.length === 0) return 'noService';

  // What was a salon's public address may be somebody's home.
  const leavesSalon = receivesInSalon(dossier.professional.kind) && !receivesInSalon(form.kind);
  return {
    professional: {
      display_name: published.data.display_name,
      kind: form.kind,
      ...(leavesSalon && noPlace),
    },
    details: {
      legal_name: details.data.legal_name,
      phone: details.data.phone,
      current_tool: form.tool,
    },
    account: account.data,
    // One that is offered already keeps its price.
    offers: wanted
      .filter((service) => !offerOf(service)?.is_active)
      .map((service) => ({
        serviceId: service.id,
        price: offerOf(service)?.price_cents ?? service.base_price_cents,
      })),
    dropped: listed.filter((service) => !isWanted(service) && offerOf(service)).map(({ id }) => id),
  };
}
