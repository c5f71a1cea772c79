import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { playwright } from '@vitest/browser-playwright';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { sampleGateway } from './dev/gateway/vite.ts';
import { findBrowser } from './scripts/browser.mjs';
import { environment, settingsPath } from './scripts/settings.mjs';

const root = fileURLToPath(new URL('.', import.meta.url));

/** Our own sources draw with the repaired browser edition, packages with the plain one. */
function reactNative(): Plugin {
  return {
    name: 'react-native',
    enforce: 'pre',
    resolveId(source, importer) {
      if (source !== 'react-native') return null;
      const edition = importer?.includes('node_modules') ? 'packages.ts' : 'framework.ts';
      return `${root}src/platform/${edition}`;
    },
  };
}

const packages = [
  '@noble/ciphers/aes.js',
  '@noble/hashes/legacy.js',
  '@react-navigation/bottom-tabs',
  '@react-navigation/native',
  '@react-navigation/stack',
  'axios',
  'dayjs',
  'echarts/core',
  'echarts/lib/chart/bar',
  'echarts/lib/chart/line',
  'echarts/lib/chart/pie',
  'echarts/lib/component/grid',
  'echarts/lib/component/legendPlain',
  'echarts/lib/component/markLine',
  'echarts/lib/component/tooltip',
  'echarts/renderers',
  'mobx',
  'mobx-react',
  'protobufjs',
  'react',
  'react-dom',
  'react-dom/client',
  'react-native-web',
  'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js',
  'react-native-svg',
  'react/jsx-runtime',
  'react/jsx-dev-runtime',
  'uqr',
];

/** Prepared packages lie in a folder named after their sources, so a change leaves running servers theirs. */
function cacheFolder() {
  const hash = createHash('sha1').update(environment);
  for (const file of ['package-lock.json', 'vite.config.ts', 'src/platform/packages.ts']) {
    hash.update(readFileSync(root + file));
  }
  return `node_modules/.vite/${hash.digest('hex').slice(0, 8)}`;
}

export default defineConfig({
  cacheDir: cacheFolder(),
  plugins: [reactNative(), sampleGateway()],
  resolve: {
    alias: [
      { find: '#config', replacement: settingsPath },
      { find: /^#dev\//, replacement: `${root}dev/` },
      { find: /^#\//, replacement: `${root}src/` },
    ],
    extensions: ['.web.tsx', '.web.ts', '.web.js', '.mjs', '.js', '.ts', '.tsx', '.json'],
  },
  define: { global: 'globalThis', __DEV__: JSON.stringify(environment !== 'production') },
  optimizeDeps: {
    noDiscovery: true,
    include: packages,
    rolldownOptions: {
      plugins: [reactNative()],
      resolve: { extensions: ['.web.js', '.mjs', '.js', '.json'] },
    },
  },
  server: process.env.VITEST ? {} : { port: Number(process.env.PORT ?? 5173), strictPort: true },
  build: {
    outDir: 'dist/web',
    chunkSizeWarningLimit: 2000,
    rolldownOptions: { input: ['index.html', 'app.html'], checks: { moduleLevelDirective: false } },
  },
  test: {
    silent: 'passed-only',
    // What the tracers tell of each event would bury the message of a failed test.
    onConsoleLog: text => !/^(tracer|task|页面埋点|点击埋点)/.test(text),
    provide: { begin: process.env.TEST_BEGIN ?? '' },
    // Only a busy machine ever needs this long.
    testTimeout: 180_000,
    expect: { poll: { timeout: 60_000 } },
    browser: { connectTimeout: 300_000 },
    projects: [
      {
        extends: true,
        test: {
          name: 'logic',
          include: ['{src,dev}/**/*.test.ts'],
          environment: 'node',
          setupFiles: 'dev/logicSetup.ts',
        },
      },
      {
        extends: true,
        test: {
          name: 'screens',
          include: ['{src,dev}/**/*.test.tsx'],
          setupFiles: 'dev/screenSetup.ts',
          // Loading all modules anew for each file took half of the time.
          isolate: false,
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            viewport: { width: 375, height: 812 },
            provider: playwright({
              // Without it, a press waits until the test's time is over, and no error names what never came.
              actionTimeout: 60_000,
              launchOptions: { executablePath: findBrowser() },
            }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
      // npm run phones
      ...(['android', 'ios'] as const).map(system => ({
        extends: true as const,
        test: { name: system, include: ['dev/phone/*.check.ts'], environment: 'node', provide: { system } },
      })),
    ],
  },
});
