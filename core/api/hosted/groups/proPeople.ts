import type { ProPeopleApi } from '@/core/api/contract';
import type { ProClientDetail, Review } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import type { HostedFrame } from '../frame';
import { readAll } from '../readRows';
import { completeReview, REVIEW_COLUMNS } from '../reviews';
import { run } from '../run';

export const hostedProPeople = ({ db, rpc, tell, uid }: HostedFrame): ProPeopleApi => ({
  listTeam: async () =>
    run(
      db
        .from('pro_team_members')
        .select()
        .eq('professional_id', await uid())
        .order('created_at'),
    ),
  getTeamChoice: async () => {
    const professionals = db.from('professionals').select('team_choice_enabled');
    const { data } = await professionals.eq('id', await uid()).maybeSingle();
    return data?.team_choice_enabled === true;
  },
  setTeamChoice: (enabled) => rpc('pro_set_team_choice', { p_enabled: enabled }),
  saveTeamMember: ({ id, name, active = true }) =>
    rpc('pro_save_team_member', { p_id: id, p_name: name, p_active: active }),
  assignTeamMember: (itemId, memberId) =>
    tell('pro_assign_team_member', { p_item_id: itemId, p_member: memberId }),

  listClients: () => rpc('pro_clients_overview'),
  getClient: (id) =>
    rpc<ProClientDetail>('pro_client_detail', { p_id: id }).catch((failure: unknown) => {
      if (failure instanceof ApiError && failure.code === 'NOT_FOUND') return null;
      throw failure;
    }),
  saveClient: (id, name, note) => tell('pro_save_client', { p_id: id, p_name: name, p_note: note }),
  deleteClient: (id) => tell('pro_delete_client', { p_id: id }),
  relanceStatus: (id) => rpc('pro_relance_status', { p_client: id }),
  sendRelance: (id, template, text) =>
    tell('pro_send_relance', {
      p_client: id,
      p_template: template,
      p_text: text?.trim() || null,
    }),
  relanceStats: () => rpc('pro_relance_stats'),

  listReviews: async () => {
    const rows = await readAll<Review>(
      db
        .from('reviews')
        .select(REVIEW_COLUMNS)
        .eq('professional_id', await uid())
        .neq('status', 'hidden')
        .order('created_at', { ascending: false })
        .order('id'),
    );
    return rows.map((row) => completeReview(row));
  },
  reportReview: (id, reason) => rpc('report_review', { p_review_id: id, p_reason: reason }),
  replyReview: (id, text) => rpc('pro_reply_review', { p_review_id: id, p_text: text }),
});
