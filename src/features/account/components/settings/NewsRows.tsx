import { View } from 'react-native';

import { ScreenName } from '@/app/routes/ScreenName';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import { useTheme } from '@/design_system';
import { selectUserLanguage } from '@/features/app_settings/data/settingsSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { ChevronLink } from '@/shared/chevron/ChevronLink';
import { SwitchRow } from '@/shared/switch_row/SwitchRow';

interface Props {
  /** `undefined` until it is known what the user answered before. */
  isOn: boolean | undefined;
  onToggle: () => void;
}

/** The consent to news and offers with its document, where the operator asks for one. */
export const NewsRows = ({ isOn, onToggle }: Props) => {
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const language = useAppSelector(selectUserLanguage);
  const news = useSettings().features?.userSettings;

  if (!news?.newsAndPromoVersionId) return null;
  const inLanguage = (texts: Partial<Record<string, string | null>> | undefined) =>
    texts?.[language] ?? texts?.en ?? '';
  return (
    <View style={{ gap: theme.spacingXS }}>
      <ChevronLink
        title={inLanguage(news.newsAndPromoTitles)}
        onPress={() => navigation.navigate(ScreenName.TermsOfService, { term: { urls: news.newsAndPromoUrls ?? {} } })}
      />
      <SwitchRow
        title={inLanguage(news.newsAndPromoConsents)}
        icon="chart-bar"
        isOn={Boolean(isOn)}
        disabled={isOn === undefined}
        onToggle={onToggle}
      />
    </View>
  );
};
