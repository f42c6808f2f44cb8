import type { ComponentProps, Ref } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/design_system';
import { HtmlRenderer } from '@/shared/web_pages/HtmlRenderer';

import { Gallery } from './Gallery';
import { What3WordsItem } from './What3WordsItem';
import { WorkingHoursSection } from './WorkingHoursSection';
import { Zones } from './Zones';

const BottomDrawerContentTestID = {
  WHAT_3_WORDS_ITEM: 'what-3-words',
  DETAILED_DESCRIPTION_HTML: 'detailed-description',
  WORKING_HOURS_TABLE: 'working-hours',
  ZONES_LIST: 'zones',
  ADDITIONAL_DESCRIPTION_HTML: 'additional-description',
  IMAGES_GALLERY: 'images',
} as const;

interface Props extends Pick<ComponentProps<typeof Zones>, 'location' | 'onCard'> {
  zonesRef: Ref<View>;
}

/** A location's chargers, pictures and descriptions, below the header of its drawer. */
export const BottomDrawerContent = ({ location, onCard, zonesRef }: Props) => {
  const { theme } = useTheme();
  const { what3words_address, detailed_description, additional_description, images } = location;
  const ids = BottomDrawerContentTestID;
  return (
    <View style={{ gap: theme.spacingS }}>
      {what3words_address ? (
        <What3WordsItem what3words_address={what3words_address} testID={ids.WHAT_3_WORDS_ITEM} />
      ) : null}
      {detailed_description ? (
        <HtmlRenderer htmlSource={detailed_description} testID={ids.DETAILED_DESCRIPTION_HTML} />
      ) : null}
      <WorkingHoursSection workingHours={location.workingHours} testID={ids.WORKING_HOURS_TABLE} />
      {location.zones && <Zones ref={zonesRef} location={location} onCard={onCard} testID={ids.ZONES_LIST} />}
      {additional_description ? (
        <HtmlRenderer htmlSource={additional_description} testID={ids.ADDITIONAL_DESCRIPTION_HTML} />
      ) : null}
      {images?.length ? <Gallery images={images} testID={ids.IMAGES_GALLERY} /> : null}
    </View>
  );
};
