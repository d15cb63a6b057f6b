// A worker that plays a phone: it opens the module from its bundle, among no other globals than a phone's.
import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { parentPort, workerData } from 'node:worker_threads';
import { playModules } from './modules.mjs';
import { scheduler } from './scheduler.mjs';
import { playViews } from './views.mjs';

const { performance, setTimeout, clearTimeout, setInterval, clearInterval } = globalThis;
const { bundle, platform, launch, way } = workerData;
const tell = (news) => parentPort.postMessage(news);

/** What the services still have to answer. */
const questions = new Map();
let asked = 0;
const ask = (address, body) =>
  new Promise((resolve) => {
    const question = (asked += 1);
    questions.set(question, resolve);
    tell({ question, address, body });
  });
parentPort.on('message', ({ question, answer }) => {
  questions.get(question)(answer);
  questions.delete(question);
});

const numbered =
  (start) =>
  (...details) =>
    Number(start(...details));

/** Hermes has less of the language than Node, and nothing of Node's own. */
const leaveGlobals = () => {
  const language = new Set(vm.runInNewContext('Object.getOwnPropertyNames(globalThis)'));
  for (const name of ['WebAssembly', 'SharedArrayBuffer', 'Atomics', 'FinalizationRegistry']) language.delete(name);
  for (const name of Object.getOwnPropertyNames(globalThis)) if (!language.has(name)) delete globalThis[name];
  const isInHermes = /^(Collator|DateTimeFormat|NumberFormat|getCanonicalLocales)$/;
  for (const name of Object.getOwnPropertyNames(Intl)) if (!isInHermes.test(name)) delete Intl[name];
  if (platform === 'ios') delete Intl.NumberFormat.prototype.formatToParts;
};

leaveGlobals();
Object.assign(globalThis, {
  global: globalThis,
  performance: { now: () => performance.now() },
  setTimeout: numbered(setTimeout),
  clearTimeout,
  setInterval: numbered(setInterval),
  clearInterval,
  requestAnimationFrame: (draw) => Number(setTimeout(() => draw(performance.now()), 16)),
  cancelAnimationFrame: clearTimeout,
  nativeRuntimeScheduler: scheduler,
});
const views = playViews(platform, (problem) => tell({ problem }));
const modules = playModules({
  platform,
  ask,
  measures: views.measures,
  restyle: views.restyle,
  onError: (error) => tell({ problem: String(error?.stack ?? error) }),
});
vm.runInThisContext(readFileSync(bundle, 'utf8'), { filename: bundle });
modules.open('OrvalistvqVantor', launch);
setInterval(() => {
  const isReady = questions.size === 0 && views.isReady();
  tell({ next: way[0], texts: views.texts(), isReady });
  if (isReady && way.length > 0 && views.use(way[0])) way.shift();
}, 100);
