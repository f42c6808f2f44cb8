import { withErrorBoundary } from '@/app/error_boundary/withErrorBoundary';

import { DetailsFormContainer } from '../components/profile_form/DetailsFormContainer';

export const DetailsScreen = withErrorBoundary(() => <DetailsFormContainer />, {
  name: 'DetailsScreen',
  debugErrorTriggerText: 'Trigger DetailsScreen Error',
});
