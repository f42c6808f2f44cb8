import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Alert, Button, Select, Typography } from '@/design_system';
import {
  useGetPartnersQuery,
  useUpdateProfilePartnersMutation,
} from '@/features/payments/data/partners/PartnersEndpoints';
import { useGetProfileFieldsQuery, useGetProfileQuery } from '@/features/profile/data/ProfileEndpoints';
import { rtlDoubleChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { FormBody } from '@/shared/forms/FormBody';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { selectIsAuthenticated } from '../../data/state/authenticationSlice';
import { useNextStepPostSignUpFlow } from '../post_sign_up/useNextStepPostSignUpFlow';
import { AddPartnerContainerTestIds } from './AddPartnerContainerTestIds';

/** Operators have words of their own for a partner, such as "employer". */
const usePartnerLabel = (): string => {
  const { t } = useTranslation();
  const skip = !useAppSelector(selectIsAuthenticated);
  const { data: profile } = useGetProfileQuery(undefined, { skip });
  const { data: profileFields } = useGetProfileFieldsQuery(undefined, { skip });
  const ownWord = profile?.locale && profileFields?.labels?.addPartnerLabel?.[profile.locale];
  return ownWord || t('add-partner:default-label');
};

/** Lets the user say to which company they belong. */
export const AddPartnerContainer = () => {
  const { t } = useTranslation();
  const partnerLabel = usePartnerLabel();
  const { nextStepPostSignUpFlow } = useNextStepPostSignUpFlow();
  const { data: partners = [], isLoading, isError, refetch } = useGetPartnersQuery();
  const [updatePartners, { isLoading: isSaving, isError: hasFailed, reset }] = useUpdateProfilePartnersMutation();
  const [chosen, setChosen] = useState<string>();

  const submit = async () => {
    const { error } = await updatePartners({ partnerId: Number(chosen) });
    if (!error) nextStepPostSignUpFlow();
  };

  return (
    <ScreenContainerScrollView
      showLoading={isLoading}
      errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
      onBlur={reset}
    >
      <FormBody>
        <Select
          label={t('add-partner:headline', { partnerLabel })}
          placeholder={t('profile:label.select_option')}
          searchable
          searchPlaceholder={t('profile:label.phone_code_search')}
          items={partners.map(({ id, name }) => ({ label: name, value: String(id) }))}
          value={chosen}
          setValue={setChosen}
        />
        <Typography>{t('add-partner:description')}</Typography>
        <Button disabled={!chosen} isLoading={isSaving} onPress={submit}>
          {t('register:submit')}
        </Button>
        <Button
          type="secondary"
          rightIcon={rtlDoubleChevronIcon}
          disabled={isSaving}
          onPress={nextStepPostSignUpFlow}
          testID={AddPartnerContainerTestIds.SkipButton}
        >
          {t('register:skip-button')}
        </Button>
        {hasFailed && (
          <Alert type="danger" title={t('common:generic-error.title')} message={t('common:generic-error.message')} />
        )}
      </FormBody>
    </ScreenContainerScrollView>
  );
};
