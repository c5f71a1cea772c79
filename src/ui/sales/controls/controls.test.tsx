import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { pressBack } from '#/platform/framework/backHandler';
import { PortalHost } from '#/ui/base/popup/portal';
import { screen } from '#dev/testing';
import { BottomMask } from '../../common/popups/BottomMask';
import { InfoPopup, type InfoPopupHandle } from './InfoPopup';
import { PopoverMenu } from './PopoverMenu';
import { PriceNumber, type PriceNumberProps } from './PriceNumber';
import { SegmentedButtons, type SegmentedButtonsHandle } from './SegmentedButtons';
import { SegmentProgress } from './SegmentProgress';

test('a page can move the active button without hearing of it', async () => {
  const press = vi.fn();
  let handle: SegmentedButtonsHandle | undefined;
  const buttons = ['五月', '六月', '七月'].map(name => ({ name }));
  const view = await screen(
    <SegmentedButtons
      buttons={buttons}
      defaultActIndex={2}
      onPress={press}
      onRef={given => {
        handle = given;
      }}
    />,
  );
  const active = view.getByRole('tab', { selected: true });
  await expect.element(active).toHaveTextContent('七月');
  await view.getByText('五月').click();
  await expect.element(active).toHaveTextContent('五月');
  handle?.onItemClick(1);
  await expect.element(active).toHaveTextContent('六月');
  expect(press.mock.calls).toEqual([[buttons[0], 0]]);
});

test('an explanation stays closed after the back key until it is opened again', async () => {
  let popup: InfoPopupHandle | undefined;
  const view = await screen(
    <PortalHost>
      <Text>销售额</Text>
      <InfoPopup
        title="数据说明"
        renderChild={() => <Text>每小时更新一次</Text>}
        onRef={handle => {
          popup = handle;
        }}
      />
    </PortalHost>,
  );
  await expect.poll(() => popup).toBeDefined();
  const text = view.getByText('每小时更新一次');
  for (const close of [pressBack, () => view.getByText('知道了').click()]) {
    popup?.open();
    await expect.element(text).toBeVisible();
    await close();
    await expect.element(text).not.toBeInTheDocument();
  }
});

test('a choice from the menu reports its value and closes the menu', async () => {
  const select = vi.fn();
  const periods = ['本日', '本周'].map((title, value) => ({ title, value }));
  const view = await screen(
    <PortalHost>
      <PopoverMenu dataList={periods} placement="bottom" onSelect={select}>
        <Text>周期</Text>
      </PopoverMenu>
    </PortalHost>,
  );
  await view.getByText('周期').click();
  await view.getByRole('button', { name: '本周' }).click();
  expect(select.mock.calls).toEqual([[1]]);
  await expect.element(view.getByText('本周')).not.toBeInTheDocument();
});

test('what lies under a mask can not be pressed', async () => {
  const view = await screen(
    <>
      <Text>删除</Text>
      <BottomMask onClose={() => {}} />
    </>,
  );
  await expect.element(view.getByText('删除')).toBeVisible();
  const { x, y } = view.getByText('删除').element().getBoundingClientRect();
  expect(document.elementFromPoint(x + 2, y + 2)?.textContent).toBe('');
});

test.for<[PriceNumberProps, string]>([
  [{ value: 12_345.678 }, '¥1.23w'],
  [{ value: 10_000 }, '¥10000.00'],
  [{ value: 26_000, bits: 0 }, '¥3w'],
  [{ value: '12.5', up: true }, '¥12.5'],
  [{ value: false }, ''],
])('the price %j reads %s', async ([props, shown]) => {
  const view = await screen(
    <>
      <PriceNumber {...props} />
      <Text>。</Text>
    </>,
  );
  await expect.element(view).toHaveTextContent(`${shown}。`);
});

test.for([
  [{ total: 40 }, 0.25],
  [{ total: 5 }, 1],
  [{ total: 0 }, 0],
] as const)('10 of %j fill the part %d of the track', async ([{ total }, part]) => {
  const view = await screen(
    <SegmentProgress total={total} list={[{ number: 10, color: 'rgb(1, 2, 3)', from: 'right' }]} />,
  );
  const bar = await vi.waitFor(() => {
    const found = [...view.element().querySelectorAll('div')].find(
      box => getComputedStyle(box).backgroundColor === 'rgb(1, 2, 3)',
    );
    if (!found) throw Error('no bar');
    return found;
  });
  const [inner, outer] = [bar, bar.parentElement as Element].map(box => box.getBoundingClientRect());
  const shown = Math.min(inner.right, outer.right) - Math.max(inner.left, outer.left);
  expect(shown / outer.width).toBeCloseTo(part);
  expect(inner.right).toBeCloseTo(outer.right);
});
