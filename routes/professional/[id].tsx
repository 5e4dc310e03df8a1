import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProfessionalScreenRoute() {
  return <ScreenInProgress name="ProfessionalScreen" />;
}
