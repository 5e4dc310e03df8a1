import type { AdminReportsApi } from '@/core/api/contract';
import type { IncidentReport, IncidentReportEvent } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import type { HostedFrame } from '../frame';
import { run } from '../run';
import { SIGNED_URL_TTL_SECONDS } from '../signedUrls';

const MAX_REPORTS = 200;

export const hostedAdminReports = ({ db, rpc }: HostedFrame): AdminReportsApi => ({
  listReports: (status) => {
    const reports = db.from('incident_reports').select();
    const chosen = status ? reports.eq('status', status) : reports;
    return run(chosen.order('created_at', { ascending: false }).limit(MAX_REPORTS));
  },
  getReport: async (id) => {
    const found = db.from('incident_reports').select().eq('id', id).maybeSingle();
    const report = await run<IncidentReport | null>(found);
    if (!report) return null;
    const events = db.from('incident_report_events').select().eq('report_id', id).order('id');
    return { report, events: await run<IncidentReportEvent[]>(events) };
  },
  reportAction: (id, action, note) =>
    rpc('team_report_action', { p_report_id: id, p_action: action, p_note: note }),
  getReportAttachmentUrl: async (path) => {
    const photos = db.storage.from('booking-photos');
    const { data } = await photos.createSignedUrl(path, SIGNED_URL_TTL_SECONDS);
    if (!data?.signedUrl) throw new ApiError('NOT_FOUND');
    return data.signedUrl;
  },
  stats: () => rpc('admin_dashboard_stats'),
  closeBooking: (id, happened, note) =>
    rpc('team_close_booking', { p_booking_id: id, p_happened: happened, p_note: note }),
});
