import type { CameraFacing } from './types';

/** Clear on a phone's screen, and light enough for mobile data. */
export const cameraWish = (facing: CameraFacing) => ({
  facingMode: facing,
  width: 1280,
  height: 720,
  frameRate: 24,
});
