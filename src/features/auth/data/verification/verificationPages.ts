import type { ProfileProgress } from '@/features/profile/data/verificationStatus';

export type VerificationPage = 'details' | 'email' | 'phone' | 'done';

/** The progress bar ends at this step, however many pages there are. */
export const VERIFICATION_STEPS = 3;

/** The pages for all that the user still has to do, and the step at which the progress bar begins. */
export const verificationPages = ({ hasProfileCompleted, hasEmailVerified, hasPhoneVerified }: ProfileProgress) => {
  const tasks: VerificationPage[] = [
    ...(hasProfileCompleted ? [] : ['details' as const]),
    ...(hasEmailVerified ? [] : ['email' as const]),
    ...(hasPhoneVerified ? [] : ['phone' as const]),
  ];
  const pages: VerificationPage[] = tasks.length ? [...tasks, 'done'] : [];
  return { pages, firstStep: VERIFICATION_STEPS - tasks.length };
};
