import { Platform } from 'react-native';

import { innerNameOf } from '../harness/innerNameOf';
import { phone } from '../harness/phone';

const loaded = new Set<string>();

phone.fakeExpoModule('ExpoAsset', { downloadAsync: async (address: string) => address });
phone.fakeExpoModule('ExpoFontLoader', {
  getLoadedFonts: () => [...loaded],
  loadAsync: async (name: string, file: string) => {
    loaded.add(name);
    // iOS's own screens know a font by this name alone.
    if (Platform.OS === 'ios') loaded.add(innerNameOf(file));
  },
});
