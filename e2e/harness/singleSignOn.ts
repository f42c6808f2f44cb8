/** Settings with which the operator has its drivers sign in at this address. */
export const singleSignOn = (type: 'tuvo' | 'auth0', url: string) => ({
  login: {
    loginType: 'sso' as const,
    ssoDetails: {
      type,
      loginUrl: type === 'tuvo' ? `${url}/identity` : url,
      returnUrl: `${url}/identity/done`,
      clientId: 'charge-demo',
    },
  },
});
