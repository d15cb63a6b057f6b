// A worker that plays a phone: it opens the module from its bundle, among no other globals than a phone's.
import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { parentPort, workerData } from 'node:worker_threads';
import { playModules } from './modules.mjs';
import { playViews } from './views.mjs';

const { performance, setTimeout, clearTimeout, setInterval, clearInterval } = globalThis;
const { bundle, platform, launch } = workerData;
const tell = (news) => parentPort.postMessage(news);

const questions = [];
const ask = (address, body) =>
  new Promise((resolve) => {
    const question = questions.push(resolve) - 1;
    tell({ question, address, body });
  });
parentPort.on('message', ({ question, answer }) => questions[question](answer));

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
});
const views = playViews((style) => tell({ problem: `Phones drop ${style}` }));
const modules = playModules({ platform, ask, onError: (error) => tell({ problem: String(error?.stack ?? error) }) });
vm.runInThisContext(readFileSync(bundle, 'utf8'), { filename: bundle });
modules.open('OrvalistvqVantor', launch);
setInterval(() => tell({ texts: views.all().flatMap(({ props }) => props.text ?? []) }), 100);
