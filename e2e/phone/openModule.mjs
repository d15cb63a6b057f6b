import path from 'node:path';
import { Worker } from 'node:worker_threads';
import { services } from '../../host/services/index.ts';

const BUNDLES = { android: 'android/index.android.bundle', ios: 'ios/main.jsbundle' };
const PATIENCE = 30_000;
/** Some things fail only when the first texts are there. */
const AFTERWARDS = 1000;

/** Opens the module on a played phone until it shows all of the texts. Answers what went wrong. */
export const openModule = async ({ platform, flow, company, texts }) => {
  const alias = `usual-${platform}-${company}`;
  const userInfo = { alias, company, language: 'PT', name: 'Marta', numCis: '0004711', sessionId: `session-of-${alias}` };
  const bundle = path.resolve(import.meta.dirname, '../../dist/fast', BUNDLES[platform]);
  const phone = new Worker(new URL('phone.mjs', import.meta.url), { workerData: { bundle, platform, launch: { flow, userInfo } } });

  const problems = new Set();
  let shown = [];
  const isOpen = () => texts.every((text) => shown.includes(text));
  const answer = async ({ question, address, body }) => {
    const reply = await services(flow === 'R154' ? `/api/nestra${address}` : address, body);
    phone.postMessage({ question, answer: JSON.stringify(reply.body) });
  };
  await new Promise((resolve) => {
    const waiting = setTimeout(resolve, PATIENCE);
    phone.on('error', (error) => {
      problems.add(error.stack);
      resolve();
    });
    phone.on('message', (news) => {
      if (news.problem) problems.add(news.problem);
      if (news.address) void answer(news);
      if (!news.texts || isOpen()) return;
      shown = news.texts;
      if (isOpen()) setTimeout(resolve, AFTERWARDS);
    });
    phone.on('exit', () => clearTimeout(waiting));
  });
  await phone.terminate();
  if (!isOpen()) problems.add(`In place of "${texts.join('", "')}" it shows "${shown.join('", "')}"`);
  return [...problems];
};
