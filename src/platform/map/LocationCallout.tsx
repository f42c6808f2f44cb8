import { View } from 'react-native';
import { Callout as NativeCallout } from 'react-native-maps';
import { WebView } from 'react-native-webview';

import { type Callout, CALLOUT_SIZE } from './types';

const inAttribute = (text: string) => text.replace(/[&"<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Android draws a callout once, before any image of the app's has loaded; a web view still gets through. */
export const LocationCallout = ({ imageUri, ...frame }: Callout) => (
  <NativeCallout tooltip>
    <View style={{ paddingBottom: 10 }}>
      <View style={[CALLOUT_SIZE, frame, { borderWidth: 1, overflow: 'hidden' }]}>
        <WebView
          javaScriptEnabled={false}
          contentMode="mobile"
          source={{
            html: `<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
              <body style="margin: 0; background: ${inAttribute(frame.backgroundColor)}">
              <img src="${inAttribute(imageUri)}" style="display: block; width: 100vw; height: 100vh; object-fit: contain">`,
          }}
        />
      </View>
    </View>
  </NativeCallout>
);
