import { type Edge, SafeAreaView } from 'react-native-safe-area-context';

import { ScreenContainerView } from '../screen_container/ScreenContainerView';
import type { ContainerProps } from '../screen_container/useContainerContent';

const BELOW_HEADER: Edge[] = ['left', 'right', 'bottom'];
const FROM_EDGE_TO_EDGE = { maxWidth: '100%', paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 } as const;

/** The body of a screen that shows nothing but a web page, or why there is none. */
export const WebPageContainer = ({ hasHeader = true, ...props }: ContainerProps & { hasHeader?: boolean }) => (
  <SafeAreaView edges={hasHeader ? BELOW_HEADER : undefined} style={{ flex: 1 }}>
    <ScreenContainerView {...props} style={props.errorComponent?.show ? undefined : FROM_EDGE_TO_EDGE} />
  </SafeAreaView>
);
