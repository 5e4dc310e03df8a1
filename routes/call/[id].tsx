import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

type CallParams = { id: string } & Partial<Record<'go' | 'video' | 'answer' | 'call', string>>;

const CallScreen = laterScreen('calls', 'CallScreen');

export default function CallRoute() {
  const { id, go, video, answer, call } = useLocalSearchParams<CallParams>();
  return <CallScreen id={id} go={go} video={video} answer={answer} call={call} />;
}
