/**
 * Android repeats by itself what goes unanswered over a connection that it has used before. The app's part in the
 * Android project keeps it from that where it finds this header, which goes no further.
 */
export const sentOnce = <Request extends { headers?: Record<string, string> }>(request: Request): Request => ({
  ...request,
  headers: { ...request.headers, 'Sent-Once': '1' },
});
