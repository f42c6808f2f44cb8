import type { Presentation } from '@/app/routes/RouteParameters';

import type { StackRoute } from './StackRoutes';

const PRESENTATIONS: readonly Presentation[] = ['card', 'modal', 'containedModal'];

/** How a screen comes and which way out it shows, by its row and its caller's `presentationMode`. */
export const lookOf = ({ presentation, closes = false }: StackRoute, params: object | undefined) => {
  const { presentationMode }: { presentationMode?: unknown } = params ?? {};
  // Android throws on a presentation that it doesn't know.
  const asked = PRESENTATIONS.find((known) => known === presentationMode);
  return {
    presentation: presentation === 'asAsked' ? asked : presentation,
    closes: closes === 'unlessCard' ? asked !== 'card' : closes || asked === 'modal',
  };
};
