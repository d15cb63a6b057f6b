// One built host for all browser tests.
import { spawn } from 'node:child_process';
import { port } from './host.mjs';

let server;

export const globalSetup = async () => {
  server = spawn(process.execPath, ['host/start.js', '--built'], {
    env: { ...process.env, PORT: String(port) },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await new Promise((resolve, reject) => {
    server.stdout.on('data', (text) => String(text).includes('open http') && resolve());
    server.on('exit', (code) => reject(new Error(`The host ended with ${code}`)));
  });
};

export const globalTeardown = () => server?.kill();
