import { useMemo } from 'react';
import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { encode } from 'uqr';

interface Props {
  value: string;
  size: number;
  /** What a screen reader calls it. */
  label: string;
}

/** Black on white in every theme: not every camera reads it the other way round. */
export const QrCode = ({ value, size, label }: Props) => {
  const { side, path } = useMemo(() => {
    const code = encode(value, { ecc: 'M', border: 2 });
    const squares = code.data.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')));
    return { side: code.size, path: squares.join('') };
  }, [value]);
  return (
    <View accessible role="img" aria-label={label} style={{ alignSelf: 'center' }}>
      <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
        <Rect width={side} height={side} rx={1} fill="white" />
        <Path d={path} fill="black" />
      </Svg>
    </View>
  );
};
