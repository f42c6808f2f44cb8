import type { ChargerId, InstallerChargePoint, PersonalChargePoint, PersonalChargePointShare } from '@/backend_client';
import type { Session } from './Session';

export interface Share {
  record: PersonalChargePointShare;
  userId: number;
}

export interface HomeCharger {
  id: ChargerId;
  /** As its owner sees it while nobody charges. */
  record: PersonalChargePoint;
  /** Null: waits for someone who knows its PIN. */
  ownerId: number | null;
  shares: Share[];
  pin: string;
  /** In the link that the owner hands out. */
  sharingCode: string;
  /** Under which it is seen over Bluetooth: 22 hexadecimal digits. */
  bleName: string;
  installation: NonNullable<InstallerChargePoint['ble_installer']>;
  /** The one that runs, or the last one. */
  session: Session | null;
  tamperings: string[];
}
