/*
 * Turns a country into the label of its state field in three steps: look up the type of its parts,
 * translate that type, then tidy the text for display. A country that the settings don't list gets
 * the general state and region type.
 */
import type { Translate } from '@/app/localisation/texts';
import { isMember, type LocalizationSettings, SubdivisionTypeEnum } from '@/backend_client';

type Subdivisions = LocalizationSettings['country_subdivisions'];

/** What a country calls its parts. */
export const getCountrySubdivisionType = (country: string | null | undefined, subdivisions: Subdivisions): string =>
  subdivisions?.find((entry) => entry.country === country)?.subdivisionType || SubdivisionTypeEnum.StateRegion;

/**
 * A type outside the enum, such as "canton", gets the plain state label, so no translation key is
 * built from an unknown value.
 */
export const getSubdivisionLabel = (type: string, t: Translate): string =>
  t(isMember(SubdivisionTypeEnum, type) ? `profile:label.${type}` : 'profile:label.state');

/** "STATE_province" → "State/Province". */
export const formatSubdivisionLabel = (label: string): string =>
  label
    .replaceAll('_', '/')
    .replaceAll(/[A-Za-z0-9]+/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());
