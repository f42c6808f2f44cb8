import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { toServerLanguage } from '@/app/localisation/languageTags';
import { useTranslation } from '@/app/localisation/useTranslation';
import { Input } from '@/design_system';
import { useBackButton } from '@/design_system/components/keyboard/useBackButton';
import { useOwnedTimer } from '@/design_system/timers/useOwnedTimer';
import { useGetMapSearchSettingsQuery } from '@/features/operator_settings/data/SettingsEndpoints';
import {
  MapPlacesCacheKeys,
  placesApiKey,
  useGetGooglePlaceDetailsMutation,
  useLazyGetGooglePlacesQuery,
} from '@/features/places/data/MapPlacesEndpoints';
import { isAndroid } from '@/platform/device/operatingSystem';
import { Portal } from '@/shared/portal/Portal';

import { MapSearchTestID } from './MapSearchTestID';
import { PlaceSuggestionList } from './PlaceSuggestionList';
import { useLastPosition } from './useLastPosition';

const TYPING_PAUSE = 500;
/** Metres. */
const NEARBY = 50_000;

/** Finds places by name; the map moves to the one that is chosen. */
export const MapSearch = () => {
  const { t, language } = useTranslation();
  const [text, setText] = useState('');
  const [isListShown, setIsListShown] = useState(false);
  const hasFocus = useRef(false);
  const lastPosition = useLastPosition();
  const pause = useOwnedTimer();
  const { data: settings } = useGetMapSearchSettingsQuery();
  const [findPlaces, { data: answer }] = useLazyGetGooglePlacesQuery();
  const [getDetails] = useGetGooglePlaceDetailsMutation({ fixedCacheKey: MapPlacesCacheKeys.GetDetails });

  // The first press of Android's back button only closes the keyboard.
  useBackButton(() => setIsListShown(false), isListShown);

  const search = async (searchText: string, googleApiKey: string) => {
    const { isSuccess } = await findPlaces({
      searchText,
      googleApiKey,
      radius: NEARBY,
      language: toServerLanguage(language),
      location: lastPosition.current,
      includedRegionCodes: settings?.includedRegionCodes,
    });
    if (isSuccess && hasFocus.current) setIsListShown(true);
  };

  const change = (typed: string) => {
    const googleApiKey = placesApiKey;
    if (!hasFocus.current || !googleApiKey) return;
    if (!typed) {
      setIsListShown(false);
      Keyboard.dismiss();
    }
    setText(typed);
    pause.start(() => void search(typed, googleApiKey), TYPING_PAUSE);
  };

  return (
    <>
      <Input
        testID={MapSearchTestID.SearchField}
        icon="magnifying-glass"
        placeholder={t('nav:places-search.search-placeholder')}
        aria-label={t('nav:places-search.search-placeholder')}
        multiline={isAndroid}
        // By default Enter would begin a new line in a multiline field, and leave any other, which closes the list.
        submitBehavior="submit"
        selectTextOnFocus
        style={{ overflow: 'hidden' }}
        value={text}
        onChangeText={change}
        onFocus={() => {
          hasFocus.current = true;
          if (answer?.suggestions?.length) setIsListShown(true);
        }}
        onBlur={() => {
          hasFocus.current = false;
          setIsListShown(false);
          Keyboard.dismiss();
        }}
      />
      {isListShown && (
        <Portal>
          <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
            <PlaceSuggestionList
              suggestions={answer?.suggestions}
              onChoose={({ placeId, text: chosen }) => {
                if (!placesApiKey) return;
                pause.cancel();
                Keyboard.dismiss();
                void getDetails({ placeId, googleApiKey: placesApiKey });
                setText(chosen.text);
                setIsListShown(false);
              }}
            />
          </View>
        </Portal>
      )}
    </>
  );
};
