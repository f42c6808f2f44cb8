import { isRecord } from '@/app/cache/isRecord';
import { navigateTo } from '@/app/routes/navigateTo';

/** What a message can ask of the app when it is opened. */
const Actions = Object.freeze({ TOP_UP_3DS: 'TopUp3DS' } as const);

type Listener = (params: unknown) => void;

const memberOf = (record: unknown, name: string): unknown => (isRecord(record) ? record[name] : undefined);

/** The bank wants to hear from the user before a top-up goes through. */
const confirmTopUp: Listener = (params) => {
  const scaTransactionId = Number(memberOf(params, 'paymentTransactionId'));
  if (scaTransactionId) navigateTo('TopUpBalance', { scaTransactionId });
};

const listeners = new Map<string, Listener>();

/** Lets opened messages lead to their screens. Call it once there is a tree that holds these. */
export const registerListeners = (): void => {
  if (!listeners.has(Actions.TOP_UP_3DS)) listeners.set(Actions.TOP_UP_3DS, confirmTopUp);
};

/** Follows an opened message; one that asks for nothing known only brings the app to the front. */
export const takeTap = (data: unknown): void => {
  const action = memberOf(data, 'action');
  listeners.get(String(memberOf(action, 'name')))?.(memberOf(action, 'params'));
};
