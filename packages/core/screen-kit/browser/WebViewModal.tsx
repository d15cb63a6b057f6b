/*
 * Shows a web address in a web view with a toolbar below it, and keeps the header of the
 * surrounding sheet in step with the page. The web view's load events feed useVisitedPage, whose
 * page then drives the title, the host and the toolbar. Each address is put to decide before it
 * loads, and a separate flag ties geolocation to the site that was first linked.
 */
import { WebView } from '@component-factory/base';
import { noop } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { useMultiLayerModalContext } from '#screen-kit/layers/index.ts';
import { useAddressMenu } from './useAddressMenu.ts';
import { useVisitedPage } from './useVisitedPage.ts';
import { parseWebAddress } from './webAddress.ts';
import { WebViewModalTitle } from './WebViewModalTitle.tsx';
import { WebViewModalToolbar } from './WebViewModalToolbar.tsx';

/** Pages also embed empty frames of their own. */
const isPage = (address: string) => address.startsWith('about:') || parseWebAddress(address) !== undefined;
/**
 * Only the scheme is tested, in upper or lower case.
 */
const isForPhone = (address: string) => /^(tel|mailto):/i.test(address);

/** A page of the web, as the content of the sheet over the app. */
export const WebViewModal = ({ url }: { url: string }) => {
  const { setMultiLayerModalProps } = useMultiLayerModalContext();
  const openAddressMenu = useAddressMenu();
  const webView = useRef<WebView>(null);
  const { page, start, end } = useVisitedPage();
  // While the page is not known to be the one on view, both are undefined, so the header shows
  // neither an address nor a lock.
  const { host, protocol } = (page.isShown && parseWebAddress(page.url)) || {};

  /** Android gives the customer's place to every page that asks, once the app has it. */
  const [isAtLinkedSite, setIsAtLinkedSite] = useState(true);
  const isOfLinkedSite = (address: string) => parseWebAddress(address)?.host === parseWebAddress(url)?.host;

  // The header belongs to the sheet and not to this component, so it is set through the context,
  // again whenever one of the shown values changes.
  useEffect(() => {
    const content = <WebViewModalTitle title={page.title} subTitle={host} showIcon={protocol === 'https:'} />;
    setMultiLayerModalProps({ headerTitle: { middleContent: { type: 'custom', content } } });
  }, [setMultiLayerModalProps, page.title, host, protocol]);

  // Returns whether the web view may load the address. A tel: or mailto: address is handed to the
  // phone and then refused here, as it is no page.
  const decide = (address: string): boolean => {
    if (isForPhone(address)) Linking.openURL(address).catch(noop);
    if (!isPage(address)) return false;
    // This can only switch the flag off, before the other site loads. Switching it on waits for a
    // load to start, because an allowed request may never become a page.
    if (!isOfLinkedSite(address)) setIsAtLinkedSite(false);
    return true;
  };

  return (
    <View style={styles.browser}>
      <WebView
        ref={webView}
        source={parseWebAddress(url) && { uri: url }}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={(request) => decide(request.url)}
        setSupportMultipleWindows={false}
        pullToRefreshEnabled
        geolocationEnabled={isAtLinkedSite}
        onLoadStart={({ nativeEvent }) => {
          // Here the flag goes either way: coming back to the linked host allows geolocation
          // again.
          setIsAtLinkedSite(isOfLinkedSite(nativeEvent.url));
          start(nativeEvent);
        }}
        onLoadEnd={({ nativeEvent }) => end(nativeEvent)}
      />
      <WebViewModalToolbar
        canGoBack={page.canGoBack}
        canGoForward={page.canGoForward}
        onBack={() => webView.current?.goBack()}
        onForward={() => webView.current?.goForward()}
        onMore={() => openAddressMenu(page.url)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ browser: { flex: 1 } });
