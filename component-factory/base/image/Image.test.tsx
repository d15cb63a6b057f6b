/*
 * Checks which way of drawing `Image` picks for each kind of source, by looking at the native
 * elements that come out. `fetch` is replaced by a mock, so each test decides what an address
 * answers, or proves that it wasn't asked. Documents are loaded after the first render, hence the
 * waiting in the SVG tests.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Svg, type SvgProps } from 'react-native-svg';
import { TestProvider } from '#theme/TestProvider.tsx';
import { createIcon } from '#icon/createIcon.tsx';
import { Image } from './Image.tsx';

/**
 * The colour stands only in the style sheet, so a red path shows that the styles were applied.
 */
const SVG = '<svg viewBox="0 0 10 10"><style>.a{fill:#f00}</style><path class="a" d="M1 1h8v8z"/></svg>';
const draw = (image: ReactElement) => render(image, { wrapper: TestProvider });
/**
 * Finds host elements by their native type in the whole rendered tree.
 */
const all = (type: string) => screen.container.queryAll((element) => element.type === type);

const reply = jest.fn();
beforeEach(() => {
  // Also drops the answers set by the test before.
  reply.mockReset();
  globalThis.fetch = reply;
});

test.each([
  [7, 7],
  [{ uri: 'https://bank/card.png' }, { uri: 'https://bank/card.png' }],
  ['https://bank/card.png', { uri: 'https://bank/card.png' }],
  ['card.svg', { uri: 'card.svg' }],
  ['data:image/svg+xml;utf8,<svg/>', { uri: 'data:image/svg+xml;utf8,<svg/>' }],
])('%j is drawn as a bitmap', async (source, drawn) => {
  await draw(<Image source={source} alt="Card" styles={{ width: 10 }} native={{ styles: { width: 20 } }} resizeMode="cover" />);
  // The width is 20 and not 10, since native styles win. "card.svg" has no http and the last
  // source isn't base64, so both end as bitmaps despite being named or typed as SVG.
  expect(screen.getByLabelText('Card').props).toMatchObject({ source: drawn, resizeMode: 'cover', style: { width: 20 } });
  expect(reply).not.toHaveBeenCalled();
});

test('the address of an SVG file is fetched and drawn, with its styles', async () => {
  reply.mockResolvedValue({ ok: true, text: async () => SVG });
  await draw(<Image source="https://bank/card.svg" />);
  // The colour is opaque red in the order alpha, red, green, blue: the `#f00` of the document's
  // class.
  await waitFor(() => expect(all('RNSVGPath')[0]?.props).toMatchObject({ d: 'M1 1h8v8z', fill: { payload: 0xffff0000 } }));
});

test('an SVG document in the source is drawn', async () => {
  // No answer is set for `fetch` here, so the drawn path can only come from the document inside
  // the source.
  await draw(<Image source={`data:image/svg+xml;base64,${btoa(SVG)}`} />);
  await waitFor(() => expect(all('RNSVGPath')).toHaveLength(1));
});

test.each([
  ['cover', 1],
  ['contain', 0],
] as const)('an SVG file can %s its place', async (resizeMode, meetOrSlice) => {
  await draw(<Image source={`data:image/svg+xml;base64,${btoa(SVG)}`} resizeMode={resizeMode} />);
  // The native view takes the fitting as a number: 1 slices the drawing to cover its place, 0 fits
  // all of it in.
  await waitFor(() => expect(all('RNSVGSvgView')[0]?.props).toMatchObject({ meetOrSlice }));
});

test('a drawing can cover its place, whatever its own size', async () => {
  // The given properties come after the drawing's own size, so the 100% can replace 96 and 60.
  const Card = (props: SvgProps) => <Svg width={96} height={60} viewBox="0 0 96 60" {...props} />;
  await draw(<Image source={Card} resizeMode="cover" />);
  expect(all('RNSVGSvgView')[0]?.props).toMatchObject({ bbWidth: '100%', bbHeight: '100%', meetOrSlice: 1 });
});

test.each([
  ['can’t be fetched', () => Promise.reject(new Error('offline'))],
  ['isn’t there', async () => ({ ok: false, status: 404, text: async () => '<html>' })],
])('an SVG file that %s is reported', async (_what, answer) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  // An answer that arrives but isn't ok has to count as a failure just like a rejected request;
  // otherwise an error page would be taken for a drawing.
  reply.mockImplementation(answer);
  const onError = jest.fn();
  await draw(<Image source="https://bank/none.svg" onError={onError} />);
  await waitFor(() => expect(onError).toHaveBeenCalled());
  expect(warn).toHaveBeenCalledWith('error fetching url', 'https://bank/none.svg');
  warn.mockRestore();
});

test('a glyph takes its colour and size from the picture', async () => {
  const Bell = createIcon('Bell', 24, { fill: 'M1' });
  // Both values are given twice: `fill` has to win over the one in `svgProps`, and the custom size
  // of 24 over the width of 10.
  await draw(<Image source={Bell} fill="#ff0000" customSvgSize={24} svgProps={{ fill: '#00ff00', width: 10 }} />);
  expect(all('RNSVGPath')[0]?.props).toMatchObject({ fill: { payload: 0xffff0000 } });
  expect(screen.getByTestId('cf-icon-bell', { includeHiddenElements: true })).toHaveStyle({ width: 24 });
});

test('without a source nothing is drawn', async () => {
  await draw(<Image source="" />);
  expect(screen.toJSON()).toBeNull();
});
