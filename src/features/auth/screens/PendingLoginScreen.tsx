import { PendingLoginLinkContainer } from '../components/login_link/PendingLoginLinkContainer';

const PendingLoginScreen = ({ loginCode }: { loginCode?: string }) => (
  <PendingLoginLinkContainer loginLinkCode={loginCode} />
);
export default PendingLoginScreen;
