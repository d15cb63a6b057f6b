// npm run e2e [-- NAME ...]: the browser tests, or those whose files have such a name.
// Those that fail are run once more: a busy machine can miss a frame.
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';

const outcomes = '.cache/browser-tests.json';
const options = ['--test', '--test-concurrency=4', '--test-global-setup=e2e/setup.mjs', `--test-rerun-failures=${outcomes}`];
const names = process.argv.slice(2);
const files = names.length > 0 ? names.map((name) => `e2e/*${name}*.test.mjs`) : ['e2e/*.test.mjs'];
const missing = files.find((pattern) => fs.globSync(pattern).length === 0);
if (missing) throw new Error(`There is no ${missing}`); // otherwise nothing would run, and pass
const run = () => spawnSync(process.execPath, [...options, ...files], { stdio: 'inherit' }).status;

fs.mkdirSync('.cache', { recursive: true });
fs.rmSync(outcomes, { force: true });
process.exitCode = run() === 0 ? 0 : (run() ?? 1);
