import type { Ref } from 'react';
import { Pressable, ScrollView, useWindowDimensions, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Typography, useTheme } from '@/design_system';
import type { PlaceSuggestions } from '@/features/places/data/MapPlacesEndpoints';

import { MapSearchTestID } from './MapSearchTestID';

type Suggestion = NonNullable<PlaceSuggestions['suggestions']>[number]['placePrediction'];

interface Props extends Pick<ViewProps, 'onFocus' | 'onBlur'> {
  suggestions: PlaceSuggestions['suggestions'];
  firstRow: Ref<View>;
  onChoose: (suggestion: Suggestion) => void;
}

/** Where the header ends, below the top inset. */
const HEADER_HEIGHT = 58;

/** In a browser a press takes the focus from the field, and so would close the list before it counts. */
const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() };

/** The places found, right below the header. */
export const PlaceSuggestionList = ({ suggestions = [], firstRow, onChoose, ...focus }: Props) => {
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  return (
    <View
      {...keepsFocus}
      {...focus}
      style={{
        position: 'absolute',
        top: top + HEADER_HEIGHT,
        alignSelf: 'center',
        width: 0.75 * width,
        maxHeight: 300,
        overflow: 'hidden',
        backgroundColor: theme.colorBase,
        borderRadius: theme.roundnessBorderRadius,
        elevation: 5,
      }}
    >
      <ScrollView testID={MapSearchTestID.AutoCompleteDropdown} keyboardShouldPersistTaps="handled">
        {suggestions.map(({ placePrediction }, index) => (
          <Pressable
            ref={index === 0 ? firstRow : undefined}
            key={placePrediction.placeId}
            role="button"
            onPress={() => onChoose(placePrediction)}
            style={{
              paddingVertical: 15,
              paddingHorizontal: 20,
              borderBottomWidth: 1,
              borderBottomColor: theme.color2,
            }}
          >
            <Typography numberOfLines={2}>{placePrediction.text.text}</Typography>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
};
