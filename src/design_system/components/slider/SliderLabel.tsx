import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Separator } from '../separator/Separator';
import { Typography } from '../typography/Typography';
import { LabelArrow } from './LabelArrow';
import { LabelCell } from './LabelCell';

/** One cell below; a second above it; a third beside the second. */
export interface SliderLabelContent {
  slot1: ReactNode;
  slot2?: ReactNode;
  slot3?: ReactNode;
}

interface Props {
  value: number;
  labelContent?: SliderLabelContent;
}

/** Room for a wide label on both sides of the thumb. */
const REACH = 150;

export const SliderLabel = ({ value, labelContent }: Props) => {
  const { theme } = useTheme();
  const { slot1, slot2, slot3 } = labelContent ?? {
    slot1: (
      <Typography type="controlSmall" bold>
        {value}
      </Typography>
    ),
  };
  return (
    <View
      pointerEvents="none"
      style={{ position: 'absolute', bottom: '100%', start: -REACH, end: -REACH, alignItems: 'center' }}
    >
      <View
        style={{
          minWidth: 50,
          borderWidth: 1,
          borderColor: theme.color3,
          borderRadius: theme.roundnessBorderRadius,
          backgroundColor: theme.color1,
        }}
      >
        {slot2 && (
          <>
            <View style={{ flexDirection: 'row' }}>
              <LabelCell>{slot2}</LabelCell>
              {slot3 && <View style={{ width: 1, backgroundColor: theme.color3 }} />}
              {slot3 && <LabelCell>{slot3}</LabelCell>}
            </View>
            <Separator />
          </>
        )}
        <View style={{ flexDirection: 'row' }}>
          <LabelCell>{slot1}</LabelCell>
        </View>
      </View>
      <LabelArrow />
    </View>
  );
};
