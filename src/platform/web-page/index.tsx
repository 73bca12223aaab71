import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';

import { links } from '../links';
import type { WebPageProps } from './types';

/** The function, as a page's script writes it, that sends the app a text. */
export const SEND_TO_APP = 'window.ReactNativeWebView.postMessage';

/** The page stays what it is: its links open outside. */
export function WebPage({ html, origin, title, onMessage, onReload }: WebPageProps) {
  // Android names neither the kind of a request nor its document.
  function mayLoad({ url, mainDocumentURL, navigationType = 'other' }: ShouldStartLoadRequest) {
    if (navigationType === 'click' && /^https?:\/\//.test(url)) void links.open(url);
    if (navigationType === 'reload') onReload();
    return navigationType === 'other' && (!mainDocumentURL || mainDocumentURL.includes(origin));
  }

  return (
    <WebView
      accessibilityLabel={title}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onShouldStartLoadWithRequest={mayLoad}
      originWhitelist={['*']}
      scrollEnabled={false}
      source={{ html, baseUrl: origin }}
      style={styles.page}
      testID="web-page"
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
