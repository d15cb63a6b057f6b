import { WebView } from '@component-factory/base';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMultiLayerModalContext } from '#screen-kit/layers/index.ts';
import { useAddressMenu } from './useAddressMenu.ts';
import { parseWebAddress } from './webAddress.ts';
import { WebViewModalTitle } from './WebViewModalTitle.tsx';
import { WebViewModalToolbar } from './WebViewModalToolbar.tsx';

const NO_PAGE = { title: '', url: '', canGoBack: false, canGoForward: false };

/** Pages also embed empty frames of their own. */
const isOpened = (address: string) => address.startsWith('about:') || parseWebAddress(address) !== undefined;

/** A page of the web, as the content of the sheet over the app. */
export const WebViewModal = ({ url }: { url: string }) => {
  const { setMultiLayerModalProps } = useMultiLayerModalContext();
  const openAddressMenu = useAddressMenu();
  const webView = useRef<WebView>(null);
  const [{ title, url: address, canGoBack, canGoForward }, setPage] = useState(NO_PAGE);

  useEffect(() => {
    const { host, protocol } = parseWebAddress(address) ?? {};
    const content = <WebViewModalTitle title={title} subTitle={host} showIcon={protocol === 'https:'} />;
    setMultiLayerModalProps({ showCloseIcon: true, headerTitle: { middleContent: { type: 'custom', content } } });
  }, [setMultiLayerModalProps, title, address]);

  return (
    <View style={styles.browser}>
      <WebView
        ref={webView}
        source={parseWebAddress(url) && { uri: url }}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={(request) => isOpened(request.url)}
        setSupportMultipleWindows={false}
        pullToRefreshEnabled
        geolocationEnabled
        onLoadStart={({ nativeEvent }) => setPage((page) => ({ ...page, url: nativeEvent.url }))}
        onLoadEnd={({ nativeEvent }) => setPage(nativeEvent)}
      />
      <WebViewModalToolbar
        canGoBack={canGoBack}
        canGoForward={canGoForward}
        onBack={() => webView.current?.goBack()}
        onForward={() => webView.current?.goForward()}
        onMore={() => openAddressMenu(address)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ browser: { flex: 1 } });
