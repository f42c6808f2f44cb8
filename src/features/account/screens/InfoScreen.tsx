import { useState } from 'react';

import { withErrorBoundary } from '@/app/error_boundary/withErrorBoundary';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { InfoContainer } from '../components/help/InfoContainer';

const BoundedInfo = withErrorBoundary(InfoContainer, {
  name: 'InfoScreenUnwrapped',
  debugErrorTriggerText: 'Trigger InfoScreen Error',
});

/** A tab stays mounted when the user leaves it, so each return clears an earlier crash. */
const InfoScreen = () => {
  const [visits, setVisits] = useState(0);
  useFocusCallbacks({ onFocus: () => setVisits((count) => count + 1) });
  return <BoundedInfo resetKey={visits} />;
};
export default InfoScreen;
