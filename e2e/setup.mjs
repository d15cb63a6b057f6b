// One built host for all browser tests.
import { fork } from 'node:child_process';
import { findBrowser } from './browser.mjs';

let server;

export const globalSetup = async () => {
  findBrowser(); // unpacked before several tests want it
  server = fork('host/start.js', ['--built'], {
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
