import { useState } from 'react';

import { withErrorBoundary } from '@/app/error_boundary/withErrorBoundary';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { InfoContainer } from '../components/help/InfoContainer';

const BoundedInfo = withErrorBoundary(InfoContainer, {
  name: 'InfoScreenUnwrapped',
  debugErrorTriggerText: 'Trigger InfoScreen Error',
});

/** A tab stays when it is left, so each visit clears what went wrong at the last. */
export const InfoScreen = () => {
  const [visits, setVisits] = useState(0);
  useFocusCallbacks({ onFocus: () => setVisits((count) => count + 1) });
  return <BoundedInfo resetKey={visits} />;
};
