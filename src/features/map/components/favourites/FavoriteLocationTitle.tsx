/*
 * Shows a favourite's title beside an options button that toggles a remove button. Whether that
 * button shows is state of this one title, so opening it in one row doesn't close it in another.
 * The removal itself is left to the parent.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { LocationDetails } from '@/backend_client';
import { Button, ButtonIcon, useTheme } from '@/design_system';
import { LocationTitle } from '@/features/locations/components/location/LocationTitle';

interface Props {
  location: LocationDetails;
  onPress: () => void;
  onLocationRemove: () => void;
}

/** A favourite's name. The options show the button that removes it; a press on the name hides that button. */
export const FavoriteLocationTitle = ({ location, onPress, onLocationRemove }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [showsRemove, setShowsRemove] = useState(false);
  // Hides the button before telling the parent, so a user who then cancels comes back to the plain
  // title.
  const remove = () => {
    setShowsRemove(false);
    onLocationRemove();
  };
  // The remove button is positioned absolutely, so the title keeps its width, and its background
  // covers the text beneath. Being placed at the end, it changes sides in right-to-left layouts.
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', backgroundColor: theme.color1 }}>
      <View style={{ flex: 1, justifyContent: 'center' }}>
        <LocationTitle
          location={location}
          sharpBorder
          onPress={showsRemove ? () => setShowsRemove(false) : onPress}
          style={{ marginBottom: 0 }}
        />
        {showsRemove && (
          <View style={{ position: 'absolute', end: 0, padding: theme.spacingXXS, backgroundColor: theme.color1 }}>
            <Button type="secondary" size="M" onPress={remove}>
              {t('favorites:remove-button')}
            </Button>
          </View>
        )}
      </View>
      <ButtonIcon
        plain
        size="L"
        icon="dots-three-vertical"
        accessibilityLabel={`${t('filters:more-options')}: ${location.name}`}
        aria-expanded={showsRemove}
        onPress={() => setShowsRemove(!showsRemove)}
      />
    </View>
  );
};
