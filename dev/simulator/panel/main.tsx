/*
 * Draws the panel into the page's element with the id `panel`.
 */
import { createRoot } from 'react-dom/client';
import { Panel } from './Panel';
import './panel.css';

createRoot(document.getElementById('panel') as HTMLElement).render(<Panel />);
