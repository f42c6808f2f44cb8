import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Select } from '@/design_system';
import { languagesLabels, selectUserLanguage, useSettings, useUpdateLanguageMutation } from '@/features/account/data';
import { selectIsAuthenticated } from '@/features/auth/data';

interface Props {
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** The operator's languages; nothing where there is no choice. */
export const LanguageSwitcher = ({ style, testId }: Props) => {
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
  return (
    <Select
      items={items}
      value={isLoading ? originalArgs?.language : items.find(({ value }) => value === language)?.value}
      setValue={(chosen) => void updateLanguage({ language: chosen, shouldUpdateServerLanguage: isSignedIn })}
      placeholder={t('common:language-switcher-choose-language')}
      style={style}
      containerTestID={testId}
    />
  );
};
