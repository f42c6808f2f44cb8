import type { ElectricityTypeEnum, PersonalChargePointStatusEnum } from '../enumerations';
import type { Address, ChargerId, LooseNumber } from './forms';
import type { BleProvisioningSettings } from './home_charging';
import type { EvseConnector } from './locations';

export interface InstallerChargePoint {
  id: ChargerId;
  name: string;
  photo?: Address | null;
  status: PersonalChargePointStatusEnum;
  bleName: string; // Bluetooth name, 22 hexadecimal digits
  evses: {
    identifier: string;
    maxPower?: number; // W
    currentType: ElectricityTypeEnum;
    connectors: Pick<EvseConnector, 'icon' | 'name'>[];
  }[];

  // only after the PIN was accepted
  ble_provisioning_settings?: BleProvisioningSettings | null;
  requires_authorization?: boolean;
  light_intensity?: number;
  max_current_a?: number;
  allowed_min_current_a?: number;
  allowed_max_current_a?: LooseNumber;
  min_charging_current?: number;
  enable_keep_awake?: boolean;
  ble_installer?: {
    not_configured: boolean;
    main_fuse_limit?: number | null; // A
    use_ctclamp?: boolean;
    ctclamp_value?: { value?: number; timestamp?: string } | null; // `timestamp` shown as it comes
  };
}

/** PATCH body: only what changes, and the PIN, without which the backend refuses it. */
export interface InstallerChargePointUpdate {
  pin?: string;
  requires_authorization?: boolean;
  light_intensity?: number;
  max_current_a?: number | null;
  min_charging_current?: number | null;
  enable_keep_awake?: boolean;
  ble_installer?: { main_fuse_limit: number; use_ctclamp: boolean };
}
