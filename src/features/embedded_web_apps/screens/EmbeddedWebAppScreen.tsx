import type { ComponentProps } from 'react';

import { EmbeddedWebAppContainer } from '../components/EmbeddedWebAppContainer';

/** An app that opens from within another replaces it, and has addresses of its own. */
const EmbeddedWebAppScreen = (props: ComponentProps<typeof EmbeddedWebAppContainer>) => (
  <EmbeddedWebAppContainer key={props.source} {...props} />
);
export default EmbeddedWebAppScreen;
