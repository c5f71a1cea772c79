import type { View } from 'react-native';
import { expect, onTestFinished, test } from 'vitest';
import { captureView } from './viewCapture';

test('a picture of a view is as large as linked styles make it', async () => {
  const link = document.createElement('link');
  link.rel = 'stylesheet';
  link.href = URL.createObjectURL(
    new Blob(['.captured { width: 40px; height: 20px }'], { type: 'text/css' }),
  );
  const view = document.createElement('div');
  view.className = 'captured';
  onTestFinished(() => {
    link.remove();
    view.remove();
  });
  document.body.append(view);
  await new Promise(resolve => {
    link.onload = resolve;
    document.head.append(link);
  });
  // Nobody gets them a second time.
  URL.revokeObjectURL(link.href);

  const picture = new Image();
  picture.src = await captureView({ current: view as unknown as View }, { format: 'png', quality: 1 });
  await picture.decode();
  expect(picture.naturalWidth / devicePixelRatio).toBe(40);
});
