/*
 * Supplies the API that is not tied to one party's bookings: the account, the catalogue,
 * notifications and push settings, along with a few checks around a visit. All of it comes from
 * the table of method names given to notConfigured.
 */
import type { TopLevelApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

/**
 * Takes the frame like its sibling groups but leaves it unread, so no account is looked up here.
 */
export const demoTopLevel = (_frame: DemoFrame): TopLevelApi =>
  notConfigured<TopLevelApi>({
    me: true,
    updateMe: true,
    myProStatus: true,
    becomeProfessional: true,
    myStaffRequest: true,
    webSessionToken: true,
    canDeleteMyAccount: true,
    deleteMyAccount: true,
    listZones: true,
    listCategories: true,
    listServices: true,
    getService: true,
    listOffers: true,
    listProListings: true,
    listOfferSummaries: true,
    listSalons: true,
    getProfessional: true,
    getProfessionalBySlug: true,
    listProGallery: true,
    listReviews: true,
    listNotifications: true,
    markNotificationsRead: true,
    getPublicSettings: true,
    myAlertChannels: true,
    registerPushToken: true,
    setPushTokenSound: true,
    unregisterPushToken: true,
    saveWebPush: true,
    getClientTrip: true,
    bookingClosure: true,
    answerHappened: true,
    checkinAtPlace: true,
  });
