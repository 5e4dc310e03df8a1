import type { ImageSourcePropType } from 'react-native';

import champagnePlum from './founder/7.png';
import copperIvory from './founder/8.png';
import champagneGreen from './founder/9.png';
import silverBlue from './founder/10.png';
import bronzeObsidian from './founder/11.png';
import creamTerracotta from './founder/12.png';
import graphitePearl from './founder/13.png';
import lilacAubergine from './founder/14.png';

/** Width over height. */
export const FOUNDER_IMAGE_RATIO = 125 / 48;

const IMAGES: Readonly<Record<number, ImageSourcePropType>> = {
  7: champagnePlum,
  8: copperIvory,
  9: champagneGreen,
  10: silverBlue,
  11: bronzeObsidian,
  12: creamTerracotta,
  13: graphitePearl,
  14: lilacAubergine,
};

/** The ornament of a founder design; none for any other. */
export const founderImage = (id: number): ImageSourcePropType | undefined => IMAGES[id];
