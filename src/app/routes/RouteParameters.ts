import type { ScreenName } from './ScreenName';

/**
 * What each screen is told when it opens: its component's props. `src/navigation/screens.ts` fills this in.
 * @public
 */
export interface RouteParameters {}

/** How a screen comes: pushed, as a sheet over everything, or as a sheet within its stack's own area. */
export type Presentation = 'card' | 'modal' | 'containedModal';

/** Routes that hold other routes. */
export type Holder = Extract<ScreenName, `${string}Stack` | `${string}Drawer` | 'HomeTabs'>;
/** Names that no stack holds. */
type Reserved = 'LoginLink' | 'PrivacyPolicy' | 'IssueEmaid' | 'EmbeddedWebAppError';
/** Routes that show a screen. */
export type Leaf = Exclude<ScreenName, Holder | Reserved>;

type OptionalIfEmpty<Parameters> = object extends Parameters ? Parameters | undefined : Parameters;
type LeafRoutes = {
  [Name in Leaf]: OptionalIfEmpty<RouteParameters[Name] & { presentationMode?: Presentation }>;
};

interface Opening {
  /** False keeps the holder's own first screen below. */
  initial?: boolean;
  /** Goes back to the screen where it is open already. */
  pop?: boolean;
}
type LeafInside = { [Name in Leaf]: Opening & { screen: Name; params?: LeafRoutes[Name] } }[Leaf];
interface HolderInside extends Opening {
  screen: Holder;
  params?: LeafInside | HolderInside;
}

/** Every route with its parameters, as the navigation wants to know them. */
export type AppRoutes = LeafRoutes & { [Name in Holder]: LeafInside | HolderInside | undefined };
