import { useState } from 'react';

import { Storage } from '@/app/storage/Storage';
import { operatingSystem } from '@/platform/device/operatingSystem';

import { Button } from '../components/button/Button';
import { Input } from '../components/input/Input';
import { Item } from '../components/item/Item';
import { SpacingComponent } from '../components/spacing_component/SpacingComponent';
import { Typography } from '../components/typography/Typography';
import { PageContainer } from './blocks/PageContainer';
import { type DesignSystemPageName, docPages } from './docPages';

/** Nothing catches this error, so it must reach the crash reporter. */
const testCrashReporter = () => {
  throw new Error(`Testing Bugsnag on ${operatingSystem === 'ios' ? 'iOS' : 'Android'}! ${new Date().toISOString()}`);
};

const NAMES = Object.keys(docPages) as DesignSystemPageName[];

interface Props {
  onOpen: (name: DesignSystemPageName) => void;
}

export const MainPage = ({ onOpen }: Props) => {
  const [filter, setFilter] = useState('');
  const title = (name: DesignSystemPageName) =>
    name === 'Introduction' && filter === '' ? 'Introduction to Design System' : name;

  return (
    <PageContainer>
      <Typography type="h2" heading={2} style={{ marginBottom: 20 }}>
        Design System
      </Typography>
      <Input placeholder="Filter by name" value={filter} onChangeText={setFilter} autoCorrect={false} />
      <SpacingComponent />
      {NAMES.filter((name) => name.startsWith(filter)).map((name) => (
        <Item
          key={name}
          title={title(name)}
          style={{ marginBottom: 10 }}
          rightElement={
            <Button type="text" accessibilityLabel={`View ${name}`} onPress={() => onOpen(name)}>
              View
            </Button>
          }
        />
      ))}
      <Typography type="h2" heading={2} style={{ marginTop: 30, marginBottom: 10 }}>
        BugSnag
      </Typography>
      <Button onPress={testCrashReporter} style={{ marginBottom: 20 }}>
        Test BugSnag
      </Button>
      <Button onPress={() => Storage.clearAllKeys()}>Clear Local Storage</Button>
    </PageContainer>
  );
};
