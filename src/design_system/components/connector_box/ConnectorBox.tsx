/*
 * Draws a tile with a connector's picture and up to two texts, in one of three forms: a plain
 * view, a view around an inset button, or a filter that is pressable all over. The content is
 * built once and then placed in the form that the props ask for. `hasFilter` is looked at first,
 * so `onPress` has no effect on a filter. The ticked state belongs to the caller, who gets the
 * wanted value through `onFilterPress`.
 */
import { Pressable, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Checkbox } from '../checkbox/Checkbox';
import { Connector, type ConnectorVariant } from '../connector/Connector';
import { forFingersOnly } from '../pressable/forFingersOnly';
import { holdsButtons } from '../pressable/holdsButtons';
import { faceStyle } from '../typography/faceStyle';
import { Typography } from '../typography/Typography';

interface Props extends Omit<ViewProps, 'children'> {
  connectorVariant?: ConnectorVariant;
  title?: string;
  details?: string;
  /** Without it the tile is muted. */
  active?: boolean;
  /** Small tiles are rows, large ones columns. */
  size?: 'S' | 'L';
  /** Adds a checkbox to a large tile, which a press anywhere on the tile ticks. */
  hasFilter?: boolean;
  filterChecked?: boolean;
  onFilterPress?: (checked: boolean) => void;
  /**
   * Squares the corners of the tile; the button inside keeps its radius of 8.
   */
  sharpBorder?: boolean;
  onPress?: () => void;
}

/**
 * The margin around the inner button and its hitSlop alike, so that a press on the margin still
 * counts.
 */
const INSET = 8;

/** A tile for one connector. */
export const ConnectorBox = ({
  connectorVariant,
  title,
  details,
  active = true,
  size = 'S',
  hasFilter = false,
  filterChecked = false,
  onFilterPress,
  sharpBorder = false,
  onPress,
  style,
  ...view
}: Props) => {
  const { theme } = useTheme();
  // Size "S" is the default, so a filter has to ask for "L" explicitly. A wrong combination fails
  // on the first render.
  if (hasFilter && size === 'S') throw new Error('ConnectorBox with size "S" does not support filter checkbox.');
  // An empty `details` passes, as it would draw nothing.
  if (hasFilter && details) throw new Error('ConnectorBox of with filter does not support "details" text.');

  const isLarge = size === 'L';
  const color = active ? theme.colorTextNormal : theme.colorTextMuted;
  // Shared by the checkbox and the tile around it, so that a press on either asks for the same
  // value.
  const tick = () => onFilterPress?.(!filterChecked);
  const content = (
    <>
      <Connector variant={connectorVariant} size={isLarge ? 'L' : 'M'} iconColor={color} />
      <View style={isLarge && { alignItems: 'center' }}>
        {title ? (
          <Typography type="tiny" bold textAlign="center" style={{ color }}>
            {title}
          </Typography>
        ) : null}
        {details ? (
          <Typography type="tiny" textAlign="center" style={{ color, ...faceStyle(theme.fonts.fontFamilySemiBold) }}>
            {details}
          </Typography>
        ) : null}
        {hasFilter && <Checkbox accessibilityLabel={title} checked={filterChecked} disabled={!active} onPress={tick} />}
      </View>
    </>
  );

  // The caller's `style` comes last and overrides what is set here.
  const look: StyleProp<ViewStyle> = [
    {
      width: '100%',
      flexDirection: isLarge ? 'column' : 'row',
      alignItems: 'center',
      justifyContent: isLarge ? 'center' : 'flex-start',
      minWidth: isLarge ? 66 : 108,
      // Enlarged texts make it higher.
      minHeight: isLarge ? 94 : 52,
      borderRadius: sharpBorder ? 0 : 8,
      backgroundColor: theme.color1,
    },
    style,
  ];
  // `disabled`, `onPress` and `style` follow the spread props, so those can't replace them. An
  // inactive tile disables this press as well as the checkbox.
  if (hasFilter) {
    return (
      <Pressable {...forFingersOnly} {...view} disabled={!active} onPress={tick} style={look}>
        {content}
      </Pressable>
    );
  }
  // Here `active` affects the colour only; a muted tile with `onPress` still takes presses.
  return (
    <View {...view} style={look}>
      {onPress ? (
        <Pressable
          {...holdsButtons}
          onPress={onPress}
          hitSlop={INSET}
          style={({ pressed }) => ({
            flexGrow: 1,
            alignSelf: 'stretch',
            alignItems: 'center',
            justifyContent: 'center',
            margin: INSET,
            borderWidth: 1,
            borderRadius: 8,
            borderColor: theme.color3,
            backgroundColor: theme.color2,
            opacity: pressed ? 0.6 : 1,
          })}
        >
          {content}
        </Pressable>
      ) : (
        content
      )}
    </View>
  );
};
