import { View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import type { LoaderType } from '../../types/LoaderType';
import { animationStyle, SPINNERS, type SpinnerPart } from './spinners';

interface Props {
  type: LoaderType;
  size: number;
  color: string;
}

const turned = (degrees = 0): ViewStyle => ({ transform: [{ rotate: `${degrees}deg` }] });

const Part = ({ part, size, color }: { part: SpinnerPart; size: number; color: string }) => {
  const square = { position: 'absolute', width: size, height: size } as const;
  const shape = (
    <Animated.View
      style={[
        {
          position: 'absolute',
          left: part.x * size,
          top: part.y * size,
          width: part.width * size,
          height: part.height * size,
          borderRadius: part.round ? size : 0,
          backgroundColor: color,
          opacity: part.opacity,
          transformOrigin: part.origin,
        },
        animationStyle(part.movement),
      ]}
    />
  );
  return part.orbit ? (
    <Animated.View style={[square, animationStyle(part.orbit)]}>{shape}</Animated.View>
  ) : (
    <View style={[square, turned(part.angle)]}>{shape}</View>
  );
};

export const SpinnerDrawing = ({ type, size, color }: Props) => {
  const { parts, angle, turn } = SPINNERS[type];
  return (
    <Animated.View style={[{ width: size, height: size }, turn ? animationStyle(turn) : turned(angle)]}>
      {parts.map((part, index) => (
        <Part key={index} part={part} size={size} color={color} />
      ))}
    </Animated.View>
  );
};
