import { View } from 'react-native';

import type { ReimbursementReport } from '@/backend_client';
import { Button, Typography, useTheme } from '@/design_system';
import { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';
import { useDownload } from '@/shared/web_pages/useDownload';

export const ReportItem = ({ item }: { item: ReimbursementReport }) => {
  const { theme } = useTheme();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const { formatEnergy } = useNumberFormatters();
  const { openPdf, isDownloading } = useDownload();
  const { download_url: address, period_display_name: period } = item;
  const amount = formatDualCurrencyPrice({
    amount: Number(item.total_amount ?? 0),
    currencyId: Number(item.currency_id),
    operatorCountry: item.operatorCountry,
    options: { formatType: DualPriceFormatTypeEnum.Stacked },
  });

  return (
    <View style={{ gap: theme.spacingXS }}>
      <Typography bold>{item.document_date}</Typography>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: theme.spacingS,
          padding: theme.spacingS,
          backgroundColor: theme.color1,
          borderRadius: theme.roundnessBorderRadius,
        }}
      >
        <Typography type="h2" style={{ flex: 1 }}>
          {period}
        </Typography>
        <View>
          <Typography bold textAlign="right">
            {amount}
          </Typography>
          <Typography type="bodySmall" textAlign="right">
            {formatEnergy(item.total_energy ?? 0)}
          </Typography>
        </View>
        {address ? (
          <View>
            <Button
              type="text"
              leftIcon="file-pdf"
              aria-label={`PDF ${period}`}
              isLoading={isDownloading}
              onPress={() => openPdf(address)}
            />
          </View>
        ) : null}
      </View>
    </View>
  );
};
