import { WebView } from 'react-native-webview';

import type { WebSiteProps } from './types';

/** Fills its parent. */
export const WebSite = ({ uri, title }: WebSiteProps) => (
  <WebView accessibilityLabel={title} originWhitelist={['*']} source={{ uri }} testID="web-site" />
);
