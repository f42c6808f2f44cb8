import { Button } from '../../components/button/Button';
import { Item } from '../../components/item/Item';
import { Table } from '../../components/table/Table';
import { Typography } from '../../components/typography/Typography';
import type { Theme } from '../../types/Theme';
import { exampleSource } from './exampleSource';
import { withImport } from './withImport';

const Helper = ({ titles }: { titles: string[] }) => titles.map((title) => <Item key={title} title={title} />);

test('the source of an example is what a developer would write for its elements', () => {
  const example = ({ colorInfo }: Theme) => (
    <>
      <Helper titles={['One', 'Two']} />
      <Item title="Three" reverseTitle sharpBorder={false} hint={undefined} titleStyle={{ color: colorInfo }} />
      <Item
        title="Four"
        leftElement={<Typography bold>Left</Typography>}
        rightElement={<Button size="M">Right</Button>}
      />
      <Table headers={['Day']} rows={[['Monday'], ['Tuesday']]} />
    </>
  );
  expect(withImport(exampleSource(example)))
    .toBe(`import { Button, Item, Table, Typography, useTheme } from '@/design_system';

const { theme } = useTheme();

<Item title="One" />
<Item title="Two" />
<Item title="Three" reverseTitle sharpBorder={false} titleStyle={{ color: theme.colorInfo }} />
<Item
  title="Four"
  leftElement={<Typography bold>Left</Typography>}
  rightElement={<Button size="M">Right</Button>}
/>
<Table headers={['Day']} rows={[['Monday'], ['Tuesday']]} />`);
});
