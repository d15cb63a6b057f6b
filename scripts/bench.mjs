// npm run bench: every benchmark in the production browser build, each file on a fresh page.
import path from 'node:path';
import { launch } from '../e2e/browser.mjs';
import { build } from '../host/build.js';

process.env.NESTRA_SERVER_BASE_URL ??= '/api/nestra'; // as in the stand-in for the bank's app
const out = await build({ entry: 'bench/index.ts', out: path.resolve('dist/bench') });
const browser = await launch();

/** They end with a frame of the browser's. Here it comes at once: waiting up to 17 ms for it would hide what a launch takes. */
const launches = new Set(['./dashboard.tsx', './first-screen.tsx', './vaults.tsx']);
const withoutWaiting = await launch({ args: ['--disable-frame-rate-limit'] });

const open = async (file) => {
  const page = await (launches.has(file) ? withoutWaiting : browser).newPage({ viewport: { width: 390, height: 844 } });
  page.on('pageerror', (error) => console.error(error));
  await page.setContent('<div id="root"></div>');
  await page.addScriptTag({ path: path.join(out, 'bundle.js') });
  return page;
};

const first = await open();
const files = await first.evaluate(() => globalThis.benchFiles);
const asked = process.argv.slice(2);
let isSlow = false;
for (const file of files.filter((name) => asked.length === 0 || asked.some((part) => name.includes(part)))) {
  const page = await open(file);
  for (const { title, time, ratio, atMost } of await page.evaluate((name) => globalThis.measureFile(name), file)) {
    const within = ratio === undefined || atMost === undefined || ratio <= atMost;
    isSlow ||= !within;
    const figure = ratio === undefined ? '' : `${ratio.toFixed(2)}x${atMost === undefined ? '' : ` of at most ${atMost}`}`;
    console.log(`${title.padEnd(72)} ${time.toFixed(1).padStart(8)} ms  ${figure}${within ? '' : '  TOO SLOW'}`);
  }
  await page.close();
}
await Promise.all([browser.close(), withoutWaiting.close()]);
if (isSlow) process.exitCode = 1;
