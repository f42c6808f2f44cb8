import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { Platform } from 'react-native';

export type PhotoSource = 'camera' | 'gallery';
export type PickedPhoto = { outcome: 'picked'; uri: string } | { outcome: 'cancelled' | 'refused' | 'failed' };

const LONGEST_SIDE = 1024;
const QUALITY = 0.8;

const isAllowed = async (source: PhotoSource): Promise<boolean> => {
  const mustAsk = Platform.OS === 'android' || (Platform.OS === 'ios' && source === 'camera');
  return (
    !mustAsk ||
    requestCameraPermissionsAsync().then(
      ({ granted }) => granted,
      () => false,
    )
  );
};

/** The picker neither limits a picture's size nor changes its format. */
const asSmallJpeg = async ({ uri, width, height }: ImagePickerAsset): Promise<string> => {
  const picture = ImageManipulator.manipulate(uri);
  if (Math.max(width, height) > LONGEST_SIDE) {
    picture.resize(width >= height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE });
  }
  const drawn = await picture.renderAsync();
  return (await drawn.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY })).uri;
};

/** Lets the user take or choose a photo. */
export const pickPhoto = async (source: PhotoSource): Promise<PickedPhoto> => {
  if (!(await isAllowed(source))) return { outcome: 'refused' };
  try {
    const { assets } = await (source === 'camera' ? launchCameraAsync : launchImageLibraryAsync)({
      mediaTypes: 'images',
    });
    return assets?.[0] ? { outcome: 'picked', uri: await asSmallJpeg(assets[0]) } : { outcome: 'cancelled' };
  } catch {
    return { outcome: 'failed' };
  }
};
