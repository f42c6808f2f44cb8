/**
 * Android repeats a request by itself when it goes unanswered over a connection that was used before. The app's part in
 * the Android project prevents that for requests with this header, and removes the header.
 */
export const sentOnce = <Request extends { headers?: Record<string, string> }>(request: Request): Request => ({
  ...request,
  headers: { ...request.headers, 'Sent-Once': '1' },
});
