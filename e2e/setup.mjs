// One built host for all browser tests.
import { spawn } from 'node:child_process';
import { findBrowser } from './browser.mjs';

let server;

export const globalSetup = async () => {
  findBrowser(); // unpacked before several tests want it
  server = spawn(process.execPath, ['host/start.js', '--built'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  process.env.HOST_ADDRESS = await new Promise((resolve, reject) => {
    server.stdout.on('data', (text) => {
      const [, address] = /open (http\S+)/.exec(text) ?? [];
      if (address) resolve(address);
    });
    server.on('exit', (code) => reject(new Error(`The host ended with ${code}`)));
  });
};

export const globalTeardown = () => server?.kill();
