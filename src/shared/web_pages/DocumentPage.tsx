/*
 * Renders HTML with a script that restyles it in the theme's colours and posts pressed links as
 * JSON messages. `HtmlPage` parses each message, and `openLink` picks the link messages, checks
 * the address and has it opened. A refused address and a failed opening end in the same toast.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { isRightToLeft } from '@/app/localisation/texts';
import { isWebAddress } from '@/app/routes/isWebAddress';
import { useTheme, useToast } from '@/design_system';
import { openURL } from '@/platform/links/openURL';

import { documentScript } from './documentScript';
import { HtmlPage, type ParsedMessage } from './HtmlPage';
import { textIn } from './textIn';

interface Props {
  html: string;
  title?: string;
}

/** A document of the operator, as its terms, in the app's colours. Its links open outside the app. */
export const DocumentPage = ({ html, title }: Props) => {
  const { t, language } = useTranslation();
  const { theme } = useTheme();
  const { showErrorToast } = useToast();

  const openLink = async ({ content }: ParsedMessage) => {
    // JSON of another type is ignored, but text that isn't JSON goes on: it yields no address, so
    // it ends in the toast.
    if (content !== undefined && textIn(content, 'type') !== 'link_clicked') return;
    const address = textIn(content, 'url') ?? '';
    try {
      if (!isWebAddress(address)) throw new Error('Not an address of the web');
      await openURL(address);
    } catch {
      showErrorToast(t('common:external-webview-link.could-not-open-link'));
    }
  };

  return (
    <HtmlPage
      source={{ html }}
      title={title}
      injectedScript={documentScript({
        fontFamily: theme.fonts.fontFamilyRegular,
        color: theme.colorTextNormal,
        background: theme.colorBase,
        isDark: theme.theme === 'DARK',
        isRightToLeft: isRightToLeft(language),
      })}
      onMessage={openLink}
      backgroundColor={theme.colorBase}
    />
  );
};
