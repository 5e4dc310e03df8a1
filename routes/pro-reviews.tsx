import { ProReviews } from '@/pro/shell';

export default function ProReviewsRoute() {
  return <ProReviews />;
}
