import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

type CallParams = { id: string } & Partial<Record<'go' | 'video' | 'answer' | 'call', string>>;

const CallScreen = laterScreen('calls', 'CallScreen');

export default function CallRoute() {
  const { id, go, video, answer, call } = useParameters<CallParams>();
  return <CallScreen id={id} go={go} video={video} answer={answer} call={call} />;
}
