import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { MultiLayerModalContextProvider, useMultiLayerModalContext } from '#screen-kit/layers/index.ts';
import { WebViewModal } from './index.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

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
  const load = (address: string) =>
    act(async () => {
      const nativeEvent = { url: address, title: 'A page', canGoBack: true, canGoForward: false };
      await fireEvent(webView, 'loadStart', { nativeEvent });
      await fireEvent(webView, 'loadEnd', { nativeEvent });
    });
  return { webView, load };
};

test.each([
  ['https://bank.example@evil.example:8443/login', 'evil.example:8443'],
  ['http://bank.example/a//b', 'bank.example'],
])('of %s the header shows %s, and a way to close it', async (address, host) => {
  const { load } = await open('https://bank.example');
  await load(address);
  expect([screen.getByText('A page'), screen.getByText(host), screen.getByRole('button', { name: 'Fechar' })]).toHaveLength(3);
});

test('only pages of the web are opened', async () => {
  const { webView } = await open('javascript:alert(1)');
  expect(webView.props.source).toBeUndefined();
  const isOpened = webView.props.onShouldStartLoadWithRequest as (request: { url: string }) => boolean;
  const addresses = ['https://bank.example', 'http://bank.example', 'about:blank', 'intent://scan', 'file:///etc/hosts', 'tel:112'];
  expect(addresses.map((url) => isOpened({ url }))).toEqual([true, true, true, false, false, false]);
});
