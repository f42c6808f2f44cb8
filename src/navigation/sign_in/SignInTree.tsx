import { useState } from 'react';

import { LinkedNavigationContainer } from '../LinkedNavigationContainer';
import { signInLinks } from '../links/signInLinks';
import { AuthenticationNavigationComponent } from './AuthenticationNavigationComponent';
import { useFirstSignInScreen } from './useFirstSignInScreen';

export const SignInTree = () => {
  const firstScreen = useFirstSignInScreen();
  const [links] = useState(() => signInLinks(firstScreen));
  return (
    <LinkedNavigationContainer links={links}>
      <AuthenticationNavigationComponent />
    </LinkedNavigationContainer>
  );
};
