import type { ImageSourcePropType } from 'react-native';

import anyCharger from './home-charger.png';

/** The owner's photo, else the picture of an ordinary charger. */
export const homeChargerPicture = (photo: string | null | undefined): ImageSourcePropType =>
  photo ? { uri: photo } : anyCharger;
