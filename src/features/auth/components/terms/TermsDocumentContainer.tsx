import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import type { Term } from '@/backend_client';
import { selectUserLanguage } from '@/features/app_settings/data/settingsSlice';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';
import { DocumentPage } from '@/shared/web_pages/DocumentPage';

import { useLoadTermContentQuery } from '../../data/terms/TermsEndpoints';

/** Any document of the operator; the terms bring a title. */
export type DocumentTerm = Pick<Term, 'urls'> & Partial<Term>;

const addressIn = (urls: Readonly<Record<string, string | undefined>>, language: string) => urls[language];

export const TermsDocumentContainer = ({ term: { urls, title } }: { term: DocumentTerm }) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const address = addressIn(urls, useAppSelector(selectUserLanguage)) ?? '';
  const { currentData: html, isFetching, isError, refetch } = useLoadTermContentQuery(address, { skip: !address });

  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  const failure = address
    ? { onErrorRetry: () => void refetch() }
    : {
        title: t('terms:error.document-not-translated-title'),
        message: t('terms:error.document-not-translated-message'),
      };
  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ScreenContainerView showLoading={isFetching} errorComponent={{ show: isError || !html, ...failure }}>
        {html && <DocumentPage html={html} title={title ?? t('terms:title')} />}
      </ScreenContainerView>
    </SafeAreaView>
  );
};
