import type { ComponentProps } from 'react';

import { ViewTermsOfServiceContainer } from '../components/terms/ViewTermsOfServiceContainer';

/** A link may name a document; another link starts the screen anew. */
const ViewTermsOfServiceScreen = (props: ComponentProps<typeof ViewTermsOfServiceContainer>) => (
  <ViewTermsOfServiceContainer key={props.termId} {...props} />
);
export default ViewTermsOfServiceScreen;
