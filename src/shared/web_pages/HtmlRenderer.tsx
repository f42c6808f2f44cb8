/*
 * Shows a piece of HTML in a web view that is as high as its content. The outer view measures its
 * width first. Only then is the page mounted, out of the layout flow and without height, while an
 * invisible estimate of its texts holds the room. The page's messages bring its height, which
 * replaces the estimate, and its pressed links, which go to an embedded web app or are opened as
 * links.
 */
import { memo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { EmbeddedWebAppTrigger } from '@/backend_client';
import { Typography, useTheme, useToast } from '@/design_system';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';
import { openURL } from '@/platform/links/openURL';

import { HtmlPage, type ParsedMessage } from './HtmlPage';
import { isTextLink } from './isTextLink';
import { paragraphsIn } from './paragraphsIn';
import { SNIPPET_SCRIPT, snippetPage } from './snippetPage';
import { textIn } from './textIn';
import { useEmbeddedWebApp } from './useEmbeddedWebApp';

interface Props {
  htmlSource: string;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** In place of the theme's `colorBase`. */
  overrideBackground?: string;
  disableNestedScrolling?: boolean;
}

/**
 * The message may be anything that JSON can hold. `Object()` turns null and undefined into an
 * empty object, so reading the field can't throw; a missing, negative or non-numeric height gives
 * 0.
 */
const heightIn = (content: unknown): number => {
  const { height } = Object(content) as { height?: unknown };
  return typeof height === 'number' && height > 0 ? height : 0;
};

/** Keeps as much room as the page will need: else what stands below would move under the user's thumb. */
const Room = ({ htmlSource }: Pick<Props, 'htmlSource'>) => {
  // Margins don't collapse here as they do between paragraphs of a web page, so only the first
  // text has one above it. Three paragraphs at a font size of 16 get 16 + 3 × 16 = 64 of margins.
  const margin = useTheme().theme.fonts.fontsBodyBigFontSize;
  return (
    <View aria-hidden style={{ opacity: 0 }}>
      {paragraphsIn(htmlSource).map(({ text, hasMargins }, index) => (
        <Typography key={index} style={hasMargins && { marginTop: index === 0 ? margin : 0, marginBottom: margin }}>
          {text}
        </Typography>
      ))}
    </View>
  );
};

const Renderer = ({
  htmlSource,
  containerStyle,
  testID,
  overrideBackground,
  disableNestedScrolling = false,
}: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { showErrorToast } = useToast();
  const { shouldTrigger, trigger } = useEmbeddedWebApp();
  // Stays 0 until a layout has a positive width. A later layout with width 0 keeps the last one,
  // so the page isn't unmounted and loaded again.
  const [width, setWidth] = useState(0);
  // Undefined means that the page hasn't told its height yet. That differs from 0, which ends the
  // estimate and puts the page into the layout.
  const [height, setHeight] = useState<number>();
  const background = overrideBackground ?? theme.colorBase;

  const openLink = async (url: string) => {
    // The embedded web app is asked before the link is checked, so an address that it takes never
    // reaches `isTextLink`.
    if (shouldTrigger(EmbeddedWebAppTrigger.NoTrigger, { url }))
      return trigger(EmbeddedWebAppTrigger.NoTrigger, { url });
    try {
      if (!isTextLink(url)) throw new Error('No link for a text');
      await openURL(url);
    } catch {
      showErrorToast(t('common:generic-error.message'));
    }
  };

  const receive = ({ content }: ParsedMessage) => {
    const type = textIn(content, 'type');
    if (type === 'resize') setHeight(heightIn(content));
    if (type === 'linkPress') void openLink(textIn(content, 'href') ?? '');
  };

  return (
    <View
      testID={testID}
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      style={[containerStyle, { height }]}
    >
      {width > 0 && (
        <HtmlPage
          testID={testID && `${testID}-page`}
          source={{
            html: snippetPage(htmlSource, {
              fontFamily: theme.fonts.fontFamilyRegular,
              fontSize: theme.fonts.fontsBodyBigFontSize,
              color: theme.colorTextNormal,
              background,
              isDark: theme.theme === 'DARK',
              isRightToLeft: isRTLEnabled(),
            }),
          }}
          injectedScript={SNIPPET_SCRIPT}
          onMessage={receive}
          loadingView={<View />}
          isScrollable={false}
          isNestedScrollable={!disableNestedScrolling}
          backgroundColor={background}
          style={height === undefined ? { position: 'absolute', width, height: 0 } : { width, height }}
        />
      )}
      {height === undefined && <Room htmlSource={htmlSource} />}
    </View>
  );
};

/** A piece of the operator's HTML amid the app's own texts: as high as it needs to be, in the same font and colours. */
export const HtmlRenderer = memo(Renderer);
