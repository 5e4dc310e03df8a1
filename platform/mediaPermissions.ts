import { PermissionsAndroid, Platform } from 'react-native';
import type * as Package from 'react-native-webrtc';

import { optionalModule } from './optionalModule';
import type { MediaPermissions } from './types';

const { CAMERA, RECORD_AUDIO } = PermissionsAndroid.PERMISSIONS;

async function ask(name: 'microphone' | 'camera'): Promise<boolean> {
  if (Platform.OS === 'android') {
    const answer = await PermissionsAndroid.request(name === 'camera' ? CAMERA : RECORD_AUDIO);
    return answer === PermissionsAndroid.RESULTS.GRANTED;
  }
  const found = optionalModule(() => require('react-native-webrtc') as typeof Package);
  // Without that part, an iPhone asks as soon as a page opens the device.
  return found ? (await found.permissions.request({ name })) === true : true;
}

export const mediaPermissions: MediaPermissions = {
  microphone: () => ask('microphone'),
  camera: () => ask('camera'),
};
