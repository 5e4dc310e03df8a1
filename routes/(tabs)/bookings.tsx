import { laterScreen } from '@/screens/laterScreen';

export default laterScreen('booking', 'BookingsScreen');
