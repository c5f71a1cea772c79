import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Text, TouchableOpacity, View } from '../primitives';
import { Provider } from '../theme/Provider';
import { PushAlert } from './PushAlert';

const message = (global_msg_id: number) => ({ global_msg_id });
const renderItem = (item: { global_msg_id?: string | number }, close: () => void) => (
  <View style={{ height: 80, backgroundColor: '$primary_color' }}>
    <Text onPress={close}>{`message ${item.global_msg_id}`}</Text>
  </View>
);

test('the newest message lies on top of those that came before it, and the page stays usable', async () => {
  const page = vi.fn();
  const view = await screen(
    <Provider>
      <TouchableOpacity style={{ marginTop: 300 }} onPress={page}>
        <Text>page</Text>
      </TouchableOpacity>
    </Provider>,
  );
  const panel = (id: number) => view.getByText(`message ${id}`);
  const options = { maxAnimationCount: 2, animationDuration: 100 };

  PushAlert.show([message(4), 'not JSON', message(3), message(2), message(1)], renderItem, options);
  await expect.element(panel(2)).toBeInTheDocument();
  await expect.element(panel(4)).toBeVisible();
  for (const id of [1, 2, 3]) await expect.element(panel(id)).not.toBeVisible();
  await view.getByText('page').click();
  expect(page).toHaveBeenCalled();

  PushAlert.closeMessage('3');
  await expect.element(panel(3)).not.toBeInTheDocument();
  await expect.element(panel(2)).not.toBeVisible();
  await panel(4).click();
  await expect.element(panel(2)).toBeVisible();

  PushAlert.show([message(5), message(2)], renderItem, options);
  await expect.element(panel(5)).toBeVisible();
  await expect.element(panel(2)).not.toBeVisible();

  PushAlert.closeAllMessage();
  await expect.element(panel(1)).not.toBeInTheDocument();
  expect(PushAlert.filterMsgs([message(1), message(5)])).toHaveLength(2);
});
