import { ProfileFieldTypeEnum } from '@/backend_client';

const REQUIRED = new Set<string | undefined>([
  ProfileFieldTypeEnum.Required,
  ProfileFieldTypeEnum.Verified,
  ProfileFieldTypeEnum.VerifiedUnique,
]);

/** Whether the operator wants a field of the profile filled, by the field's type. */
export const isFieldRequired = (type: string | undefined): boolean => REQUIRED.has(type);
