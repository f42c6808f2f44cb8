/*
 * Manages a user's payment methods and follows their payment transactions. Adding a method takes
 * several steps: createIntent records an intent in world.methodIntents, the payment page or sheet
 * has to put a method into it, and createProfilePaymentMethods then moves that method to the user.
 * Until then the intent's id also works as a transaction id, so the status and failure calls look
 * among the intents before the real transactions. makeDefault keeps at most one method as the
 * default.
 */
import { mixed, object, string } from 'yup';
import type { PaymentMethod, PaymentMethodIntent, PaymentTransactionFailureReasonEnum } from '@/backend_client';
import type { Backend } from '../Backend';
import { forUser, type Answers } from '../http/Answers';
import { HERE } from '../http/HERE';
import { read } from '../http/read';
import { Refusal } from '../http/Refusal';
import { decide } from '../lives/transactions';
import { cardChoice } from '../pages/cardChoice';
import { isOwn, methodsOf, ownPayer } from '../rules/payers';
import { found } from '../world/find';
import { operatorOfUser } from '../world/operatorOf';
import type { Transaction } from '../world/Transaction';
import type { User } from '../world/User';

const MOST_METHODS = 8;

const transactionOf = ({ world }: Backend, user: User, id: string | undefined): Transaction => {
  const transaction = world.transactions.get(Number(id));
  // Another user's transaction is treated like one that does not exist, so the answer does not
  // reveal that the id is in use.
  return found(transaction?.userId === user.profile.id ? transaction : undefined);
};

/**
 * Methods are compared as objects, so the chosen one must come from the user's own list. With
 * undefined, no method stays the default.
 */
const makeDefault = (user: User, chosen: PaymentMethod | undefined): void => {
  for (const method of user.paymentMethods) method.default = method === chosen;
};

const addMethod = (world: Backend['world'], user: User, method: Partial<PaymentMethod>): void => {
  // The values of the given method come last and replace these defaults, so an intent needs to
  // hold only what differs.
  const added: PaymentMethod = {
    id: world.nextId(),
    name: 'Visa 4242',
    methodType: 'card',
    cardNetwork: 'visa',
    default: false,
    hasExpired: false,
    expirationMonth: 8,
    expirationYear: 2030,
    ...method,
  };
  user.paymentMethods.push(added);
  // A user's first method becomes the default by itself, and so does a new one whenever no other
  // is the default.
  if (!user.paymentMethods.some((each) => each.default)) makeDefault(user, added);
};

/** What the payment processor needs to know before it shows its sheet or its page. */
const createIntent = ({ world }: Backend, user: User): PaymentMethodIntent => {
  const processor = operatorOfUser(world, user).payments.paymentProcessor;
  if (!processor) throw new Refusal(404, 'Payment methods can’t be added here.');
  const id = world.nextId();
  // The intent starts without a method. As long as it has none, its status is pending and it can't
  // be saved.
  world.methodIntents.set(id, { userId: user.profile.id });
  // The id is placed between the first two underscores, where createProfilePaymentMethods looks
  // for it later.
  if (processor.type === 'Stripe') return { client_secret: `seti_${id}_secret_demo` };
  // For these two types redirectUrl holds what cardChoice returns instead of an address on this
  // server.
  const isSentWhole = processor.type === 'HyperPay' || processor.type === 'Transbank';
  return {
    transaction_id: id,
    redirectUrl: isSentWhole ? cardChoice(id) : `${HERE}/bank/cards/${id}`,
    successUrl: `${HERE}/bank/cards/${id}/saved`,
    waitForSuccessUrl: true,
  };
};

export const paymentsArea = {
  getProfilePaymentMethods: forUser(({ user }) => methodsOf(user)),

  replaceProfilePaymentMethods: forUser(({ user }, backend) => {
    // The limit is checked before the user starts on a new method, and corporate methods from an
    // invitation count as well.
    if (user.paymentMethods.length >= MOST_METHODS) throw new Refusal(409, 'You have as many methods as are allowed.');
    return createIntent(backend, user);
  }),

  createProfilePaymentMethods: forUser(({ body, user }, { world }) => {
    const sent = read(object({ client_secret: string(), transaction_id: mixed(), request_id: string() }), body);
    // The id arrives in one of three forms. From "seti_17_secret_demo" the split takes "17".
    const id = sent.transaction_id ?? sent.client_secret?.split('_')[1] ?? sent.request_id;
    const intent = world.methodIntents.get(Number(id));
    // An intent of another user, an unknown one and one without a method are all refused in the
    // same way.
    if (intent?.userId !== user.profile.id || !intent.method)
      throw new Refusal(422, 'This payment method could not be saved.');
    // The intent is removed when it is used, so sending the same request again can't add the
    // method twice.
    world.methodIntents.delete(Number(id));
    addMethod(world, user, intent.method);
  }),

  getProfileBankList: forUser(({ user }, { world }) => operatorOfUser(world, user).banks),

  deleteProfilePaymentMethod: forUser(({ path, user }) => {
    const method = found(user.paymentMethods.find(({ id }) => String(id) === path['id']));
    if (!isOwn(method)) throw new Refusal(422, 'This method can’t be deleted.');
    user.paymentMethods = user.paymentMethods.filter((each) => each !== method);
    // The list is already without the deleted method here, so a successor is sought only among
    // those that are left.
    if (method.default) makeDefault(user, ownPayer(user));
    return methodsOf(user);
  }),

  updateProfilePaymentMethod: forUser(({ path, user }) => {
    // The search covers only methods that pass isOwn, so no other kind can be made the default.
    makeDefault(user, found(user.paymentMethods.filter(isOwn).find(({ id }) => String(id) === path['id'])));
  }),

  createProfilePaymentMethodAuthorize: forUser(() => {}),

  getPaymentTransactionByPaymentTransactionId: forUser(
    ({ path, user }, backend) => transactionOf(backend, user, path['paymentTransactionId']).record,
  ),
  getPaymentTransactionByPaymentTransactionIdStatus: forUser(({ path, user }, backend) => {
    const id = path['paymentTransactionId'];
    // A method that is being added has a transaction of its own.
    const intent = backend.world.methodIntents.get(Number(id));
    // An intent is never rejected here: it is pending until it has a method and successful from
    // then on.
    if (intent?.userId === user.profile.id) return { pspStatus: intent.method ? 'successful' : 'pending' };
    const { status } = transactionOf(backend, user, id).record;
    if (status === 'pending') return { pspStatus: 'pending' };
    // Any status besides pending, finalized and authorized is reported as rejected.
    return { pspStatus: status === 'finalized' || status === 'authorized' ? 'successful' : 'rejected' };
  }),

  updatePaymentTransactionCancelSca: forUser(({ path, user }, backend) => {
    decide(backend, transactionOf(backend, user, path['paymentTransactionId']).record.id, false);
  }),
  updatePaymentTransactionMarkFailed: forUser(({ path, body, user }, backend) => {
    // The reason must be present, but it is not kept.
    read(object({ failureReason: mixed<PaymentTransactionFailureReasonEnum>().required() }), body);
    const id = Number(path['paymentTransactionId']);
    // A failed attempt to add a method just drops its intent. A real transaction is decided
    // negatively, as when the user cancels.
    if (backend.world.methodIntents.get(id)?.userId === user.profile.id) backend.world.methodIntents.delete(id);
    else decide(backend, transactionOf(backend, user, String(id)).record.id, false);
  }),
} satisfies Partial<Answers>;
