import type { Professional } from '@/core/api/records';
import { brand } from '@/core/domain/brand';
import { bookingLinkPath } from '@/core/domain/slugs';
import type { AgendaTexts } from '@/pro/texts';

/** The address at which clients book; null until the professional can be booked. */
export const bookingLinkOf = ({
  status,
  public_slug,
}: Pick<Professional, 'status' | 'public_slug'>): string | null =>
  status === 'approved' && public_slug ? brand.websiteUrl + bookingLinkPath(public_slug) : null;

/** An address as people read it. */
export const withoutScheme = (address: string): string => address.replace(/^https?:\/\//, '');

export function whyNoLink(status: Professional['status'], tx: AgendaTexts): string {
  if (status === 'approved') return tx.linkMissing;
  return status === 'draft' || status === 'rejected' ? tx.linkDraft : tx.linkPending;
}
