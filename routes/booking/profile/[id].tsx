import { laterScreen } from '@/screens/laterScreen';

export default laterScreen('messaging', 'ChatProfile');
