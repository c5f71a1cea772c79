// Runs every check that a change has to pass and ends with their counts: bash .ci/run
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync } from 'node:fs';

const CHECKS = 'dist/checks.json';
const run = command => {
  console.log(`\n> ${command}`);
  return spawnSync(command, { shell: true, stdio: 'inherit' }).status === 0;
};
const check = command =>
  run(command) ? { passed: 1, failed: 0 } : { passed: 0, failed: 1, faults: [command] };

rmSync('dist', { recursive: true, force: true });
run('npm test');
const results = existsSync(CHECKS)
  ? Object.values(JSON.parse(readFileSync(CHECKS, 'utf8')))
  : [{ passed: 0, failed: 1, faults: ['npm test'] }];
results.push(check('npm run build'), check('npm run phones'));

// What matters comes last: a log that is cut off keeps its end.
for (const fault of results.flatMap(({ faults = [] }) => faults)) console.log(`\n✗ ${fault}`);

const sum = key => results.reduce((total, result) => total + result[key], 0);
console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
process.exitCode = sum('failed') ? 1 : 0;
