import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';

import { renderInApp } from '../../../../../test/renderInApp';
import { SessionNotices } from './SessionNotices';

type Props = ComponentProps<typeof SessionNotices>;

test('a phone’s screen reader says once why a stop was refused', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const notices = (sessionEndError?: object) => (
    <SessionNotices session={{ id: '1' } as Props['session']} control={{ sessionEndError } as Props['control']} />
  );
  const { rerender } = renderInApp(notices());
  const refused = notices({ errorMessage: 'The charger didn’t answer.' });
  rerender(refused);
  rerender(refused);
  rerender(notices({ errorMessage: 'The charger didn’t answer.' }));
  expect(say.mock.calls).toEqual([['The charger didn’t answer.']]);
});
