import { createRoot } from 'react-dom/client';

/** Draws what is to be measured. */
export const draw = (subject: React.ReactNode) =>
  createRoot(document.getElementById('app') as HTMLElement).render(subject);
