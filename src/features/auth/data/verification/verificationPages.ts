export type VerificationPage = 'details' | 'email' | 'phone' | 'done';

interface Statuses {
  hasProfileCompleted: boolean;
  hasEmailVerified: boolean;
  hasPhoneVerified: boolean;
}

/** However many are left, the last page is reached at this step of the progress bar. */
export const VERIFICATION_STEPS = 3;

/** What the user has yet to do, and the step at which the progress begins. Without anything to do there is no page. */
export const verificationPages = ({ hasProfileCompleted, hasEmailVerified, hasPhoneVerified }: Statuses) => {
  const tasks: VerificationPage[] = [
    ...(hasProfileCompleted ? [] : ['details' as const]),
    ...(hasEmailVerified ? [] : ['email' as const]),
    ...(hasPhoneVerified ? [] : ['phone' as const]),
  ];
  const pages: VerificationPage[] = tasks.length ? [...tasks, 'done'] : [];
  return { pages, firstStep: VERIFICATION_STEPS - tasks.length };
};
