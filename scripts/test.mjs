// npm test checks everything; npm test -- src/x.test.ts hands its arguments to the test runner alone.
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { installBrowser } from './browser.mjs';
import { installPackages } from './packages.mjs';

/**
 * Both vitest's JSON reporter and checkTests use this path, so the two cannot drift apart.
 */
const REPORT = 'dist/tests.json';
/**
 * True only for exit status 0. A tool that cannot be started, or that a signal ends, has a null
 * status and so counts as failed.
 */
const run = (tool, ...args) =>
  spawnSync(`node_modules/.bin/${tool}`, args, { stdio: 'inherit' }).status === 0;

/**
 * The old report goes first, so a run that dies before writing a new one is not judged by old
 * results. Without a report the lists are empty, passed is 0 and the result is one failure.
 */
function checkTests() {
  rmSync(REPORT, { force: true });
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${REPORT}`];
  const ok = run('vitest', 'run', '--project=logic', '--project=screens', ...reporters);
  const files = existsSync(REPORT) ? JSON.parse(readFileSync(REPORT, 'utf8')).testResults : [];
  const count = status =>
    files.flatMap(file => file.assertionResults).filter(test => test.status === status).length;
  // A file that breaks while loading has no tests to count, so it counts as one failure itself: 40
  // passed, 1 failed and 1 such file give failed = 2.
  const notLoaded = files.filter(file => file.status === 'failed' && file.assertionResults.length === 0);
  const [passed, failed] = [count('passed'), count('failed') + notLoaded.length];
  // An error outside the tests fails the run too.
  return {
    passed,
    failed: ok && passed > 0 ? failed : Math.max(1, failed),
    faults: files.flatMap(faultsOf),
  };
}

/** Names each failed test and says in a few lines what it met. */
function faultsOf({ name, message, assertionResults }) {
  const tests = assertionResults.filter(({ status }) => status === 'failed');
  return [
    ...(message ? [`${name}\n${message}`] : []),
    ...tests.map(test => [`${name}: ${test.fullName}`, ...test.failureMessages.map(shorten)].join('\n')),
  ];
}

/**
 * Drops stack lines inside node_modules before cutting to 700 characters, so the limit is spent on
 * the project's own lines.
 */
function shorten(message) {
  const ownLines = message.split('\n').filter(line => !line.includes('/node_modules/'));
  return ownLines.join('\n').slice(0, 700);
}

// run starts tools from node_modules/.bin, so the packages must be there before the first check.
installPackages();
installBrowser();

const args = process.argv.slice(2);
if (args.length > 0) process.exit(run('vitest', 'run', ...args) ? 0 : 1);

/**
 * Gives a command the same shape as checkTests, so the summary and the exit code can read failed
 * alike.
 */
const check = (...command) =>
  run(...command) ? { passed: 1, failed: 0 } : { passed: 0, failed: 1, faults: [command.join(' ')] };
const results = {
  types: check('tsc', '-p', '.'),
  "types of the phones' edition": check('tsc', '-p', 'tsconfig.phone.json'),
  'lint, format and import cycles': check('biome', 'check'),
  tests: checkTests(),
};
for (const [name, { failed }] of Object.entries(results)) {
  console.log(`${failed ? '✗' : '✓'} ${name}`);
}
mkdirSync('dist', { recursive: true });
writeFileSync('dist/checks.json', JSON.stringify(results));
process.exitCode = Object.values(results).some(({ failed }) => failed) ? 1 : 0;
