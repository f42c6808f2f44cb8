/*
 * Lays out one row of a card, with its ready-made value bold at the right.
 */
import { Item, Typography } from '@/design_system';

export const ValueRow = ({ label, value }: { label: string; value: string }) => (
  <Item
    sharpBorder
    description={label}
    rightElement={
      <Typography type="bodySmall" bold>
        {value}
      </Typography>
    }
  />
);
