import { useTranslation } from '@/app/localisation/useTranslation';
import { Icon, Item, Typography } from '@/design_system';
import { Accordion } from '@/shared/accordion/Accordion';

const STEPS = [
  [1, 'number-circle-one'],
  [2, 'number-circle-two'],
  [3, 'number-circle-three'],
] as const;

export const OptimizedOffPeakDescription = () => {
  const { t } = useTranslation();
  return (
    <>
      <Typography type="bodySmall">{t('session:start.pricing.dynamic-optimised.kwh-explanation-text')}</Typography>
      <Typography type="bodySmall">
        {t('session:start.pricing.dynamic-optimised.kwh-explanation-text-second')}
      </Typography>
      <Accordion title={t('session:start.pricing.dynamic-optimised.how-to-section-title')} style={{ marginBottom: 0 }}>
        {STEPS.map(([step, icon]) => (
          <Item
            key={step}
            reverseTitle
            leftElement={<Icon icon={icon} size="L" />}
            title={t(`session:start.pricing.dynamic-optimised.how-to-section.${step}.title`)}
            description={t(`session:start.pricing.dynamic-optimised.how-to-section.${step}.description`)}
          />
        ))}
      </Accordion>
    </>
  );
};
