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
export const MapSearch = ({ onPlaceChosen }: { onPlaceChosen?: () => void }) => {
  const { t, language } = useTranslation();
  const [text, setText] = useState('');
  const [isListShown, setIsListShown] = useState(false);
  const hasFocus = useRef(false);
  const lastPosition = useLastPosition();
  const pause = useOwnedTimer();
  const leaving = useOwnedTimer();
  const firstRow = useRef<View>(null);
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
    if (!isSuccess) return;
    // Whoever has gone on to the list stays in it: their row may be gone, and with it what would close the list.
    if (!hasFocus.current) firstRow.current?.focus();
    setIsListShown(hasFocus.current || firstRow.current !== null);
  };

  const change = (typed: string) => {
    const googleApiKey = placesApiKey;
    if (!hasFocus.current || !googleApiKey) return;
    if (!typed) {
      setIsListShown(false);
      // In a browser this would take the focus, and with it what is typed next.
      if (Keyboard.isVisible()) Keyboard.dismiss();
    }
    setText(typed);
    pause.start(() => void search(typed, googleApiKey), TYPING_PAUSE);
  };

  /** The focus may go on to the list, in a browser: that stays open then. */
  const leave = () => leaving.start(() => setIsListShown(false), 0);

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
        // Browsers' fields know only this older name for it.
        blurOnSubmit={false}
        onKeyPress={(event) => {
          const { key, shiftKey }: { key: string; shiftKey?: boolean } = event.nativeEvent;
          if (key !== 'Tab' || shiftKey || !firstRow.current) return;
          // By itself Tab would reach the list last of all, as it lies at the page's end.
          event.preventDefault();
          firstRow.current.focus();
        }}
        selectTextOnFocus
        style={{ overflow: 'hidden' }}
        value={text}
        onChangeText={change}
        onFocus={() => {
          leaving.cancel();
          hasFocus.current = true;
          if (answer?.suggestions?.length) setIsListShown(true);
        }}
        onBlur={() => {
          hasFocus.current = false;
          leave();
          Keyboard.dismiss();
        }}
      />
      {isListShown && text !== '' && (
        <Portal>
          <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
            <PlaceSuggestionList
              suggestions={answer?.suggestions}
              firstRow={firstRow}
              onFocus={leaving.cancel}
              onBlur={leave}
              onChoose={({ placeId, text: chosen }) => {
                if (!placesApiKey) return;
                pause.cancel();
                Keyboard.dismiss();
                void getDetails({ placeId, googleApiKey: placesApiKey });
                setText(chosen.text);
                onPlaceChosen?.();
                setIsListShown(false);
              }}
            />
          </View>
        </Portal>
      )}
    </>
  );
};
