import { execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser that CHROMIUM_PATH names, else one on the PATH, else nothing: the test tool then takes its own. */
export function findBrowser() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap(folder => names.map(name => join(folder, name))).find(existsSync);
}

/** Without one, every Chinese text is a row of empty boxes. */
function hasChineseFont() {
  try {
    return execSync('fc-list :lang=zh', { stdio: ['ignore', 'pipe', 'ignore'] }).length > 0;
  } catch {
    return false;
  }
}

function isRootOnDebian() {
  const system = '/etc/os-release';
  return process.getuid?.() === 0 && existsSync(system) && /^ID=debian$/m.test(readFileSync(system, 'utf8'));
}

/** Installs what the machine lacks for the tests: a browser, and on Linux a Chinese font. */
export function installBrowser() {
  const browserMissing = !findBrowser();
  const fontMissing = process.platform === 'linux' && !hasChineseFont();
  if (!browserMissing && !fontMissing) return;
  if (isRootOnDebian()) {
    const packages = [browserMissing && 'chromium', fontMissing && 'fontconfig fonts-noto-cjk'];
    const install = `apt-get install --yes --no-install-recommends ${packages.filter(Boolean).join(' ')}`;
    execSync(`apt-get update && ${install}`, {
      stdio: 'inherit',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
    return;
  }
  if (browserMissing) execSync('npx playwright install chromium', { stdio: 'inherit' });
  if (fontMissing) console.warn('No Chinese font found: pictures of pages will show empty boxes.');
}
