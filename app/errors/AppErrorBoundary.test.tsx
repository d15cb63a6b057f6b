import { act, fireEvent, render } from '@testing-library/react-native';
import { ErrorHub, ErrorTopic } from '@vantor/core/errors';
import { Logger } from '@vantor/core/logging';
import { Text } from 'react-native';
import { AppErrorBoundary } from './AppErrorBoundary.tsx';

const log = jest.spyOn(Logger, 'logError').mockImplementation(() => undefined);

const draw = async (Flow = () => <Text>Flow</Text>) => {
  const view = await render(
    <AppErrorBoundary renderErrorModal={({ type, errorMessage }, close) => <Text onPress={close}>{`${type}: ${errorMessage}`}</Text>}>
      <Flow />
    </AppErrorBoundary>,
  );
  const texts = () => view.queryAllByText(/./).map(({ props }) => String(props.children));
  const post = (topic: ErrorTopic, message: string) => act(async () => ErrorHub.postError(topic, { message }));
  return { ...view, texts, post };
};

test('a recoverable error stands over the flow, and the next one takes its place', async () => {
  const { texts, post, getByText } = await draw();
  await post(ErrorTopic.ERROR, 'Wrong code');
  await post(ErrorTopic.ERROR, 'Wrong again');
  expect(texts()).toEqual(['Flow', 'error: Wrong again']);
  await fireEvent.press(getByText('error: Wrong again'));
  expect(texts()).toEqual(['Flow']);
});

test('a fatal error takes the flow down until it is closed, and the next one is told as well', async () => {
  ErrorHub.postError(ErrorTopic.FATAL, { message: 'before the start' });
  const { texts, post, getByText } = await draw();
  await post(ErrorTopic.FATAL, 'second');
  await post(ErrorTopic.ERROR, 'third');
  expect(texts()).toEqual(['fatal: \nbefore the start\n ']);
  await fireEvent.press(getByText(/^fatal/));
  expect(texts()).toEqual(['Flow']);
  await post(ErrorTopic.FATAL, 'fourth');
  expect(texts()).toEqual(['fatal: \nfourth\n ']);
});

test('a flow that fails to draw is a fatal error, which is logged', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { texts } = await draw(() => {
    throw Object.assign(new Error('no theme'), { stack: 'at Flow' });
  });
  expect(texts()).toEqual(['fatal: Error\nno theme\n at Flow']);
  expect(log).toHaveBeenLastCalledWith('Error Boundary', 'Fatal Error on RN', { name: 'Error', message: 'no theme', stack: 'at Flow' });
});
