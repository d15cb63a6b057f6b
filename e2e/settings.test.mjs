import assert from 'node:assert/strict';
import { afterEach, beforeEach, test } from 'node:test';
import { transformSync } from '@babel/core';
import { inlineSettings, missingSettings } from '../scripts/settings.js';

const { env } = process;
beforeEach(() => {
  process.env = { ...env, MOCK_USER_HASH: 'hash', DMM_SERVER_BASE_URL: 'https://dmm' };
});
afterEach(() => {
  process.env = env;
});

const build = () => {
  const source = 'use(process.env.MOCK_USER_HASH, process.env.DMM_SERVER_BASE_URL, process.env.HOME)';
  return transformSync(source, { configFile: false, plugins: [inlineSettings] }).code;
};

test('a test user stands in the code of a debug build alone', () => {
  assert.equal(build(), 'use(undefined, "https://dmm", process.env.HOME);');
  process.env.RN_DEBUG = 'true';
  assert.equal(build(), 'use("hash", "https://dmm", process.env.HOME);');
});

test('a release names the services’ settings that it lacks', () => {
  assert.ok(missingSettings().includes('DXP_BASE_URL'));
  assert.ok(!missingSettings().includes('DMM_SERVER_BASE_URL'));
});
