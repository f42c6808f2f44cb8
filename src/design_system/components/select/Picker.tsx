import { useEffect, useId, useRef, useState } from 'react';
import { Dimensions, type View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { operatingSystem } from '@/platform/device/operatingSystem';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { useTheme } from '../../theme/useTheme';
import type { useFieldMessage } from '../field_frame/useFieldMessage';
import { Icon } from '../icon/Icon';
import { ChoicePressable } from '../pressable/ChoicePressable';
import { measureOnScreen } from './measureOnScreen';
import { PickerList } from './PickerList';
import { PickerText } from './PickerText';
import { placePicker, type PickerPlace } from './placePicker';
import type { SelectItem, SelectValue } from './SelectItem';
import { getPickerNoBorderRadius } from './squareCorners';

export interface PickerProps<Value extends SelectValue> {
  items: readonly SelectItem<Value>[];
  /** Without a matching item the field shows its placeholder. */
  value?: Value | null;
  setValue: (value: Value) => void;
  label?: string;
  /** For screen readers, where the field shows no label. */
  'aria-label'?: string;
  placeholder?: string;
  searchable?: boolean;
  searchPlaceholder?: string;
  disabled?: boolean;
  error?: boolean;
  testID?: string;
}

/** The closed field, and the list that it opens. */
export const Picker = <Value extends SelectValue>({
  items,
  value,
  setValue,
  label,
  'aria-label': spokenLabel,
  placeholder,
  searchable = false,
  searchPlaceholder,
  disabled = false,
  error = false,
  testID,
  described,
}: PickerProps<Value> & Pick<ReturnType<typeof useFieldMessage>, 'described'>) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const field = useRef<View>(null);
  const [place, setPlace] = useState<PickerPlace | null>(null);
  const isOpen = place !== null;
  const chosen = items.find((item) => item.value === value);
  const prompt = placeholder ?? t('common:select.placeholder');
  const text = String(chosen?.label ?? prompt);
  const name = spokenLabel || label || prompt || t('common:select.placeholder');
  const listId = useId();

  const open = () => {
    if (!field.current) return;
    measureOnScreen(field.current, (box) =>
      setPlace(
        placePicker({
          field: box,
          window: Dimensions.get('window'),
          searchable,
          isAndroid: operatingSystem === 'android',
          isRTL: isRTLEnabled(),
        }),
      ),
    );
  };
  const close = () => setPlace(null);
  // When the window's width changes, the field stands elsewhere, so the list closes. A change of the height alone is
  // the phone's keyboard: it comes for the search box, and goes with another field.
  useEffect(() => {
    if (!isOpen) return undefined;
    const { width } = Dimensions.get('window');
    const resizing = Dimensions.addEventListener('change', ({ window }) => {
      if (window.width !== width) setPlace(null);
    });
    return () => resizing.remove();
  }, [isOpen]);
  const closedBorder = error ? theme.colorDanger : theme.color2;

  return (
    <>
      <ChoicePressable
        ref={field}
        role="combobox"
        aria-label={name}
        // A browser takes the value from the content, and allows no other.
        aria-valuetext={operatingSystem === 'web' ? undefined : text}
        aria-haspopup="dialog"
        aria-controls={isOpen ? listId : undefined}
        {...described}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
        testID={testID}
        style={[
          {
            // On small phones the theme's size would be lower than a text field beside it, and than a thumb.
            minHeight: Math.max(44, theme.componentSizeL),
            paddingVertical: 3,
            paddingHorizontal: 7,
            flexDirection: 'row',
            alignItems: 'center',
            borderWidth: 1,
            borderRadius: theme.roundnessBorderRadius,
            borderColor: isOpen ? theme.color3 : closedBorder,
            backgroundColor: isOpen ? theme.color2 : theme.color1,
          },
          place && getPickerNoBorderRadius(isOpen, place.direction),
        ]}
      >
        <PickerText icon={chosen?.icon} muted={disabled}>
          {text}
        </PickerText>
        <Icon
          icon={isOpen ? 'caret-up' : 'caret-down'}
          iconColor={disabled ? theme.colorTextMuted : theme.colorTextNormal}
          style={{ marginStart: theme.spacingXS }}
        />
      </ChoicePressable>
      {place && (
        <PickerList
          place={place}
          items={items}
          value={value}
          id={listId}
          label={name}
          searchable={searchable}
          searchPlaceholder={searchPlaceholder}
          onChoose={(item) => {
            setValue(item.value);
            close();
          }}
          onClose={close}
        />
      )}
    </>
  );
};
