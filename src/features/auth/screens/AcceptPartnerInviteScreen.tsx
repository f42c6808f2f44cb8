import type { ComponentProps } from 'react';

import { AcceptPartnerInviteContainer } from '../components/partner/AcceptPartnerInviteContainer';

/** Another link starts the screen anew. */
const AcceptPartnerInviteScreen = (props: ComponentProps<typeof AcceptPartnerInviteContainer>) => (
  <AcceptPartnerInviteContainer key={props.code} {...props} />
);
export default AcceptPartnerInviteScreen;
