/*
 * Builds the professional's file API, from the dossier and documents to the gallery, services and
 * opening hours, out of method names alone. notConfigured turns the table into the returned
 * object, and the frame is not read.
 */
import type { ProFileApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

export const demoProFile = (_frame: DemoFrame): ProFileApi =>
  notConfigured<ProFileApi>({
    getDossier: true,
    updateProfile: true,
    updatePrivate: true,
    submitApplication: true,
    setZones: true,
    setAvatar: true,
    removeAvatar: true,
    uploadDocument: true,
    deleteDocument: true,
    listMyGallery: true,
    addGalleryPhoto: true,
    removeGalleryPhoto: true,
    setGalleryCaption: true,
    reorderGallery: true,
    saveService: true,
    removeService: true,
    setRebookDelay: true,
    setOfferRecurrence: true,
    setAvailability: true,
    addException: true,
    removeException: true,
  });
