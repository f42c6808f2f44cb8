/*
 * Checks what the JavaScript side hands to the native crash reporter. The recorded calls are
 * searched as JSON, so the tests don't depend on where in a report the text stands.
 */
import { crashReporter } from '@/platform/crash_reports/crashReporter';

import { phone } from '../harness/phone';
import { until } from '../harness/user';

test('a crash report reaches the native reporter', async () => {
  crashReporter.report(new Error('Out of order'));
  await until(() =>
    expect(JSON.stringify(phone.callsOf('BugsnagReactNative.dispatchAsync'))).toContain('Out of order'),
  );
});

test('the reporter learns of a request, but not of its query', async () => {
  const request = new XMLHttpRequest();
  request.open('GET', `${process.env.EXPO_PUBLIC_BACKEND_URL}/look-up?latlng=52.5,13.4`);
  request.send();
  const breadcrumbs = () => JSON.stringify(phone.callsOf('BugsnagReactNative.leaveBreadcrumb'));
  // Waiting for the path comes first: before the breadcrumb exists, the check for the query would
  // pass without proving anything.
  await until(() => expect(breadcrumbs()).toContain('/look-up'));
  expect(breadcrumbs()).not.toContain('latlng');
});
