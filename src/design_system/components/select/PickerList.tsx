/*
 * Shows the open list: a layer over the window, and in it a box placed from the field's measured
 * position, with an optional search box above the options. The typed text narrows the items, the
 * narrowed array feeds the rows, and a pressed row goes out through `onChoose`. The box around
 * search and rows catches key presses before either of them, so the arrow keys work from both; the
 * row that becomes current then focuses itself.
 */
import { useMemo, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';

import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';
import { FakeModal } from './FakeModal';
import { findItems } from './findItems';
import { PickerItem } from './PickerItem';
import { PickerSearch } from './PickerSearch';
import { MAX_HEIGHT, type PickerPlace } from './placePicker';
import type { SelectItem, SelectValue } from './SelectItem';
import { getDropDownNoBorderRadius } from './squareCorners';
import { useCurrentRow } from './useCurrentRow';

interface Props<Value extends SelectValue> {
  place: PickerPlace;
  items: readonly SelectItem<Value>[];
  value?: Value | null;
  /**
   * The field names this id in `aria-controls`, so it has to sit on the box that is drawn here.
   */
  id: string;
  label: string;
  searchable: boolean;
  searchPlaceholder?: string;
  onChoose: (item: SelectItem<Value>) => void;
  onClose: () => void;
}

/** With a search box, the list is high enough to show some options below it. */
const SEARCHABLE_HEIGHT = 220;

export const PickerList = <Value extends SelectValue>({
  place: { direction, box },
  items,
  value,
  id,
  label,
  searchable,
  searchPlaceholder,
  onChoose,
  onClose,
}: Props<Value>) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const list = useRef<FlatList<SelectItem<Value>>>(null);
  // Lives only as long as the list is mounted. Picker unmounts it on closing, so the next opening
  // starts with an empty search.
  const [search, setSearch] = useState('');
  const found = useMemo(() => findItems(items, search), [items, search]);
  // `findIndex` gives -1 when no item matches, which becomes row 0. During a search the index
  // would count in `items` and not in `found`, so 0 is used. The list starts one row above
  // `first`, within limits: with rows 40 high and 10 items, `lastTopRow` is 10 - 5 = 5, so a
  // chosen row 8 gives min(7, 5) = 5. With 3 items it is -2, which is raised to 0.
  const first =
    search === ''
      ? Math.max(
          0,
          items.findIndex((item) => item.value === value),
        )
      : 0;
  // The last row at which the list can begin: told to begin further down, it would never draw the rows above.
  const lastTopRow = found.length - Math.floor(MAX_HEIGHT / theme.componentSizeL);
  // Counts the found rows, not all items, so that its indexes fit the data of the FlatList. While
  // `currentRow` is null no row takes the focus, which leaves it in the search box.
  const { currentRow, onKeyDown, leaveRows } = useCurrentRow({
    count: found.length,
    first,
    beginsOutside: searchable,
    // Keeps the row before it in sight.
    scrollTo: (index) => list.current?.scrollToIndex({ index: Math.max(0, index - 1), animated: false }),
  });
  // With the list above the field, its box ends one point below the field's top edge, whatever the
  // room: for a field at 800, `box.top` is 599, so 200 points run from 601 to 801, and 220 points
  // from 581 to 801.
  const room = searchable ? SEARCHABLE_HEIGHT : MAX_HEIGHT;

  return (
    <FakeModal label={label} onClose={onClose}>
      <View
        pointerEvents="box-none"
        style={{
          position: 'absolute',
          start: box.start,
          // Overlaps the field's border by a point.
          top: direction === 'top' ? box.top + box.height - 1 : box.top + MAX_HEIGHT + 2 - room,
          width: box.width,
          // Holds the whole list: Android neither scrolls nor gives the keyboard to what sticks out of its parent.
          height: room,
          justifyContent: direction === 'top' ? 'flex-start' : 'flex-end',
        }}
      >
        <View
          id={id}
          onKeyDownCapture={onKeyDown}
          style={[
            {
              maxHeight: MAX_HEIGHT,
              minHeight: searchable ? SEARCHABLE_HEIGHT : undefined,
              overflow: 'hidden',
              borderWidth: 1,
              borderRadius: 8,
              borderColor: theme.color3,
              backgroundColor: theme.color1,
            },
            getDropDownNoBorderRadius(true, direction),
          ]}
        >
          {searchable && (
            <PickerSearch value={search} onChange={setSearch} onFocus={leaveRows} placeholder={searchPlaceholder} />
          )}
          <FlatList
            // With a new key, the results of a search begin at the top.
            key={search}
            ref={list}
            initialScrollIndex={Math.max(0, Math.min(first - 1, lastTopRow))}
            role="radiogroup"
            aria-label={label}
            data={found}
            extraData={value}
            keyExtractor={(item) => String(item.value)}
            getItemLayout={(_, index) => ({
              index,
              length: theme.componentSizeL,
              offset: theme.componentSizeL * index,
            })}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item, index }) => (
              <PickerItem
                item={item}
                isChosen={item.value === value}
                isCurrent={index === currentRow}
                direction={direction}
                onItemPress={onChoose}
              />
            )}
            ListEmptyComponent={
              <Typography type="controlLarge" maxFontSizeMultiplier={0} textAlign="center" style={{ padding: 10 }}>
                {t('common:select.nothing-to-show')}
              </Typography>
            }
          />
        </View>
      </View>
    </FakeModal>
  );
};
