/*
 * Shows a heading and below it the images, each at full width in a 4:3 frame. With no images the
 * heading still appears, so a caller that wants no empty section checks first.
 */
import { Image, View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Typography, useTheme } from '@/design_system';

export const Gallery = ({ images, testID }: { images: readonly string[]; testID?: string }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={{ gap: theme.spacingS }} testID={testID}>
      <Typography type="h2">{t('location:gallery')}</Typography>
      {images.map((uri, index) => (
        <Image
          key={index}
          source={{ uri }}
          style={{ width: '100%', aspectRatio: 4 / 3, borderRadius: theme.roundnessBorderRadius }}
        />
      ))}
    </View>
  );
};
