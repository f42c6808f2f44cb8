import { useGetLoginAndSignupSettingsQuery } from '@/features/operator_settings/data/SettingsEndpoints';

/** How this operator's users sign in. */
export const useLoginType = () => {
  const { data, isFetching, refetch } = useGetLoginAndSignupSettingsQuery();
  const { loginType, ssoDetails, activeLoginLink, signupUrl } = data ?? {};
  return {
    isFetching,
    refetch,
    loginType,
    ssoProviderType: ssoDetails?.type,
    activeLoginLink,
    email: activeLoginLink?.email,
    createdAtLoginLink: activeLoginLink?.createdAt,
    lifetimeInMinutes: activeLoginLink?.lifetimeInMinutes,
    /** Where set, new users sign up on this page of the operator's. */
    externalSignUpUrl: signupUrl ?? undefined,
  };
};
