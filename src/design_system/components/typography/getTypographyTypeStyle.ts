import type { TextStyleName, Theme } from '../../types/Theme';
import type { TypographyType } from './TypographyType';

const STYLES: Record<TypographyType, { name: TextStyleName; lineHeight: number }> = {
  h1: { name: 'HeadingsH1', lineHeight: 27 },
  h2: { name: 'HeadingsH2', lineHeight: 19 },
  bodyBig: { name: 'BodyBig', lineHeight: 19 },
  bodySmall: { name: 'BodySmall', lineHeight: 16 },
  tiny: { name: 'SmallTextTiny', lineHeight: 12 },
  miniature: { name: 'SmallTextMiniature', lineHeight: 10 },
  controlLarge: { name: 'ControlsLarge', lineHeight: 19 },
  controlSmall: { name: 'ControlsSmall', lineHeight: 16 },
};

/** The raw text style of a type, for components that style a native text field themselves. */
export const getTypographyTypeStyle = ({ fonts }: Theme, type: TypographyType = 'bodyBig') => {
  const { name, lineHeight } = STYLES[type];
  return {
    fontFamily: fonts[`fonts${name}FontFamily`],
    fontSize: fonts[`fonts${name}FontSize`],
    fontStyle: 'normal' as const,
    lineHeight,
  };
};
