/*
 * Renders an operator's questions as a titled list of accordions with HTML answers. An entry
 * without a text still gets its accordion, only with nothing inside. Accordions are keyed by
 * position, so if the list changes order, any state they keep stays with the place and not with
 * the question.
 */
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { OperatorContent } from '@/backend_client';
import { Typography, useTheme } from '@/design_system';
import { Accordion } from '@/shared/accordion/Accordion';
import { HtmlRenderer } from '@/shared/web_pages/HtmlRenderer';

export const Faqs = ({ faqs }: { faqs: OperatorContent['faq'] }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // A missing and an empty list both end here, so the heading never stands alone.
  if (!faqs?.length) return null;
  return (
    <View>
      <Typography type="h2" heading={2} style={{ marginBottom: theme.spacingS }}>
        {t('info-center:faq.title')}
      </Typography>
      {faqs.map(({ title, text }, index) => (
        <Accordion key={index} title={title}>
          {text ? (
            <HtmlRenderer
              htmlSource={text}
              overrideBackground={theme.color1}
              containerStyle={{ marginHorizontal: theme.spacingXS, marginBottom: theme.spacingXS }}
            />
          ) : null}
        </Accordion>
      ))}
    </View>
  );
};
