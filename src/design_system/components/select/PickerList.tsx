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
  label?: string;
  searchable: boolean;
  searchPlaceholder?: string;
  onChoose: (item: SelectItem<Value>) => void;
  onClose: () => void;
}

/** Lets a search keep room for some options below its box. */
const SEARCHABLE_HEIGHT = 220;

export const PickerList = <Value extends SelectValue>({
  place: { direction, box },
  items,
  value,
  label,
  searchable,
  searchPlaceholder,
  onChoose,
  onClose,
}: Props<Value>) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const list = useRef<FlatList<SelectItem<Value>>>(null);
  const [search, setSearch] = useState('');
  const found = useMemo(() => findItems(items, search), [items, search]);
  const { currentRow, onKeyDown } = useCurrentRow({
    count: found.length,
    first: searchable
      ? null
      : Math.max(
          0,
          items.findIndex((item) => item.value === value),
        ),
    // The row before stays in sight.
    scrollTo: (index) => list.current?.scrollToIndex({ index: Math.max(0, index - 1), animated: false }),
  });
  const fieldHeight = direction === 'top' ? box.height : box.height - MAX_HEIGHT - 1;

  return (
    <FakeModal onClose={onClose}>
      <View style={[{ position: 'absolute' }, box]}>
        <View
          onKeyDownCapture={onKeyDown}
          style={[
            {
              position: 'absolute',
              [direction]: fieldHeight - 1,
              width: '100%',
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
          {searchable && <PickerSearch value={search} onChange={setSearch} placeholder={searchPlaceholder} />}
          <FlatList
            ref={list}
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
