import { buildConfiguration } from '@brand/buildConfiguration';

import { readAddress } from '@/platform/links/readAddress';

const { schema, host } = buildConfiguration.backendConfiguration;

/** Whether a link may be requested: anyone can send one, so only the operator's own public host counts. */
export const isVerificationLink = (link: string): boolean => {
  const url = readAddress(link);
  if (!url) return false;
  // A backend on a developer's machine has no certificate.
  return (url.protocol === 'https:' || url.protocol === `${schema}:`) && url.host === host.public && !url.username;
};
