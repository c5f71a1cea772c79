import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { NoticeBar, type NoticeBarProps } from './NoticeBar';

const long = '受台风影响，浦东一号仓今日十八时起暂停收货，请各位司机提前安排路线';

async function show(props: NoticeBarProps) {
  const view = await screen(<NoticeBar {...props} speed={300} />);
  const text = view.getByText(String(props.text));
  await expect.element(text).toBeVisible();
  return () => text.element().getBoundingClientRect().left;
}
const start = 12;

test.each<NoticeBarProps>([{ text: long }, { text: '已签到', scrollable: true }])(
  'runs out at the left and comes back from the right, %o',
  async props => {
    const left = await show(props);
    await expect.poll(left).toBeLessThan(start);
    await expect.poll(left).toBeGreaterThan(start);
  },
);

test.each<NoticeBarProps>([{ text: '已签到' }, { text: long, scrollable: false }])(
  'stands still, %o',
  async props => {
    const left = await show(props);
    await new Promise(resolve => setTimeout(resolve, 200));
    expect(left()).toBe(start);
  },
);

test('rolls through several texts', async () => {
  const onPressRight = vi.fn();
  const view = await screen(
    <NoticeBar
      text={['一号仓', '二号仓']}
      scrollDirection="vertical"
      rightIcon="icon_wrong_outlined"
      onPressRight={onPressRight}
    />,
  );
  const shown = () => document.elementFromPoint(20, 18)?.textContent;
  await expect.poll(shown).toBe('一号仓');
  await expect.poll(shown).toBe('二号仓');
  await view.getByRole('img').click();
  expect(onPressRight).toHaveBeenCalledOnce();
});
