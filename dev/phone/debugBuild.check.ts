import { spawn } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { expect, inject, onTestFinished, test, vi } from 'vitest';
import { createGateway } from '#dev/gateway';
import { drivers } from '#dev/samples/people';
import { createPhone } from './phone';

/** Checks of another checkout may run at the same time. */
const port = String(20_000 + (process.pid % 20_000));
const address = `http://localhost:${port}`;

/** The script that a debug build of the host gets from the development server. */
async function debugScript() {
  const server = spawn('node_modules/.bin/react-native', ['start', '--port', port], {
    // RNDT_DEV keeps it from downloading a debugger, which would go on after the test.
    env: { ...process.env, NODE_ENV: 'development', RNDT_DEV: '1' },
    stdio: 'ignore',
  });
  onTestFinished(() => void server.kill());
  await vi.waitFor(() => fetch(`${address}/status`), 60_000);
  const answer = await fetch(`${address}/index.bundle?platform=android&dev=true&lazy=true&minify=false`);
  const file = 'dist/debug/index.js';
  mkdirSync('dist/debug', { recursive: true });
  writeFileSync(file, await answer.text());
  return file;
}

test.runIf(inject('system') === 'android')('a form opens in a debug build', async () => {
  const phone = createPhone({
    system: 'android',
    storage: { userInfo: JSON.stringify(drivers[0]), deviceInfo: '{}' },
    answer: createGateway().handle,
    bundles: [await debugScript()],
  });
  phone.open('DRIVER', { page: 'ViewDriverExperienceModify' });
  await phone.see('提交');
  expect(phone.takeProblems()).toEqual([]);
});
