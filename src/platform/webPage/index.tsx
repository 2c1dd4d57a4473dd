import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { openUrl } from '../links';
import type { WebPage as Type } from './types';

export const WebPage: Type = ({ uri, onLoaded, opensOutside, failure }) => (
  <WebView
    source={{ uri }}
    style={StyleSheet.absoluteFill}
    // Whatever this list leaves out is opened by the phone, in any app that wants it.
    originWhitelist={['*']}
    // A link that wants a window of its own is followed in this one.
    setSupportMultipleWindows={false}
    allowFileAccess={false}
    onLoadEnd={onLoaded}
    renderError={() => <View style={StyleSheet.absoluteFill}>{failure}</View>}
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
      // An iPhone asks for the frames of a page, too: nobody has followed a link to them. Android asks
      // for whole pages only, and does not say so.
      const isFrame = isTopFrame === false;
      if (isFrame || !opensOutside(url)) return /^(https?:|about:(blank|srcdoc)$)/i.test(url);
      void openUrl({ page: url });
      return false;
    }}
  />
);
