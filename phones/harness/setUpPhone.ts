import { Platform } from 'react-native';

import { loadFolder } from './loadFolder';

process.env.EXPO_PUBLIC_BACKEND_URL = process.env[`BACKEND_OF_${Platform.OS}`];
process.env.EXPO_PUBLIC_BUGSNAG_API_KEY = '0'.repeat(32);
process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID = 'demo';

loadFolder('fakes');
