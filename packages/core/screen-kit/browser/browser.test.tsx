/*
 * Tests the web view sheet from the outside: it opens the sheet through the layers' context, plays
 * the web view's events by hand and looks at the header and the props that result. The order of
 * the events is the point of most tests, since a start, an end and a request for permission each
 * change different state.
 */
import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Linking } from 'react-native';
import { MultiLayerModalContextProvider, useMultiLayerModalContext } from '#screen-kit/layers/index.ts';
import { WebViewModal } from './index.ts';

// Translations come back as their keys, so no texts need loading.
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

/**
 * Opens the sheet as the app does, from a component inside the provider, and returns helpers that
 * act on its web view.
 */
const open = async (url: string) => {
  const Opener = () => {
    const { openSecondLayer } = useMultiLayerModalContext();
    useEffect(() => openSecondLayer(<WebViewModal url={url} />), [openSecondLayer]);
    return null;
  };
  await render(
    <MultiLayerModalContextProvider>
      <Opener />
    </MultiLayerModalContextProvider>,
    { wrapper: inAurelle },
  );
  const webView = screen.getByTestId('webview');
  // Plays one load event; title and history flags are the same each time, and only address and
  // loading vary.
  const tell = (event: 'loadStart' | 'loadEnd', address: string, loading = false) =>
    fireEvent(webView, event, { nativeEvent: { url: address, title: 'A page', canGoBack: true, canGoForward: false, loading } });
  const load = async (address: string) => {
    await tell('loadStart', address);
    await tell('loadEnd', address);
  };
  // Asks the page's question before a load and returns its answer. It runs inside act because the
  // answer may also set the geolocation flag.
  const opens = (address: string) => act(async () => webView.props.onShouldStartLoadWithRequest({ url: address }) as boolean);
  return { webView, tell, load, opens };
};

test.each([
  ['https://bank.example@evil.example:8443/login', 'evil.example:8443'],
  ['http://bank.example/a//b', 'bank.example'],
])('of %s the header shows %s, and a way to close it', async (address, host) => {
  const { load } = await open('https://bank.example');
  await load(address);
  expect([screen.getByText('A page'), screen.getByText(host), screen.getByRole('button', { name: 'Fechar' })]).toHaveLength(3);
});

test('of a long address the header shows the end, which says whose it is', async () => {
  // The name begins like the bank's but belongs to evil.example, at its end. It has 13 + 120 + 12
  // = 145 characters, so it has to be cut on one line, and the cut must fall at the head.
  const host = `bank.example.${'login.'.repeat(20)}evil.example`;
  const { load } = await open('https://bank.example');
  await load(`https://${host}/`);
  expect(screen.getByText(host).props).toMatchObject({ numberOfLines: 1, ellipsizeMode: 'head' });
});

test("a page that sends itself to the bank and stays is never below the bank's address", async () => {
  const { tell, load } = await open('https://evil.example');
  await load('https://evil.example');
  await tell('loadStart', 'https://evil.example/next');
  // The end names another origin than the start did, so it is ignored and the header keeps
  // evil.example.
  await tell('loadEnd', 'https://bank.example/nothing');
  expect(screen.getByText('evil.example')).toBeTruthy();
  // A start at another origin hides the address at once. The end that follows still says loading,
  // which on iOS means the old page, so no address comes back.
  await tell('loadStart', 'https://bank.example/nothing');
  await tell('loadEnd', 'https://bank.example/nothing', true);
  expect(screen.queryByText(/example/)).toBeNull();
});

test("only the linked site gets the customer's place", async () => {
  const { webView, load, opens } = await open('https://bank.example/branches');
  const isTold = () => webView.props.geolocationEnabled as boolean;
  await load('https://bank.example/map');
  expect(isTold()).toBe(true);
  await opens('https://evil.example');
  expect(isTold()).toBe(false);
  await load('https://evil.example');
  // Being asked for the bank's address is not enough to get the place back; the flag stays off
  // until a load starts there.
  await opens('https://bank.example/nothing');
  expect(isTold()).toBe(false);
  await load('https://bank.example');
  expect(isTold()).toBe(true);
});

test('only pages of the web are opened, and the phone gets what is for it', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  // The address does not parse as one of the web, so the web view gets no source at all.
  const { webView, opens } = await open('javascript:alert(1)');
  expect(webView.props.source).toBeUndefined();
  const phone = ['tel:112', 'mailto:help@bank.example'];
  const addresses = ['https://bank.example', 'http://bank.example', 'about:blank', 'intent://scan', 'file:///etc/hosts', ...phone];
  const opened: boolean[] = [];
  for (const address of addresses) opened.push(await opens(address));
  expect(opened).toEqual([true, true, true, false, false, false, false]);
  // Each call has one argument, so the flattened list is the addresses in order: just the two for
  // the phone, and not the refused intent: and file: ones.
  expect(openURL.mock.calls.flat()).toEqual(phone);
});
