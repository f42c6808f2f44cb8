import type { ImageSourcePropType } from 'react-native';

import anyCharger from './home-charger.png';

/** The owner's photo, else a charger like any other. */
export const homeChargerPicture = (photo: string | null | undefined): ImageSourcePropType =>
  photo ? { uri: photo } : anyCharger;
