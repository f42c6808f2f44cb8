/*
 * Shows one vehicle as a group of three rows. The head, with name and id, opens the edit form; the
 * middle row tells the vehicle's type and can't be pressed; the last one leads to the
 * certificates. Both screens get just the vehicle's id and look it up in the list again.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { type ContractCertificateRequest, PcIdVehicleTypeEnum } from '@/backend_client';
import { Icon, Item, ItemsGroup, useTheme } from '@/design_system';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

import { EntryHead } from '../lists/EntryHead';

export const PcidItem = ({ pcid }: { pcid: ContractCertificateRequest }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { id: pcidId, name, pcId, vehicleType } = pcid;
  // Anything but Company, a missing type included, is shown as private with the user icon. The
  // edit form likewise falls back to private when there is no type.
  const isCompanyCar = vehicleType === PcIdVehicleTypeEnum.Company;
  return (
    <ItemsGroup rowGap={1} testID={`pcid-item-${pcidId}`}>
      <EntryHead
        isNameFirst
        name={name ?? ''}
        number={pcId}
        onPress={() => navigation.navigate('EditPcid', { pcidId })}
      />
      <Item
        sharpBorder
        title={t(isCompanyCar ? 'pcid:vehicle-type-company' : 'pcid:vehicle-type-private')}
        leftElement={<Icon icon={isCompanyCar ? 'briefcase' : 'user'} />}
      />
      <Item
        sharpBorder
        title={t('pcid:list-emaids')}
        titleStyle={{ color: theme.colorPrimary, fontWeight: 'bold' }}
        rightElement={<Icon icon={rtlChevronIcon} size="XS" iconColor={theme.colorPrimary} />}
        onPress={() => navigation.navigate('PcidEmaids', { pcidId })}
      />
    </ItemsGroup>
  );
};
