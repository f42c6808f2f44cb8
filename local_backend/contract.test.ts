import type { SDK } from '@/backend_client';
import { areas } from '@/backend_client/endpoints/areas';
import { createControlClient, type ControlClient } from './controlClient';
import { createLocalBackend, type LocalBackend } from './createLocalBackend';
import { driveAs } from './testing/driveAs';
import { enterCard } from './testing/enterCard';
import { documentedRequests } from './testing/documentedRequests';

type Method = (argument?: object) => Promise<unknown>;

const calls = documentedRequests.flatMap(([accessors, method, argument, request, result]) =>
  accessors.split(' ').map((accessor) => ({
    accessor: accessor as keyof typeof areas,
    name: method.replace('°', ''),
    mayBeCalledEmpty: method.endsWith('°'),
    argument,
    request,
    result,
  })),
);

/** Starts a payment that the bank wants to have confirmed. It gets the first free id. */
const openPayment = (sdk: SDK) =>
  sdk.topUps().createTopUpPurchase({ top_up_id: 1, payload: { paymentMethodId: 202, enableAutoTopUp: false } });

/** What must have happened before a request; how that ends doesn't matter. */
const preparations: Record<string, (sdk: SDK, url: string) => Promise<unknown>> = {
  createPasswordReset: (sdk) =>
    sdk.registration().createProfileForgottenPassword({ payload: { email: 'anna@charge.demo' } }),
  createProfileVerify: (sdk) => sdk.profile().createProfileResendCode(),
  createProfilePaymentMethods: async (sdk, url) => enterCard(url, await sdk.payment().replaceProfilePaymentMethods()),
  deleteReservation: (sdk) => sdk.reservations().createReservation({ payload: { evseId: 20_001 } }),
  createPersonalChargePointShareRequestShare: (sdk) =>
    sdk.personal().deletePersonalChargePoint({ charge_point_id: 603 }),
  getPaymentTransactionByPaymentTransactionId: openPayment,
  getPaymentTransactionByPaymentTransactionIdStatus: openPayment,
  updatePaymentTransactionCancelSca: openPayment,
  updatePaymentTransactionMarkFailed: openPayment,
};

describe('the client and the backend speak as documented', () => {
  let backend: LocalBackend;
  let control: ControlClient;
  let sdk: SDK;

  beforeAll(async () => {
    backend = await createLocalBackend({ control: true, quiet: true });
    control = createControlClient(backend.url);
  });
  afterAll(() => backend.close());
  beforeEach(async () => {
    await control.reset();
    sdk = await driveAs(backend.url, 'anna');
  });

  const methodOf = (accessor: keyof typeof areas, name: string): Method => {
    const area = sdk[accessor]();
    const method: unknown = Reflect.get(area, name);
    if (typeof method !== 'function') throw new Error(`${accessor}() has no ${name}.`);
    return (argument) => method.call(area, argument) as Promise<unknown>;
  };

  const fillIn = async (argument: object): Promise<object> => {
    const last = (await control.messages()).at(-1);
    const filled = JSON.stringify(argument)
      .replace('{link}', last?.link?.split('/').at(-1) ?? '')
      .replace('{code}', last?.code ?? '')
      .replace('"{now}"', String(Math.floor(Date.now() / 1000)));
    return JSON.parse(filled) as object;
  };

  test('all methods are listed', () => {
    const listed = calls.map(({ accessor, name }) => `${accessor}.${name}`);
    const offered = Object.entries(areas).flatMap(([accessor, area]) =>
      Object.keys(area).map((name) => `${accessor}.${name}`),
    );
    expect(listed.toSorted()).toEqual(offered.toSorted());
  });

  test.each(calls)('$accessor().$name', async ({ accessor, name, argument, request, result }) => {
    await preparations[name]?.(sdk, backend.url).catch(() => {});
    const filled = await fillIn(argument);
    await control.forgetRequests();

    const got = await methodOf(accessor, name)(filled);

    const [arrived, ...more] = await control.requests();
    expect(more).toEqual([]);
    expect(`${arrived?.verb} ${arrived?.path}${arrived?.query && `?${arrived.query}`}`).toBe(request);
    expect(arrived?.body).toEqual('payload' in filled ? filled.payload : undefined);
    if (result) expect(arrived?.answer).toHaveProperty(result, got);
    else expect(got).toEqual(arrived?.answer);
    expect(got).toBeDefined();
  });

  test('a method sends nothing without the argument that it needs', async () => {
    for (const { accessor, name, mayBeCalledEmpty, request } of calls) {
      await control.forgetRequests();
      await methodOf(accessor, name)().catch(() => {});
      const arrived = (await control.requests()).map(({ verb, path, query }) => `${verb} ${path}${query}`);
      expect([name, ...arrived]).toEqual(mayBeCalledEmpty ? [name, request.split('?')[0]] : [name]);
    }
  });
});
