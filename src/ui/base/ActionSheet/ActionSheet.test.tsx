/*
 * Renders a sheet of thirty rows in a browser and checks that its layout keeps within the window
 * and that a row, the footer button and the close icon each report their press.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { PortalHost } from '../popup/portal';
import { ActionSheet } from './ActionSheet';

test('header and footer stay in sight of a long list, and each press is reported', async () => {
  const press = vi.fn();
  const view = await screen(
    <PortalHost>
      <ActionSheet
        visible
        title="选择仓库"
        headerAction="close"
        footerAction="confirm"
        actions={Array.from({ length: 30 }, (_, index) => ({
          title: `${index} 号仓`,
          onPress: () => press(index),
        }))}
        onConfirm={() => press('confirm')}
        onClose={() => press('close')}
      />
    </PortalHost>,
  );
  const footer = view.getByText('确定');
  const inPlace = () => footer.element().getBoundingClientRect().bottom <= window.innerHeight;
  await expect.poll(inPlace).toBe(true);
  const title = view.getByText('选择仓库').element().getBoundingClientRect();
  // The sheet is at most 70% of the window high and stands on its lower edge, so its title can't
  // begin in the top 30%.
  expect(title.top).toBeGreaterThanOrEqual(window.innerHeight * 0.3);

  await view.getByText('29 号仓').click();
  await footer.click();
  expect(inPlace()).toBe(true);
  // The icon has no text to find it by. It is 16 wide and 16 from the right edge, so its centre
  // lies 24 from the edge of a window 375 wide.
  await userEvent.click(document.body, { position: { x: 375 - 24, y: title.top + title.height / 2 } });
  expect(press.mock.calls.flat()).toEqual([29, 'confirm', 'close']);
});
