import { SUPPORT_ARTICLES } from './articles';
import { createSupport } from './createSupport';

/** The search over every guide in every language. */
export const { findSupport, suggestSupport, answerSupport, relatedSupport } =
  createSupport(SUPPORT_ARTICLES);
