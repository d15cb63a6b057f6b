// One built host for all browser tests.
import { fork } from 'node:child_process';
import { findBrowser } from './browser.mjs';

/** What the services tell depends on the day, so host and pages have the same one whenever the tests run. `TODAY=2027-02-28 npm run e2e` tries another. */
const { TODAY = '2026-12-24' } = process.env;
let server;

export const globalSetup = async () => {
  findBrowser(); // unpacked before several tests want it
  process.env.CLOCK_OFFSET = String(new Date(`${TODAY}T12:00`) - Date.now());
  server = fork('e2e/startHost.mjs', ['--built'], {
    env: { ...process.env, PORT: '0' },
    execArgv: [], // it isn't a test run itself
    stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
  });
  process.env.HOST_ADDRESS = await new Promise((resolve, reject) => {
    server.once('message', resolve);
    server.once('exit', (code) => reject(new Error(`The host ended with ${code}`)));
  });
};

export const globalTeardown = () => server?.kill();
