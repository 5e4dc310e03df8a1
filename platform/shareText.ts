import { Share } from 'react-native';

/** Opens the device's share sheet; does nothing where there is none, or when it is dismissed. */
export const shareText = (message: string): void => void Share.share({ message }).catch(() => {});
