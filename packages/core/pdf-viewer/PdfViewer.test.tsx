import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render } from '@testing-library/react-native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { createPage } from './content/createPage.ts';
import { PdfViewer, type PdfViewerProps } from './index.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'pt' } }) }));

const RETRY = 'shared.document.retry';
const onComplete = jest.fn();
const onDownload = jest.fn();
beforeEach(() => jest.clearAllMocks());

const open = async (props: PdfViewerProps) => {
  const viewer = (more?: PdfViewerProps) => (
    <BusinessUIProviderSwitch>
      <PdfViewer
        mode="full"
        resource="JVBERi0="
        onComplete={onComplete}
        rightAction={<PdfViewer.DownloadAction label="Download" onPress={onDownload} />}
        {...props}
        {...more}
      />
    </BusinessUIProviderSwitch>
  );
  const view = await render(viewer(), { wrapper: inAurelle });
  await act(async () => undefined); // the page is put together
  const tell = (type: string, payload?: unknown) =>
    fireEvent(view.getByTestId('webview'), 'message', { nativeEvent: { data: JSON.stringify({ type, payload }) } });
  const at = (percentage: number) => ({
    pages: { current: 1, total: 3 },
    scroll: { percentage, position: '0', total: 900 },
  });
  return { ...view, tell, at, change: (more: PdfViewerProps) => view.rerender(viewer(more)) };
};

test.each([
  ['stays once earned', true, 1],
  ['goes when the reader goes back', false, 0],
])('the button of who has read to the end %s', async (_, lockButtonActionOnComplete, expected) => {
  const { tell, at, queryAllByText } = await open({ type: 'progress', action: { label: 'Go on' }, lockButtonActionOnComplete });
  await tell('ON_LOAD', at(0));
  await tell('SCROLLING', at(60));
  await tell('IDLE', at(60));
  expect([queryAllByText('Go on').length, onComplete.mock.calls.length]).toEqual([0, 0]);
  await tell('SCROLLING', at(99));
  await tell('IDLE', at(99));
  expect([queryAllByText('Go on').length, onComplete.mock.calls.length]).toEqual([1, 1]);
  await tell('SCROLLING', at(20));
  expect(queryAllByText('Go on')).toHaveLength(expected);
});

test.each([
  ['comes to rest as the last line comes into view', 60, 100],
  ['passes the end and rests elsewhere', 99, 50],
])('what is to be read once is read when the reader %s', async (_, passed, rested) => {
  const { tell, at, getByText } = await open({ type: 'progress', action: { label: 'Go on' }, lockButtonActionOnComplete: true });
  await tell('SCROLLING', at(passed));
  await tell('IDLE', at(rested));
  await tell('SCROLLING', at(20));
  expect(getByText('Go on')).toBeTruthy();
  expect(onComplete).toHaveBeenCalledTimes(1);
});

test('nothing is read behind a message', async () => {
  const { tell, at, change, queryByText } = await open({ type: 'progress', action: { label: 'Go on' }, overlay: { visible: true } });
  await tell('IDLE', at(100));
  expect(queryByText('Go on')).toBeNull();
  await change({ overlay: { visible: false } });
  expect(queryByText('Go on')).toBeTruthy();
});

test('what isn’t seen can neither be accepted nor downloaded; a broken document is drawn again', async () => {
  const onAccept = jest.fn();
  const onRetry = jest.fn();
  const { tell, at, getByRole, queryByText } = await open({
    type: 'action',
    primaryAction: { label: 'Accept', onPress: onAccept },
    onRetry,
  });
  const pressAll = async () => {
    await fireEvent.press(getByRole('button', { name: 'Accept' }));
    await fireEvent.press(getByRole('button', { name: 'Download' }));
    return [onAccept.mock.calls.length, onDownload.mock.calls.length];
  };
  expect(await pressAll()).toEqual([0, 0]);
  await tell('ON_ERROR', 'Invalid PDF structure');
  expect(await pressAll()).toEqual([0, 0]);
  await fireEvent.press(getByRole('button', { name: RETRY }));
  await act(async () => undefined);
  expect([queryByText(RETRY), onRetry.mock.calls.length]).toEqual([null, 1]);
  await tell('ON_LOAD', at(0));
  expect(await pressAll()).toEqual([1, 1]);
});

test('another document begins unseen', async () => {
  const { tell, at, change, getByRole } = await open({});
  await tell('ON_LOAD', at(0));
  await change({ resource: 'JVBERi0x' });
  await fireEvent.press(getByRole('button', { name: 'Download' }));
  expect(onDownload).not.toHaveBeenCalled();
});

test('nothing in a document can break out of its place in the page', () => {
  const scripts = { library: '', worker: '', reader: '' };
  const look = { padding: '0px', spacing: '0px', backgroundColor: '#fff' };
  const page = createPage({ document: 'AAAA</script><img src=x>', scripts, look, renderScale: 2, viewport: '' });
  expect(page).toContain('>AAAA/script>img src=x></script>');
});
