/*
 * Limits and stores incident reports. A caller runs requireReportAllowed first, then addReport,
 * which does not repeat the check; reportReceipt cuts the stored row down to the few fields of a
 * receipt.
 */
import type { IncidentReport, ReportReceipt } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { DAY_MS, toMs } from '@/core/domain/instants';
import type { DemoTables } from '../store/DemoTables';
import { fail } from '../store/fail';
import { iso } from '../store/rows';

const MAX_REPORTS_A_DAY = 3;

/** Nobody reports without end, nor the same thing twice while the first report is being read. */
export function requireReportAllowed(
  store: DemoTables,
  reporterId: string,
  isSame: (report: IncidentReport) => boolean,
): void {
  const own = store.reports.filter((row) => row.reporter_id === reporterId);
  // A rolling day, not a calendar one: after three reports since 10:00 yesterday, a fourth at
  // 10:00 today is refused. Reports count whatever their status.
  const yesterday = Date.now() - DAY_MS;
  if (own.filter((row) => toMs(row.created_at) > yesterday).length >= MAX_REPORTS_A_DAY) {
    fail('RATE_LIMITED');
  }
  // The caller decides through isSame what counts as the same matter. A report that is neither
  // open nor in review no longer stands in the way.
  const isOpen = own.some(
    (row) => isSame(row) && (row.status === 'open' || row.status === 'in_review'),
  );
  if (isOpen) fail('REPORT_ALREADY_OPEN');
}

type ReportContent = Pick<
  IncidentReport,
  | 'booking_id'
  | 'reported_id'
  | 'reporter_id'
  | 'reporter_role'
  | 'professional_id'
  | 'category'
  | 'description'
  | 'attachments'
>;

/** Stores an open report with the first line of its history. All checks are the caller's. */
export function addReport(store: DemoTables, content: ReportContent): IncidentReport {
  const now = iso();
  // The content is spread first, so the id, status and dates set here win over it.
  const report: IncidentReport = {
    ...content,
    id: uuid(),
    reference: store.newReference(),
    status: 'open',
    resolution: null,
    decided_by: null,
    decided_at: null,
    created_at: now,
    updated_at: now,
  };
  store.reports.push(report);
  store.reportEvents.push({
    id: store.nextId(),
    report_id: report.id,
    actor_id: report.reporter_id,
    action: 'created',
    note: null,
    created_at: now,
  });
  return report;
}

export const reportReceipt = (report: IncidentReport): ReportReceipt => ({
  id: report.id,
  reference: report.reference,
  category: report.category,
  status: report.status,
  created_at: report.created_at,
});
