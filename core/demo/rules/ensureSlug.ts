import type { Professional } from '@/core/api/records';
import { slugify } from '@/core/domain/slugs';
import type { DemoTables } from '../store/DemoTables';

/**
 * Gives a professional the name of their public page. `renew` after a change of name: an approved
 * professional's link never changes.
 */
export function ensureSlug(store: DemoTables, professional: Professional, renew = false): void {
  if (professional.status === 'draft') return;
  if (professional.public_slug && (professional.status === 'approved' || !renew)) return;
  const name = slugify(professional.display_name).slice(0, 40).replace(/-+$/, '');
  const base = name.length < 3 ? 'pro' : name;
  const isTaken = (slug: string) =>
    store.professionals.some((other) => other !== professional && other.public_slug === slug);
  let slug = base;
  for (let n = 2; isTaken(slug); n++) slug = `${base}-${n}`;
  professional.public_slug = slug;
}
