import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Select } from '@/design_system';
import { languagesLabels } from '@/features/app_settings/data/language/languagesLabels';
import { selectUserLanguage } from '@/features/app_settings/data/settingsSlice';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useUpdateLanguageMutation } from '@/features/profile/data/ProfileEndpoints';

interface Props {
  /** For a place among other labelled fields. */
  hasLabel?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** Lets the user choose among the operator's languages; draws nothing where there is only one. */
export const LanguageSwitcher = ({ hasLabel, style, testId }: Props) => {
  const { t } = useTranslation();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const language = useAppSelector(selectUserLanguage);
  const enabledLanguages = useSettings().translations?.enabledLanguages;
  const [updateLanguage, { isLoading, originalArgs }] = useUpdateLanguageMutation();
  const items = useMemo(
    () => enabledLanguages?.map((tag) => ({ label: languagesLabels[tag], value: tag, testID: tag })) ?? [],
    [enabledLanguages],
  );

  if (items.length < 2) return null;
  const prompt = t('common:language-switcher-choose-language');
  return (
    <Select
      items={items}
      value={isLoading ? originalArgs?.language : items.find(({ value }) => value === language)?.value}
      setValue={(chosen) => void updateLanguage({ language: chosen, shouldUpdateServerLanguage: isSignedIn })}
      label={hasLabel ? prompt : undefined}
      placeholder={prompt}
      style={style}
      containerTestID={testId}
    />
  );
};
