import { Typography } from '@/design_system';

import { Row } from './Row';

/** Heads an entry of a history: when, and what it was for. */
export const DateRow = ({ date, name }: { date: string; name: string }) => (
  <Row
    icon="calendar-blank"
    title={date}
    rightElement={
      <Typography type="bodySmall" textAlign="right" style={{ maxWidth: 180 }}>
        {name}
      </Typography>
    }
  />
);
