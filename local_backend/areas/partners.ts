/*
 * Links a user to a partner of their operator and keeps the details for their invoices. A partner
 * is either chosen by id or joined with an invitation code. Both ways replace the user's
 * partnerIds with that single partner, but only an invitation adds a corporate payment method.
 * Invoice details are checked against the fields that the operator defines, and these same
 * definitions are sent out with the form.
 */
import { mixed, number, object, string } from 'yup';
import type { InvoiceFieldSpec } from '@/backend_client';
import { forUser, type Answers } from '../http/Answers';
import { read } from '../http/read';
import { Refusal } from '../http/Refusal';
import { found } from '../world/find';
import { operatorOf, operatorOfUser } from '../world/operatorOf';

/**
 * All conditions must hold exactly. A field without conditions is always shown, since every is
 * true for an empty list.
 */
const isShown = ({ show = [] }: InvoiceFieldSpec, details: Record<string, string | null>): boolean =>
  show.every(({ field, value }) => details[field] === value);

/** The user's employer and the details for invoices. */
export const partnersArea = {
  getPartners: forUser(({ user }, { world }) => operatorOfUser(world, user).partners),
  replaceProfilePartners: forUser(({ body, user }, { world }) => {
    const { partnerId } = read(object({ partnerId: number().required() }), body);
    // The partner is looked up only to check the id: it must belong to the user's own operator
    // before it is stored.
    found(operatorOfUser(world, user).partners.find(({ id }) => id === partnerId));
    user.profile.partnerIds = [partnerId];
  }),
  /** An invitation's code begins with the partner's id: "1-A7F3". */
  createProfileAcceptInvite: forUser(({ body, user }, { world }) => {
    const { code } = read(object({ code: string().required() }), body);
    // The hyphen is part of the comparison, so that "12-A7F3" fits partner 12 and not partner 1.
    const partner = found(operatorOfUser(world, user).partners.find(({ id }) => code.startsWith(`${id}-`)));
    user.profile.partnerIds = [partner.id];
    const { name } = partner;
    // Methods are compared by name, so accepting a second invitation from the same partner adds no
    // second method.
    if (!user.paymentMethods.some((method) => method.name === name))
      user.paymentMethods.push({
        id: world.nextId(),
        name,
        methodType: 'corporate',
        cardNetwork: 'unknown',
        default: false,
        hasExpired: false,
      });
    return { partnerName: partner.name, allowCorporate: true, allowPrivate: false };
  }),

  /** A guest asks for this before there is a token. */
  getInvoiceDetails: (call, { world }) => ({
    ...operatorOf(world, call).invoice,
    details: call.user?.invoiceDetails ?? null,
    hasMissingContentFields: false,
  }),
  createInvoiceDetails: forUser((call, { world }) => {
    const details = read(mixed<Record<string, string | null>>().required(), call.body);
    const errors: Record<string, string[]> = {};
    for (const [name, field] of Object.entries(operatorOf(world, call).invoice.fields)) {
      // Whether a field is required depends on the client type chosen in the same form.
      const isRequired = field.required?.[details['client_type'] ?? ''] === 'required';
      // A field that its conditions hide is not demanded, because the user could not fill it in.
      if (isRequired && isShown(field, details) && !details[name])
        errors[name] = [`${field.label ?? name} is missing.`];
    }
    // The errors are gathered first, so the form can mark all missing fields at once. Nothing is
    // stored unless the whole form passes.
    if (Object.keys(errors).length > 0) throw new Refusal(422, 'Please complete the form.', { errors });
    call.user.invoiceDetails = details;
  }),
} satisfies Partial<Answers>;
