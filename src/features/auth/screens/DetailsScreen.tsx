import { withErrorBoundary } from '@/app/error_boundary/withErrorBoundary';

import { DetailsFormContainer } from '../components/profile_form/DetailsFormContainer';

export default withErrorBoundary(() => <DetailsFormContainer />, {
  name: 'DetailsScreen',
  debugErrorTriggerText: 'Trigger DetailsScreen Error',
});
