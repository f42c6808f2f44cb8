import type { ComponentProps } from 'react';

import { SessionSummaryContainer } from '../components/summary/SessionSummaryContainer';

/** Another session starts the screen anew. */
const SessionSummaryScreen = (props: ComponentProps<typeof SessionSummaryContainer>) => (
  <SessionSummaryContainer key={props.sessionId} {...props} />
);
export default SessionSummaryScreen;
