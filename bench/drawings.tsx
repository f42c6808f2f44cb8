import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { memo, type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { FlatList, View } from 'react-native';

import { ChargeSessionChart, Icon, Item, Typography } from '@/design_system';

const POWER = Array.from({ length: 2000 }, (_, index) => ({
  time: new Date(index * 10_000),
  value: 8 + 3 * Math.sin(index / 20) + (index % 7) / 5,
}));
const TIMES = { startTime: '08:20', midTime: '10:50', endTime: '13:20' };

const ItemRow = memo(({ row }: { row: number }) => (
  <Item
    title={`Session ${row}`}
    description="12.3 kWh"
    leftElement={<Icon icon="lightning" size="M" />}
    onPress={() => {}}
  />
));
const TextRow = memo(({ row }: { row: number }) => <Typography style={{ height: 49 }}>{`Session ${row}`}</Typography>);

const useCount = (milliseconds: number) => {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setCount((last) => last + 1), milliseconds);
    return () => clearInterval(timer);
  }, [milliseconds]);
  return count;
};

const Seconds = () => <Typography>{`${useCount(1000)} s`}</Typography>;
/** Brings new energy and a new price with each event. */
const Events = () => {
  const count = useCount(1003);
  return (
    <>
      <Typography>{`${count} kWh`}</Typography>
      <Typography>{`${count} €`}</Typography>
    </>
  );
};
const Blinking = () => <View style={{ width: 20, height: 20, opacity: useCount(600) % 2, backgroundColor: 'green' }} />;

/** Only what must be drawn anew while a car charges. */
const Charging = () => (
  <>
    <Seconds />
    <Events />
    <Blinking />
  </>
);

const List = ({ row: Row, length }: { row: typeof ItemRow; length: number }) => (
  <FlatList
    data={Array.from({ length }, (_, index) => index)}
    keyExtractor={String}
    renderItem={({ item }) => <Row row={item} />}
    windowSize={5}
  />
);

const drawings: Record<'nothing' | 'chart' | 'items' | 'texts' | 'charging', (amount: number) => ReactNode> = {
  nothing: () => null,
  chart: (readings) => (
    <ChargeSessionChart powerHistory={POWER.slice(0, readings)} formattedTime={TIMES} metrics="kW" />
  ),
  items: (length) => <List row={ItemRow} length={length} />,
  texts: (length) => <List row={TextRow} length={length} />,
  charging: () => <Charging />,
};

declare global {
  /** For the measurement outside the page: resolves once it is drawn. */
  var show: (drawing: keyof typeof drawings, amount?: number) => Promise<void>;
}

const Page = () => {
  const [shown, setShown] = useState({ drawing: drawings.nothing, amount: 0, done: () => {} });
  useLayoutEffect(() => shown.done(), [shown]);
  useLayoutEffect(() => {
    globalThis.show = (drawing, amount = 0) =>
      new Promise((done) => setShown({ drawing: drawings[drawing], amount, done }));
  }, []);
  return <View style={{ width: '100%', height: '100%' }}>{shown.drawing(shown.amount)}</View>;
};

registerRootComponent(Page);
