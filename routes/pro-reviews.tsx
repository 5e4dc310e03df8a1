import { ProReviews } from '@/pro/shell';

export { ErrorBoundary } from 'expo-router';

export default function ProReviewsRoute() {
  return <ProReviews />;
}
