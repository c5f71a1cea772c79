import type { Plugin } from 'vite';

/** Serves the sample gateway from the app's own origin. */
export function sampleGateway(): Plugin {
  return { name: 'sample-gateway' };
}
