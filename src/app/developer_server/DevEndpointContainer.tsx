import { DeveloperServerForm } from './DeveloperServerForm';
import { useDiscovery } from './useDiscoveredServers';

/** In developers' builds: which server the app talks to, and whose tenant there. */
export const DevEndpointContainer = () => (useDiscovery() ? null : <DeveloperServerForm />);
