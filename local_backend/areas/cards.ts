import { mixed, object, string } from 'yup';
import type {
  ContractCertificateRequest,
  IdTagPayment,
  IdTagTypeEnum,
  PcIdVehicleTypeEnum,
  RfidCardStatusEnum,
  RFidVehicleTypeEnum,
  RfIdTag,
} from '@/backend_client';
import type { Backend } from '../Backend';
import { forUser, type Answers } from '../http/Answers';
import { read } from '../http/read';
import { Refusal, refuseField } from '../http/Refusal';
import { findCharger, findEvse, found } from '../world/find';
import type { User } from '../world/User';

/** How long a charger waits for a card, and when the demo driver holds one to it. */
const READING = { window: 60, card: 6 };

const payment_method = mixed<NonNullable<IdTagPayment>>()
  .nullable()
  .test(
    'is-saved',
    'Only a saved payment method can pay for a card.',
    (chosen) => !chosen || typeof chosen === 'number' || chosen === 'default' || chosen === 'auto',
  );

const change = object({
  name: string(),
  status: mixed<RfidCardStatusEnum>(),
  vehicle_type: mixed<RFidVehicleTypeEnum>(),
  payment_method,
});

const certificateForm = {
  name: string().max(50, 'At most 50 characters.').default(''),
  vehicleType: mixed<PcIdVehicleTypeEnum>(),
};

const addTag = ({ world }: Backend, user: User, tag: Partial<RfIdTag> & { token: string }): RfIdTag => {
  const added: RfIdTag = {
    id: world.nextId(),
    type: 'rfid',
    name: '',
    status: 'active',
    payment_method: 'auto',
    ...tag,
  };
  user.idTags.push(added);
  return added;
};

const isTaken = ({ world }: Backend, token: string): boolean =>
  [...world.users.values()].some(({ idTags }) => idTags.some((tag) => tag.token === token));

const certificateOf = (user: User, id: string | undefined): ContractCertificateRequest =>
  found(user.certificates.find((each) => String(each.id) === id));

const emaidsOf = (user: User) => user.certificates.flatMap((certificate) => certificate.idTags ?? []);

const issue = ({ world, clock }: Backend, name: string) => ({
  id: world.nextId(),
  name,
  status: 'active' as const,
  expireAt: clock.iso(2 * 365 * 86_400),
  paymentMethod: 'default' as const,
});

export const cardsArea = {
  getProfileRfids: forUser(({ user, query }) => {
    const { type } = read(object({ type: mixed<IdTagTypeEnum>() }), query);
    return user.idTags.filter((tag) => !type || tag.type === type);
  }),

  createProfileRfids: forUser(({ body, user }, backend) => {
    const card = read(object({ token: string().required(), name: string().required(), payment_method }), body);
    if (isTaken(backend, card.token)) throw refuseField('token', 'This card is already registered.');
    return addTag(backend, user, card);
  }),

  createProfileRfidRegister: forUser(({ body, user }, backend) => {
    const { world, clock, broadcast } = backend;
    const code = read(object({ evse_identifier: string().required() }), body).evse_identifier;
    found(findEvse(world, code) ?? findCharger(world, code));
    user.cancelReading?.();
    user.cancelReading = clock.after(READING.card, () => {
      const { card } = world.drivers;
      if (card === 'none') return;
      if (card === 'taken') return broadcast.toUser(user.profile.id, 'RfidCardRead', {});
      const token = `04${world.nextId().toString(16).toUpperCase().padStart(12, '0')}`;
      broadcast.toUser(user.profile.id, 'RfidCardRead', {
        rfidCard: addTag(backend, user, { token, name: 'New card' }),
      });
    });
    return { timeout: READING.window };
  }),
  deleteProfileRfidRegister: forUser(({ user }) => user.cancelReading?.()),

  updateProfileRfid: forUser(({ path, body, user }) => {
    const tag = found(user.idTags.find(({ id }) => String(id) === path['id']));
    return Object.assign(tag, read(change, body));
  }),
  deleteProfileRfid: forUser(({ path, user }) => {
    const isOther = ({ id }: { id: number }) => String(id) !== path['id'];
    const emaid = emaidsOf(user).find((each) => !isOther(each));
    found(emaid ?? user.idTags.find((each) => !isOther(each)));
    if (emaid?.status === 'active') throw new Refusal(422, 'An active EMAID cannot be removed.');
    user.idTags = user.idTags.filter(isOther);
    for (const certificate of user.certificates) certificate.idTags = certificate.idTags?.filter(isOther);
  }),

  getContractCertificateRequest: forUser(({ user }) => user.certificates),
  getContractCertificateRequestByProvisioningCertificate: forUser(({ path, user }) =>
    certificateOf(user, path['provisioningCertificate']),
  ),
  createContractCertificateRequest: forUser(({ body, user }, { world }) => {
    const pcId = string()
      .matches(/^[a-z\d]{17,18}$/i, 'A PCID has 17 or 18 letters and digits.')
      .required();
    const form = read(object({ pcId, ...certificateForm }), body);
    const known = [...world.users.values()].flatMap(({ certificates }) => certificates);
    if (known.some((each) => each.pcId.toUpperCase() === form.pcId.toUpperCase())) {
      throw refuseField('pcId', 'This PCID is already registered.');
    }
    const certificate = { id: world.nextId(), ...form, idTags: [] };
    user.certificates.push(certificate);
    return certificate;
  }),
  updateContractCertificateRequest: forUser(({ path, body, user }) =>
    Object.assign(certificateOf(user, path['provisioningCertificate']), read(object(certificateForm), body)),
  ),
  deleteContractCertificateRequest: forUser(({ path, user }) => {
    const certificate = certificateOf(user, path['provisioningCertificate']);
    user.certificates = user.certificates.filter((each) => each !== certificate);
  }),
  createContractCertificateRequestIssueWithProvisioningCertificate: forUser(({ path, user }, backend) => {
    const certificate = certificateOf(user, path['provisioningCertificate']);
    certificate.idTags = [...(certificate.idTags ?? []), issue(backend, `DECHDC${backend.world.nextId()}`)];
  }),
  createContractCertificateRequestReissueWithIdTag: forUser(({ path, user }, backend) => {
    const emaid = found(emaidsOf(user).find(({ id }) => String(id) === path['idTag']));
    const { status, expireAt } = issue(backend, '');
    Object.assign(emaid, { status, expireAt });
  }),
} satisfies Partial<Answers>;
