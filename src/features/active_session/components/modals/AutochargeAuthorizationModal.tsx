import { useIsFocused } from '@react-navigation/native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateIn } from '@/app/routes/navigateTo';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { IdTagTypeEnum } from '@/backend_client';
import { useToast } from '@/design_system';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useUpdateRfIdTagMutation } from '@/features/charging_ids/data/RfIdEndpoints';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';

import { useGetAutochargeAuthorizationIdQuery } from '../../data/SessionEndpoints';
import { takeAutochargeAuthorization } from '../../data/sessionNews';

/** Asks, when a charger has recognised the car, whether charging is to start by itself from now on. */
export const AutochargeAuthorizationModal = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast } = useToast();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const id = useGetAutochargeAuthorizationIdQuery(undefined, { skip: !isSignedIn }).currentData?.idTag.id;
  const [updateTag, { isLoading, isError: hasFailed }] = useUpdateRfIdTagMutation();
  const isInView = useIsFocused();
  if (!id) return null;

  const hide = () => dispatch(takeAutochargeAuthorization({ idTag: { id: null } }));
  const confirm = () => {
    navigateIn('ActiveSessionStack', 'EditRfIdTag', {
      id,
      tagType: IdTagTypeEnum.MacAddress,
      shouldShowSuccessToast: true,
    });
    hide();
  };
  const decline = async () => {
    if (isLoading) return;
    const { error } = await updateTag({ id, type: IdTagTypeEnum.MacAddress, payload: {} });
    // The modal covers the Stop button, so a second "no" closes it even if the backend can't be told.
    if (error && !hasFailed) showErrorToast(t('common:generic-error.message'));
    else hide();
  };

  return (
    <ConfirmModal
      isVisible={isInView}
      text={t('session:running.autocharge-modal.body')}
      isClosing={isLoading}
      onConfirm={confirm}
      onClose={decline}
    />
  );
};
