import type { Professional } from '@/core/api/records';
import { clone, without } from '../store/rows';

/** A copy without the exact base point, which is often someone's home. */
export const publicProfessional = (professional: Professional): Professional =>
  clone(without(professional, 'base_latitude', 'base_longitude'));
