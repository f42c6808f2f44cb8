import { phone } from '../harness/phone';

// The user always picks a photo that is too large and isn't a JPEG.
phone.fakeExpoModule('ExponentImagePicker', {
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  launchImageLibraryAsync: async () => ({ assets: [{ uri: 'file:///photos/1.heic', width: 4000, height: 3000 }] }),
});

// The name of the saved file tells what was done to the photo.
phone.fakeExpoModule('ExpoImageManipulator', {
  manipulate: () => {
    let width = 4000;
    return {
      resize: (size: { width: number }) => ({ width } = size),
      renderAsync: async () => ({
        saveAsync: async ({ format }: { format: string }) => ({ uri: `file:///cache/${width}.${format}` }),
      }),
    };
  },
});
