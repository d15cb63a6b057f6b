import { randomUUID } from 'node:crypto';
import path from 'node:path';
import { Worker } from 'node:worker_threads';
import { services } from '../../host/services/index.ts';

const BUNDLES = { android: 'android/index.android.bundle', ios: 'ios/main.jsbundle' };
const PATIENCE = 120_000;
/** Some things fail only when the last text is there. */
const AFTERWARDS = 1000;

/** Opens the module on a played phone and goes this way, until the text at its end is shown. Answers what went wrong. */
export const openModule = async ({ platform, flow, company, start = 'usual', way, end }) => {
  const alias = `${start}-${randomUUID()}`;
  const userInfo = { alias, company, language: 'PT', name: 'Marta', numCis: '0004711', sessionId: `session-of-${alias}` };
  const bundle = path.resolve(import.meta.dirname, '../../dist/fast', BUNDLES[platform]);
  const launch = { flow, userInfo, AuthType: 'faceId' };
  const phone = new Worker(new URL('phone.mjs', import.meta.url), { workerData: { bundle, platform, launch, way } });

  const problems = new Set();
  let page = { next: way[0], texts: [] };
  const isThere = () => page.isReady && page.next === undefined && page.texts.includes(end);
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
      if (!news.texts || isThere()) return;
      page = news;
      if (isThere()) setTimeout(resolve, AFTERWARDS);
    });
    phone.on('exit', () => clearTimeout(waiting));
  });
  await phone.terminate();
  if (!isThere()) problems.add(`In place of "${page.next ?? end}" it shows "${page.texts.join('", "')}"`);
  return [...problems];
};
