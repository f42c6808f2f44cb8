import { Fragment } from 'react';
import { View } from 'react-native';

import { Icon, Typography, useTheme } from '@/design_system';

import type { PricingCard } from '../../data/elements/pricingCards';
import { PriceCard } from '../PriceCard';

export const PricingElementComponent = ({ card: { title, icon, subtitle, sections } }: { card: PricingCard }) => {
  const { theme } = useTheme();
  return (
    <PriceCard>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS }}>
        <Icon icon={icon} size="L" />
        <View style={{ flexShrink: 1 }}>
          <Typography type="bodySmall" bold>
            {title}
          </Typography>
          {subtitle ? <Typography type="tiny">{subtitle}</Typography> : null}
        </View>
      </View>
      {sections.map((section) => (
        <Fragment key={section.title}>
          {section.title ? (
            <Typography type="bodySmall" bold style={{ marginTop: theme.spacingXXS }}>
              {section.title}
            </Typography>
          ) : null}
          {section.rows.map(({ condition, price }, place) => (
            <View
              key={place}
              style={{
                flexDirection: 'row',
                gap: theme.spacingXS,
                paddingTop: theme.spacingXS,
                borderTopWidth: 1,
                borderColor: theme.color2,
              }}
            >
              <Typography type="tiny" bold style={{ flex: 1 }}>
                {condition}
              </Typography>
              <Typography type="tiny" bold textAlign="right" style={{ minWidth: 110, maxWidth: '50%' }}>
                {price}
              </Typography>
            </View>
          ))}
        </Fragment>
      ))}
    </PriceCard>
  );
};
