import { useState } from 'react';
import { View } from 'react-native';

import { DocPage } from './DocPage';
import { docPages } from './docPages';
import type { DocPageName } from './DesignSystemPageName';
import { MainPage } from './MainPage';

/** A catalogue of the design system: every component live, with its source and its props. */
export const PlayGround = () => {
  const [open, setOpen] = useState<DocPageName>();
  const page = open && docPages[open];

  return (
    <View style={{ flex: 1 }}>
      {/* It stays, with its filter and where it was scrolled to, while a page lies over it. */}
      <View style={{ flex: 1, display: page ? 'none' : 'flex' }}>
        <MainPage onOpen={setOpen} />
      </View>
      {page && <DocPage key={open} page={page} onBack={() => setOpen(undefined)} />}
    </View>
  );
};
