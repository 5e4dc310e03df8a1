import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProReviewsScreenRoute() {
  return <ScreenInProgress title="reviewReply.title" />;
}
