/*
 * Starts the simulated phone in the browser: stored state, network and sign-in first, then the
 * app's modules, and the screen last.
 */
import { createRoot } from 'react-dom/client';
import { hostSimulator } from './hostSimulator';
import { followNetwork } from './network';
import { openPage } from './openPage';
import { keepPhone } from './persistence';
import { phoneState } from './phoneState';
import { Phone } from './screen/Phone';
import { signInByNumber } from './services/storage';

keepPhone();
followNetwork();
window.hostSimulator = hostSimulator;

const query = new URLSearchParams(location.search);
signInByNumber(query.get('user'));

// The app reads the phone's storage while it loads.
const { modules } = await import('./modules');
phoneState.update({ modules });

const module = query.get('module');
// Without `module` in the address no page is opened here. Missing `params` become an empty object,
// for which openPage fetches samples if a page is named.
if (module) await openPage(module, query.get('page') ?? '', JSON.parse(query.get('params') || '{}'));
createRoot(document.getElementById('app') as HTMLElement).render(<Phone />);
