/**
 * A browser repeats a request by itself, even a payment, when it goes unanswered over a connection that was used
 * before. Requests without cookies have connections of their own, which are mostly new: only a payment right after
 * another may still share one. The backend needs no cookies, as it goes by the token.
 */
export const sentOnce = <Request extends object>(request: Request) => ({
  ...request,
  adapter: 'fetch',
  withCredentials: false,
});
