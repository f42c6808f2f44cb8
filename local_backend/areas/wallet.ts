import { boolean, mixed, object, string } from 'yup';
import type { TermConsentMap, TopUpPackage, TopUpPurchasePayload, WalletTypeEnum } from '@/backend_client';
import type { Backend } from '../Backend';
import { forUser, type Answers } from '../http/Answers';
import { HERE } from '../http/HERE';
import { pageOf } from '../http/pageOf';
import { read } from '../http/read';
import { Refusal } from '../http/Refusal';
import { book } from '../lives/book';
import { payDebts } from '../lives/settle';
import { askToConfirm } from '../lives/transactions';
import { automaticPackageOf, changeBalance, topUp } from '../lives/wallet';
import { bankDecision } from '../rules/bankDecision';
import { isOwn, ownPayer } from '../rules/payers';
import { found } from '../world/find';
import { operatorOfUser } from '../world/operatorOf';
import type { User } from '../world/User';

const purchase = object({
  paymentMethodId: mixed<TopUpPurchasePayload['paymentMethodId']>().required(),
  enableAutoTopUp: boolean().default(false),
  terms: mixed<TermConsentMap>(),
  walletType: mixed<WalletTypeEnum>(),
  bankTransferType: string(),
});

const packageOf = ({ world }: Backend, user: User, id: string | undefined): TopUpPackage =>
  found(operatorOfUser(world, user).topUpPackages.find((each) => String(each.id) === id));

export const walletArea = {
  getProfileBalanceHistory: forUser(({ user, query }) => pageOf(user.balanceHistory, query)),
  getProfileVouchers: forUser(({ user }) => ({ timeLimited: user.vouchers })),

  createProfileRedeemVoucher: forUser(({ body, user }, backend) => {
    const code = read(object({ voucher: string().required() }), body)
      .voucher.trim()
      .toUpperCase();
    const { vouchers, currencyId } = operatorOfUser(backend.world, user);
    const amount = vouchers[code];
    if (amount === undefined) throw new Refusal(422, 'This voucher is unknown or already used.');
    delete vouchers[code];
    changeBalance(backend, user, { amount, currencyId }, { note: `Voucher ${code}` });
    payDebts(backend, user);
  }),

  getTopUp: forUser(({ user }, { world }) => operatorOfUser(world, user).topUpPackages),
  getTopUpStatus: forUser(({ user }, { world }) => {
    const { topUp: status } = operatorOfUser(world, user);
    const page = status.externalBalanceTopUpUrl;
    return {
      ...status,
      externalBalanceTopUpUrl: page && `${page}&account=${user.profile.id}`,
      autoTopUpPackage: automaticPackageOf(world, user) ?? null,
    };
  }),

  createTopUpPurchase: forUser(({ path, body, user }, backend) => {
    const bought = packageOf(backend, user, path['top_up_id']);
    const { paymentMethodId, enableAutoTopUp, terms, walletType, bankTransferType } = read(purchase, body);
    const charge = { purpose: 'top-up', amount: bought.price } as const;
    const done = () => {
      topUp(backend, user, bought);
      payDebts(backend, user);
      if (enableAutoTopUp) user.autoTopUpPackageId = bought.id;
    };
    const onDecided = (isPaid: boolean) => isPaid && done();
    Object.assign(user.answeredTerms, terms);

    if (paymentMethodId === 'wallet') {
      const { id, scaMeta } = askToConfirm(backend, user, { ...charge, walletType }, onDecided);
      throw new Refusal(428, 'Please confirm this payment.', {
        transactionId: id,
        clientSecret: scaMeta?.stripeClientSecret,
        currency: backend.world.currencies[bought.currencyId]?.code,
        amount: bought.price,
      });
    }
    if (paymentMethodId === 'bank_transfer') {
      const { id, scaMeta } = askToConfirm(backend, user, charge, onDecided);
      if (bankTransferType === 'sepa') return { paymentReference: scaMeta?.stripeClientSecret ?? `sepa_${id}` };
      return {
        paymentRedirectUrl: `${HERE}/bank/payments/${id}`,
        paymentSuccessUrl: `${HERE}/bank/payments/${id}/confirmed`,
      };
    }
    const method = user.paymentMethods.filter(isOwn).find(({ id }) => id === Number(paymentMethodId));
    const decision = method ? bankDecision(method) : 'declines';
    if (method && decision !== 'asks') {
      book(backend, user, { ...charge, method: method.name, outcome: decision === 'pays' ? 'paid' : 'declined' });
    }
    if (decision === 'declines') throw new Refusal(422, 'Your card was declined.');
    if (decision === 'asks') {
      const { id } = askToConfirm(backend, user, { ...charge, method }, onDecided);
      throw new Refusal(428, 'Please confirm this payment.', { transactionId: id });
    }
    done();
    return {};
  }),

  createTopUpAutoTopUp: forUser(({ path, user }, backend) => {
    if (!ownPayer(user)) throw new Refusal(422, 'Please add a payment method first.');
    user.autoTopUpPackageId = packageOf(backend, user, path['top_up_id']).id;
  }),
  deleteTopUpAutoTopUp: forUser(({ user }) => {
    user.autoTopUpPackageId = null;
  }),
} satisfies Partial<Answers>;
