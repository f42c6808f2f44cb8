import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';

type Flags = Readonly<Record<string, string>>;

interface Props {
  /** The country's code: "DE". */
  countryFlag: string;
}

/** Also the line height of text beside a flag. */
export const countryFlagHeight = 24;
const WIDTH = (countryFlagHeight * 3) / 2;

let flags: Flags = {};

export const CountryFlag = ({ countryFlag }: Props) => {
  const [drawing, setDrawing] = useState(flags[countryFlag]);

  useEffect(() => {
    let isShown = true;
    // Loaded late: two hundred drawings that few screens need.
    void import('country-flag-icons/string/3x2').then((all: Flags) => {
      flags = all;
      if (isShown) setDrawing(all[countryFlag]);
    });
    return () => {
      isShown = false;
    };
  }, [countryFlag]);

  return (
    <View style={{ width: WIDTH, height: countryFlagHeight, borderRadius: 4, overflow: 'hidden' }}>
      {drawing ? <SvgXml xml={drawing} width={WIDTH} height={countryFlagHeight} /> : null}
    </View>
  );
};
