import brand from '@brand/app.json';
import { Platform } from 'react-native';
import { PROVIDER_GOOGLE } from 'react-native-maps';

/** An iOS project without a key has only the system's own map. */
export const provider = Platform.OS === 'android' || brand.googleMapsApiKeys.ios ? PROVIDER_GOOGLE : undefined;
