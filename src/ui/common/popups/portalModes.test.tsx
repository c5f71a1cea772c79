import { Text, View } from 'react-native';
import { expect, test } from 'vitest';
import { PortalHost } from '#/platform/ui/portal';
import { portal } from '#/ui/common/popups/portalModes';
import { screen } from '#dev/testing';

test('elements go by their key or their mode, and a singleton takes the place of the one before', async () => {
  await screen(
    <View testID="window" style={{ flex: 1 }}>
      <PortalHost />
    </View>,
  );
  const shows = (text: string) =>
    expect.poll(() => document.querySelector('[data-testid="window"]')?.textContent).toBe(text);

  const menu = portal.add(<Text>menu</Text>);
  portal.add(<Text>tip1</Text>, 'tip');
  portal.add(<Text>tip2</Text>, 'tip');
  portal.add(<Text>toast1</Text>, 'singleton');
  const toast = portal.add(<Text>toast2</Text>, 'singleton');
  await shows('menutip1tip2toast2');

  portal.removeByMode('tip');
  await shows('menutoast2');
  portal.removeByMode('singleton');
  portal.remove(toast);
  await shows('menu');
  portal.remove(menu);
  await shows('');
});
