import { Pressable, View } from 'react-native';

import type { PersonalChargePoint } from '@/backend_client';
import { useTheme } from '@/design_system';

interface Props {
  chargers: PersonalChargePoint[];
  visible: PersonalChargePoint | undefined;
  onChoose: (charger: PersonalChargePoint) => void;
}

/** One dot for each charger. A press on a dot is for users who can't swipe: with a mouse, keys or a screen reader. */
export const PageDots = ({ chargers, visible, onChoose }: Props) => {
  const { theme } = useTheme();
  return (
    <View role="tablist" style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' }}>
      {chargers.map((charger) => (
        <Pressable
          key={charger.id}
          role="tab"
          aria-label={charger.name}
          aria-selected={charger === visible}
          style={{ padding: 8 }}
          onPress={() => onChoose(charger)}
        >
          <View
            style={{
              width: 8,
              height: 8,
              borderRadius: 4,
              backgroundColor: charger === visible ? theme.color3 : theme.color2,
            }}
          />
        </Pressable>
      ))}
    </View>
  );
};
