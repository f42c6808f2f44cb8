import { useNavigation } from '@react-navigation/native';

import { ErrorPage, type ErrorPageProps } from './ErrorPage';

interface Props extends ErrorPageProps {
  showBackButton?: boolean;
  /** Instead of going back. */
  onErrorNavigateHandler?: () => void;
}

/** Takes a screen's place when it has nothing to show. */
export const GenericError = ({ showBackButton = true, onErrorNavigateHandler, ...page }: Props) => {
  const { canGoBack, goBack } = useNavigation();
  const leave = onErrorNavigateHandler ?? (canGoBack() ? goBack : undefined);
  return <ErrorPage {...page} onBack={showBackButton && leave ? () => leave() : undefined} />;
};
