import { createRoot } from 'react-dom/client';
import { drivers } from '#dev/samples/people';
import { hostSimulator } from './hostSimulator';
import { cutRequestsWhenOffline } from './offline';
import { openPage } from './openPage';
import { keepPhone } from './persistence';
import { phoneState } from './phoneState';
import { Phone } from './screen/Phone';
import { signIn } from './services/storage';

keepPhone();
cutRequestsWhenOffline();
window.hostSimulator = hostSimulator;

const query = new URLSearchParams(location.search);
const driver = drivers.find(({ userNo }) => userNo === query.get('user'));
if (driver) signIn(driver);

// The app reads the phone's storage while it loads.
const { modules } = await import('./modules');
phoneState.update({ modules });

const module = query.get('module');
if (module) await openPage(module, query.get('page') ?? '', JSON.parse(query.get('params') || '{}'));
createRoot(document.getElementById('app') as HTMLElement).render(<Phone />);
