import { createRoot } from 'react-dom/client';
import { View } from 'react-native';
import { onTestFinished } from 'vitest';
import { page } from 'vitest/browser';

/** Draws an element over the whole window, as the phone host does, and removes it when the test ends. */
export async function screen(element: React.ReactNode) {
  const container = document.createElement('div');
  container.style.cssText = 'position:fixed;inset:0;display:flex';
  document.body.append(container);
  const root = createRoot(container);
  root.render(<View style={{ flex: 1 }}>{element}</View>);
  onTestFinished(() => {
    root.unmount();
    container.remove();
  });
  return page.elementLocator(container);
}
