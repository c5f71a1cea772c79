import { createRoot } from 'react-dom/client';

/** What can be measured; each loads only what it needs. */
const subjects: Record<string, () => Promise<{ default: React.ComponentType }>> = {
  app: () => import('./App'),
  oneRoute: () => import('./OneRoute'),
  bare: () => import('./Bare'),
  list: () => import('./LongList'),
};

const subject = new URLSearchParams(location.search).get('subject') ?? 'app';
const { default: Subject } = await subjects[subject]();
createRoot(document.getElementById('app') as HTMLElement).render(<Subject />);
