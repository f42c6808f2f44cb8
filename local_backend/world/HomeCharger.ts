import type { ChargerId, InstallerChargePoint, PersonalChargePoint, PersonalChargePointShare } from '@/backend_client';
import type { Session } from './Session';

export interface Share {
  record: PersonalChargePointShare;
  userId: number;
}

export interface HomeCharger {
  id: ChargerId;
  /** The charger as its owner sees it while nobody charges. */
  record: PersonalChargePoint;
  /** Null while it waits for someone who knows its PIN. */
  ownerId: number | null;
  shares: Share[];
  pin: string;
  /** Part of the link by which the owner shares the charger. */
  sharingCode: string;
  /** Its name over Bluetooth: 22 hexadecimal digits. */
  bleName: string;
  installation: NonNullable<InstallerChargePoint['ble_installer']>;
  /** The running session, or the last one. */
  session: Session | null;
  tamperings: string[];
}
