/*
 * Keeps a user's profile: personal fields, password, verified addresses, receipts, bank details,
 * tax reports and the end of the account. A new e-mail address or phone number loses its verified
 * date, and sendVerification issues a code for it through world.passes and the mailbox. Once the
 * code is redeemed, markVerified sets the date and tells the user's devices. Deleting the profile
 * first unties the user from home chargers, then from tokens, and last from the world.
 */
import { mixed, object, string } from 'yup';
import { ResendVerifyTypeEnum, textsOf, type BankDetails, type Profile, type ProfileFieldName } from '@/backend_client';
import type { Backend } from '../Backend';
import { forUser, type Answers } from '../http/Answers';
import { HERE } from '../http/HERE';
import { Page } from '../http/Page';
import { read } from '../http/read';
import { Refusal, refuseField } from '../http/Refusal';
import { endShare, giveUpCharger } from '../lives/homeSharing';
import { pdf } from '../pages/pdf';
import { keepsPolicy } from '../rules/keepsPolicy';
import { found, isRunning } from '../world/find';
import { operatorOfUser } from '../world/operatorOf';
import { newCode, newDigits } from '../world/Passes';
import type { User } from '../world/User';
import type { World } from '../world/World';
import { userByEmail } from '../world/accounts';

/**
 * These are the only text fields that updateProfile copies in its loop. A new personal field is
 * ignored until it is added here.
 */
const PERSONAL: ProfileFieldName[] = [
  'firstName',
  'middleName',
  'lastName',
  'email',
  'phone',
  'address',
  'city',
  'postalCode',
  'country',
  'state',
  'personalId',
  'vehicleNo',
  'iban',
];

/**
 * A request that names no type is about the e-mail address.
 */
const verification = mixed<ResendVerifyTypeEnum>().oneOf(textsOf(ResendVerifyTypeEnum)).default('email');

const changePassword = (world: World, user: User, oldPassword: string, password: string): void => {
  if (user.password !== oldPassword) throw refuseField('oldPassword', 'This is not your present password.');
  if (!keepsPolicy(password, operatorOfUser(world, user))) throw refuseField('password', 'This password is too weak.');
  user.password = password;
};

export const markVerified = ({ clock, broadcast }: Backend, user: User, type: ResendVerifyTypeEnum): void => {
  // The type is part of the field's name: 'email' leads to email_verified_at and 'phone' to
  // phone_verified_at.
  user.profile[`${type}_verified_at`] = clock.iso();
  broadcast.toUser(user.profile.id, 'VerificationComplete', { type });
};

export const sendVerification = ({ world }: Backend, user: User, type: ResendVerifyTypeEnum): void => {
  const to = user.profile[type];
  if (!to) throw new Refusal(422, `Your profile has no ${type === 'email' ? 'e-mail address' : 'phone number'}.`);
  // The code is tied to both the type and the user, and createProfileVerify must redeem it with
  // the same two. A code for the phone thus can't confirm an e-mail address.
  const code = world.passes.issue(type, user.profile.id, newDigits(4));
  // Only an e-mail message has a link. It carries the user's id next to the code, so that it can
  // name its user by itself.
  const link = type === 'email' ? `${HERE}/public/profile/verify/email/${user.profile.id}-${code}` : undefined;
  world.mailbox.send({ to, subject: 'Your verification code', code, link });
};

