import type { ComponentProps, Ref } from 'react';
import { Image, View } from 'react-native';

import { hasText, type Translate } from '@/app/localisation/texts';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { LocationDetails } from '@/backend_client';
import { Item, TableList, Typography, useTheme } from '@/design_system';
import { showAlert } from '@/platform/dialogs/showAlert';
import { openURL } from '@/platform/links/openURL';
import { HtmlRenderer } from '@/shared/web_pages/HtmlRenderer';

import { InfoButton } from './InfoButton';
import { Zones } from './Zones';

export const BottomDrawerContentTestID = {
  WHAT_3_WORDS_ITEM: 'what-3-words',
  DETAILED_DESCRIPTION_HTML: 'detailed-description',
  WORKING_HOURS_TABLE: 'working-hours',
  ZONES_LIST: 'zones',
  ADDITIONAL_DESCRIPTION_HTML: 'additional-description',
  IMAGES_GALLERY: 'images',
} as const;

const ABOUT_THREE_WORDS = 'https://what3words.com/about/';

const explainThreeWords = (t: Translate) =>
  showAlert(t('location:what-are-these-3-label'), t('location:what-are-these-3-description'), [
    { text: t('message:ok') },
    {
      text: t('message:learn-more'),
      style: 'cancel',
      onPress: () => void openURL(ABOUT_THREE_WORDS).catch(() => undefined),
    },
  ]);

const hoursRows = ({ workingHours }: LocationDetails, t: Translate) =>
  Object.entries(workingHours ?? {}).map(([day, periods]) => {
    const key = `location:working-hours.${day}`;
    return {
      header: hasText(key) ? t(key) : day,
      text: periods?.map(({ start, end }) => `${start} - ${end}`).join('\n') || t('location:working-hours.closed'),
    };
  });

interface Props extends Pick<ComponentProps<typeof Zones>, 'location' | 'onCard'> {
  zonesRef: Ref<View>;
}

/** All else that is known of a location. */
export const BottomDrawerContent = ({ location, onCard, zonesRef }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { what3words_address, detailed_description, additional_description, images } = location;
  const hours = hoursRows(location, t);
  const ids = BottomDrawerContentTestID;
  return (
    <View style={{ gap: theme.spacingS }}>
      {what3words_address ? (
        <Item
          title={what3words_address}
          rightElement={<InfoButton onPress={() => explainThreeWords(t)} />}
          testID={ids.WHAT_3_WORDS_ITEM}
        />
      ) : null}
      {detailed_description ? (
        <HtmlRenderer htmlSource={detailed_description} testID={ids.DETAILED_DESCRIPTION_HTML} />
      ) : null}
      {hours.length > 0 && <TableList rows={hours} testID={ids.WORKING_HOURS_TABLE} />}
      {location.zones && <Zones ref={zonesRef} location={location} onCard={onCard} testID={ids.ZONES_LIST} />}
      {additional_description ? (
        <HtmlRenderer htmlSource={additional_description} testID={ids.ADDITIONAL_DESCRIPTION_HTML} />
      ) : null}
      {images?.length ? (
        <View style={{ gap: theme.spacingS }} testID={ids.IMAGES_GALLERY}>
          <Typography type="h2">{t('location:gallery')}</Typography>
          {images.map((uri, index) => (
            <Image
              key={index}
              source={{ uri }}
              style={{ width: '100%', aspectRatio: 4 / 3, borderRadius: theme.roundnessBorderRadius }}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
};
