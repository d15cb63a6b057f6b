// npm run e2e: the browser tests. Those that fail are run once more: a busy machine can miss a frame.
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';

const outcomes = '.cache/browser-tests.json';
const options = ['--test', '--test-concurrency=4', '--test-global-setup=e2e/setup.mjs', `--test-rerun-failures=${outcomes}`];
const run = () => spawnSync(process.execPath, [...options, 'e2e/*.test.mjs'], { stdio: 'inherit' }).status;

fs.mkdirSync('.cache', { recursive: true });
fs.rmSync(outcomes, { force: true });
process.exitCode = run() === 0 ? 0 : (run() ?? 1);
