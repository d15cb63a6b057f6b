import { delay as sleep } from 'es-toolkit';
import { endLaunch, whileOpen } from './launch.ts';

test('an answer or a failure that comes after the end of its launch reaches nobody', async () => {
  const told: string[] = [];
  const listen = (name: string, answer: Promise<void>) =>
    whileOpen(() => answer).then(
      () => told.push(`${name} answered`),
      () => told.push(`${name} failed`),
    );
  void listen('closed launch', sleep(1));
  void listen(
    'closed launch',
    sleep(1).then(() => Promise.reject(new Error('late'))),
  );
  endLaunch();
  await sleep(5);
  await Promise.all([listen('next launch', Promise.resolve()), listen('next launch', Promise.reject(new Error('down')))]);
  expect(told).toEqual(['next launch answered', 'next launch failed']);
});
