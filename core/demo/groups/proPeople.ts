/*
 * Supplies the API for a professional's team, clients, reminders and reviews by giving
 * notConfigured a table of method names. The frame is not read, so no client is stored here.
 */
import type { ProPeopleApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

export const demoProPeople = (_frame: DemoFrame): ProPeopleApi =>
  notConfigured<ProPeopleApi>({
    listTeam: true,
    getTeamChoice: true,
    setTeamChoice: true,
    saveTeamMember: true,
    assignTeamMember: true,
    listClients: true,
    getClient: true,
    saveClient: true,
    deleteClient: true,
    relanceStatus: true,
    sendRelance: true,
    relanceStats: true,
    listReviews: true,
    reportReview: true,
    replyReview: true,
  });
