import type { Clock } from './Clock';
import type { Broadcast } from './realtime/Broadcast';
import type { World } from './world/World';

/** What the requests in `areas/` and the lives in `lives/` work with. */
export interface Backend {
  world: World;
  readonly clock: Clock;
  readonly broadcast: Broadcast;
}
