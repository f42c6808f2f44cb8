/**
 * A browser has no way to a charger's Bluetooth. The local backend plays the chargers nearby; served by any other
 * host, the adapter stays off.
 */
export const askStandIn = async <Answer>(step: string, body: object = {}, signal?: AbortSignal): Promise<Answer> => {
  const answer = await fetch(`${process.env.EXPO_PUBLIC_BACKEND_URL ?? ''}/nearby/${step}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    signal,
  });
  const { result, failure } = (await answer.json()) as { result: Answer; failure?: string };
  if (failure || !answer.ok) throw new Error(failure);
  return result;
};
