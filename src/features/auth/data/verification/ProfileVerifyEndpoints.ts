import { api } from '@/app/cache/api';
import { toRequestError } from '@/app/cache/RequestError';
import { ProfileApiTag } from '@/app/cache/tags';

import { isVerificationLink } from './isVerificationLink';

/** Without a limit, Android would wait for ever for a missing answer. */
const PATIENCE = 60_000;

export const ProfileVerifyEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** Opens the link of a verification e-mail as a browser would: without our headers, and without the token. */
    sendVerifyEmailLink: build.mutation<string, string>({
      queryFn: async (link) => {
        if (!isVerificationLink(link)) return { error: { message: 'Not a link of this backend' } };
        try {
          const answer = await fetch(link, { credentials: 'omit', signal: AbortSignal.timeout(PATIENCE) });
          const data = await answer.text();
          if (answer.ok) return { data };
          const { status } = answer;
          return { error: { message: `HTTP ${status}`, code: 'HTTP', response: { status, data } } };
        } catch (error) {
          return { error: toRequestError(error) };
        }
      },
      invalidatesTags: [ProfileApiTag.Profile],
    }),
  }),
});

export const { useSendVerifyEmailLinkMutation } = ProfileVerifyEndpoints;
