import { execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const listed = file => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});

/** Installs the packages that package-lock.json names and node_modules lacks. */
export function installPackages() {
  const installed = listed('node_modules/.package-lock.json');
  const missing = Object.entries(listed('package-lock.json')).some(
    ([path, { version, optional }]) => path && !optional && installed[path]?.version !== version,
  );
  if (!missing) return;
  // What is there may be in use by a running server, so only a fresh checkout starts from nothing.
  const command = existsSync('node_modules') ? 'npm install --no-save' : 'npm ci';
  execSync(`${command} --include=dev`, { stdio: 'inherit' });
}
