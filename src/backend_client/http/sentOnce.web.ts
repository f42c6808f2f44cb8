/**
 * A browser repeats by itself what goes unanswered over a connection that it has used before, payments too. What it
 * sends without cookies has connections of its own, so those are mostly new: only one payment right after another may
 * still share one. The backend goes by the token.
 */
export const sentOnce = <Request extends object>(request: Request) => ({
  ...request,
  adapter: 'fetch',
  withCredentials: false,
});