export const profileArea = {
  getProfile: forUser(({ user }): Profile => user.profile),

  updateProfile: forUser(({ body, user }, backend) => {
    const { world } = backend;
    // The passwords are taken out here, so that the rest holds only profile fields.
    const { oldPassword, password, ...change } = read(
      mixed<Partial<Profile> & Record<string, string>>().required(),
      body,
    );
    if (oldPassword && password) changePassword(world, user, oldPassword, password);
    // Finding the user themselves is fine, since the form also sends back an address that has not
    // changed.
    const other = change.email ? userByEmail(world, change.email) : undefined;
    if (other && other !== user) throw refuseField('email', 'This e-mail address already has an account.');

    // This must be worked out before the fields are copied, because afterwards the old and new
    // values would be equal and no change would be noticed.
    const renewed = textsOf(ResendVerifyTypeEnum).filter(
      (type) => change[type] !== undefined && change[type] !== user.profile[type],
    );
    // The form sends back everything that it was given. Only the user's own fields are taken from it.
    for (const name of PERSONAL) if (change[name] !== undefined) user.profile[name] = change[name];
    // By now the profile holds the new values, and sendVerification reads the address from there.
    // A field that was emptied loses its verified date but gets no code.
    for (const type of renewed) {
      user.profile[`${type}_verified_at`] = null;
      if (user.profile[type]) sendVerification(backend, user, type);
    }
    if (change.locale) user.profile.locale = change.locale;
    // The type is tested instead of the value, so that false is stored as well.
    if (typeof change.receiveNewsAndPromotions === 'boolean') {
      user.profile.receiveNewsAndPromotions = change.receiveNewsAndPromotions;
    }
    return user.profile;
  }),

  deleteProfile: forUser(({ user }, backend) => {
    const { world } = backend;
    // A session that still runs needs its user, so this check comes before anything is removed.
    const isCharging = [...world.sessions.values()].some(
      (session) => session.userId === user.profile.id && isRunning(session),
    );
    if (isCharging) throw new Refusal(422, 'Please end your charging session first.');
    // Shares and chargers are dealt with while the user is still in the world. A user may have a
    // share of one charger and own another, so each charger is checked for both.
    for (const charger of world.chargers.values()) {
      const share = charger.shares.find(({ userId }) => userId === user.profile.id);
      if (share) endShare(backend, charger, share);
      if (charger.ownerId === user.profile.id) giveUpCharger(backend, charger);
    }
    world.tokens.withdrawAll(user.profile.id);
    world.users.delete(user.profile.id);
  }),

  updateProfileEmail: forUser(({ body, user }) => {
    const { email, sendEmail } = read(
      object({ email: string().email(), sendEmail: mixed<boolean>().required() }),
      body,
    );
    // Both values are replaced together, so a request without an address also clears the earlier
    // one.
    user.receiptEmail = { email, sendEmail };
  }),

  createProfileVerify: forUser(({ body, user }, backend) => {
    const { code, type } = read(object({ code: string().required(), type: verification }), body);
    if (!backend.world.passes.redeem(type, code, user.profile.id)) throw new Refusal(400, 'This code is not right.');
    markVerified(backend, user, type);
  }),

  createProfileResendCode: forUser(({ body, user }, backend) => {
    sendVerification(backend, user, read(object({ type: verification }), body).type);
  }),

  getExportCreate: forUser(({ user }, { world }) => {
    const name = `my-data-${newCode()}.yaml`;
    // JSON.stringify quotes and escapes each value, so a colon or a line break in it can't break
    // the YAML.
    const lines = Object.entries(user.profile).map(([key, value]) => `${key}: ${JSON.stringify(value)}`);
    // The page is kept under the name that the returned address ends with. The new code in that
    // name keeps exports apart.
    world.files.set(name, new Page(`profile:\n  ${lines.join('\n  ')}\n`, 'application/yaml'));
    return { url: `${HERE}/files/${name}` };
  }),

  getElectricityTaxReimbursements: forUser(({ user }) => user.reimbursementReports),
  getProfileElectricityTaxReimbursementHistory: forUser(({ user }) => user.reimbursementReports),
  getProfileElectricityTaxReimbursementDownloadById: forUser<string>(({ path, user }) => {
    const report = found(user.reimbursementReports.find(({ id }) => String(id) === path['id']));
    return new Page(pdf('Electricity tax reimbursement', [report.period_display_name]), 'application/pdf');
  }),
  getProfileElectricityTaxReimbursementCurrent: forUser(({ user }, { world, clock }) => {
    const { currencyId, country } = operatorOfUser(world, user);
    // Only the user's sessions that are marked as eligible count. Without such sessions the sum
    // starts and stays at 0.
    const energy = [...world.sessions.values()]
      .filter(({ userId, record }) => userId === user.profile.id && record.reimbursementEligibility)
      .reduce((sum, { record }) => sum + record.energy, 0);
    const rate = 0.0205;
    // The energy is divided by 1000 before the rate applies: 100000 gives 100 * 0.0205, so "2.05".
    // The quarter comes from the UTC month: August is 8, and 8 / 3 rounded up is 3.
    return {
      total_energy: energy,
      total_amount: ((energy / 1000) * rate).toFixed(2),
      rate,
      tax_percent: 20,
      currency_id: currencyId,
      operatorCountry: country,
      period_type: 'quarterly',
      period_display_name: `Quarter ${Math.ceil((new Date(clock.now()).getUTCMonth() + 1) / 3)}`,
    };
  }),

  getProfileBankDetails: forUser(({ user }) => user.bankDetails),
  updateProfileBankDetails: forUser(({ body, user }) => {
    const details = read(mixed<BankDetails>().required(), body);
    if (!details['bank_iban']) throw refuseField('bank_iban', 'Please enter an IBAN.');
    // The keys that are already there decide what is stored. Unknown keys in the request are
    // ignored, and known ones that are absent become null.
    for (const key of Object.keys(user.bankDetails)) user.bankDetails[key] = details[key] ?? null;
  }),
} satisfies Partial<Answers>;
