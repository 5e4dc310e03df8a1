/*
 * Passes the names of the methods for blocks, earnings and sales to notConfigured and returns its
 * result; the frame is not read.
 */
import type { ProAgendaApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

export const demoProAgenda = (_frame: DemoFrame): ProAgendaApi =>
  notConfigured<ProAgendaApi>({
    listBlocks: true,
    addBlock: true,
    deleteBlock: true,
    markNoShow: true,
    earnings: true,
    cashSummary: true,
    recordSale: true,
    voidSale: true,
    listBlockSales: true,
  });
