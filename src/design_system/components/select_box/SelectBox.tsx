/*
 * Draws a card with a radio mark, an icon, a title and an optional description, and beside it a
 * delete button if there is a handler for one. The button is a sibling of the pressable card, not
 * its child, so deleting does not choose the card as well. Whether the card is checked is up to
 * the caller; a press only reports itself.
 */
import { View, type ViewProps } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';

import { useTheme } from '../../theme/useTheme';
import { ButtonIcon } from '../button_icon/ButtonIcon';
import { Icon, type IconSource } from '../icon/Icon';
import { ChoicePressable } from '../pressable/ChoicePressable';
import { RadioMark } from '../radio_button/RadioMark';
import { Typography } from '../typography/Typography';
import { selectBoxTestIds } from './SelectBoxTestIds';

/**
 * What is left of the view's props goes to the outer container, as does `style`. The role is left
 * out because it belongs to the pressable card inside.
 */
interface Props extends IconSource, Omit<ViewProps, 'children' | 'role'> {
  title: string;
  /** The most lines that the title may have. */
  numberOfLines?: number;
  /**
   * An empty string draws no line, just as a missing description does.
   */
  description?: string;
  checked?: boolean;
  error?: boolean;
  /** Disables the delete button only. */
  disabled?: boolean;
  /**
   * Without it the card does not fade while it is pressed.
   */
  onPress?: () => void;
  /**
   * Its presence alone makes the button appear, along with the gap between card and button.
   */
  onDeletePress?: () => void;
  /** If both parts are given, they replace `testID`. */
  dynamicTestIdPart?: string;
  staticTestIdPart?: string;
}

/** A card that stands for one choice, such as a payment method. */
export const SelectBox = ({
  title,
  numberOfLines = 1,
  description,
  icon,
  customSVG,
  externalSVG,
  checked = false,
  error = false,
  disabled = false,
  onPress,
  onDeletePress,
  testID,
  dynamicTestIdPart,
  staticTestIdPart,
  style,
  ...view
}: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // For example, `testID` "card" gives the button "card-select-box-delete-button", while the parts
  // "7" and "-method" give the title "7-method-select-box-title".
  const testIds = selectBoxTestIds({ testID, dynamicTestIdPart, staticTestIdPart });
  // Used only while the card is unchecked: a checked card has the success colour even with an
  // error. Without an error the border has the background's colour, so it is not seen but keeps
  // its width, and the content does not shift when the state changes.
  const restBorder = error ? theme.colorDanger : theme.color1;

  return (
    <View {...view} style={[{ width: '100%', flexDirection: 'row', alignItems: 'center' }, style]}>
      <ChoicePressable
        role="radio"
        aria-checked={checked}
        onPress={onPress}
        testID={testIds.card}
        style={({ pressed }) => ({
          flex: 1,
          flexDirection: 'row',
          alignItems: 'center',
          minHeight: 64,
          marginEnd: onDeletePress && theme.spacingXS,
          paddingHorizontal: theme.spacingXS,
          paddingVertical: 6,
          borderWidth: 1,
          borderRadius: theme.spacingXS,
          borderColor: checked ? theme.colorSuccess : restBorder,
          backgroundColor: theme.color1,
          opacity: pressed && onPress ? 0.8 : 1,
        })}
      >
        <View style={{ marginEnd: theme.spacingXS }} testID={testIds.mark}>
          <RadioMark checked={checked} isGreenColor />
        </View>
        <Icon
          size="M"
          icon={icon}
          customSVG={customSVG}
          externalSVG={externalSVG}
          style={{ marginEnd: theme.spacingXS }}
        />
        <View style={{ flex: 1 }}>
          <Typography type="h1" numberOfLines={numberOfLines} style={{ marginBottom: 2 }} testID={testIds.title}>
            {title}
          </Typography>
          {description ? <Typography type="bodySmall">{description}</Typography> : null}
        </View>
      </ChoicePressable>
      {onDeletePress && (
        <ButtonIcon
          icon="trash"
          accessibilityLabel={t('payment_methods:remove_title')}
          disabled={disabled}
          onPress={onDeletePress}
          testID={testIds.deleteButton}
        />
      )}
    </View>
  );
};
