import type { Translate } from '@/app/localisation/texts';
import { type Country, type Profile, type ProfileFields, ProfileFieldTypeEnum } from '@/backend_client';

/** In the order of the table, each with its name in test ids. */
const FIELDS = [
  ['firstName', 'first-name'],
  ['lastName', 'last-name'],
  ['email', 'email'],
  ['phone', 'phone'],
  ['country', 'country'],
  ['state', 'state'],
  ['city', 'city'],
  ['postalCode', 'postal-code'],
  ['address', 'address'],
] as const;

/** A state may be free text. */
const getStateText = (state: Profile['state'], country: Country | undefined): string =>
  state ? (country?.states?.find(({ key }) => key === state)?.label ?? state) : '';

interface Facts {
  profile: Profile | undefined;
  fields: ProfileFields['fields'] | undefined;
  countryList: Country[] | undefined;
  /** What the profile's country calls its states. */
  stateLabel: string;
  t: Translate;
}

/** One row for each contact field that the operator uses, filled or not. */
export const contactRows = ({ profile, fields, countryList, stateLabel, t }: Facts) => {
  const country = countryList?.find(({ key }) => key === profile?.country);
  const texts = { ...profile, country: country?.label, state: getStateText(profile?.state, country) };
  return FIELDS.filter(([type]) => fields?.[type] && fields[type] !== ProfileFieldTypeEnum.Disabled).map(
    ([type, name]) => ({
      type,
      header: type === 'state' ? stateLabel : t(`profile:label.${type}`),
      text: String(texts[type] ?? ''),
      textTestID: `profile-contact-details-${name}-value`,
    }),
  );
};
