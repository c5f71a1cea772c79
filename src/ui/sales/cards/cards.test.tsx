/*
 * Renders the cards in a browser page and drives them as a user would, by clicking on visible
 * texts. Spies passed as handlers record what each press hands back, and the tests compare the
 * whole list of calls, so an extra or missing press fails as well as a wrong argument. Texts
 * double as selectors: a click needs exactly one match, which some tests use to show that a text
 * is absent elsewhere.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { PortalHost } from '#/platform/ui/portal';
import { BottomButtons } from '#/ui/common/cards/BottomButtons';
import { DGridButtons } from '#/ui/common/cards/DGridButtons';
import { DistributionCard } from '#/ui/common/cards/DistributionCard';
import { Profit } from '#/ui/common/cards/Profit';
import { AfterSale } from '#/ui/sales/cards/AfterSale';
import { DropMsg } from '#/ui/sales/cards/DropMsg';
import { Audio } from '#/ui/sales/cards/DropMsg/Audio';
import { InnovationStore } from '#/ui/sales/cards/InnovationStore';
import { Tools } from '#/ui/sales/cards/Tools';
import { screen } from '#dev/testing';
import { Text } from '../../common/primitives';

/**
 * Shared by several tests, which expect these records back as handler arguments.
 */
const buttons = ['联系', '路线', '改派', '催单', '异常'].map(name => ({ name, action_type: 'toast' }));
/**
 * `fourth` is 催单 and `fifth` is 异常.
 */
const [, , , fourth, fifth] = buttons;

// Both bars are on the page at once. 催单 can be clicked without ambiguity only because the second
// bar has it in its closed menu, leaving the first bar's button as the single match.
test('a fifth button moves the fourth one under "更多"', async () => {
  const [press, menu, more] = [vi.fn(), vi.fn(), vi.fn()];
  const handlers = { onPress: press, onMenuPress: menu, onMorePress: more };
  const view = await screen(
    <PortalHost>
      <BottomButtons buttons={buttons.slice(0, 4)} {...handlers} />
      <BottomButtons buttons={buttons} {...handlers} />
    </PortalHost>,
  );
  await view.getByText('催单').click();
  // The index counts from 0 within the row, so the fourth button reports 3.
  expect(press.mock.calls).toEqual([[fourth, 3]]);
  await view.getByText('更多').click();
  await view.getByText('异常').click();
  // The menu holds the fourth button at 0 and the fifth at 1, so the index here is the place in
  // the menu, not in `buttons`. Polling allows for a report that comes after the click has
  // finished.
  await expect.poll(() => menu.mock.calls).toEqual([[fifth, 1]]);
  // Opening the menu has a handler of its own, apart from the choice made in it.
  expect(more).toHaveBeenCalledOnce();
});

// Unlike the menu of `BottomButtons`, this one reports the place in the whole list: the fifth
// button gives 4 although it was picked from the menu.
test('a service gets its button back from the row, the menu and the grid, unless it is disabled', async () => {
  const press = vi.fn();
  const view = await screen(
    <PortalHost>
      <DGridButtons data={buttons} showType="normal" onButtonPress={press} />
      <DGridButtons data={[{ name: '送达', buttonDisable: true }, { name: '拒收' }]} onButtonPress={press} />
    </PortalHost>,
  );
  await view.getByText('联系').click();
  await view.getByText('更多').click();
  await view.getByText('异常').click();
  await expect
    .poll(() => press.mock.calls)
    .toEqual([
      [buttons[0], 0],
      [fifth, 4],
    ]);
  // Drops the two calls above, so that the last check sees just the presses on the second grid.
  press.mockClear();
  // `force` sends the click without waiting for the button to become enabled; a plain click could
  // wait for that until it times out.
  await view.getByText('送达').click({ force: true });
  await view.getByText('拒收').click();
  // The disabled button still counts as place 0, so its neighbour reports 1.
  expect(press.mock.calls).toEqual([[{ name: '拒收' }, 1]]);
});

// Each click must add exactly one name. If a press on the title, a figure or a button also reached
// the card, an extra "card" would show up in the list.
test('the parts of a distribution card keep their presses from the card', async () => {
  const pressed: string[] = [];
  // Makes a handler that notes its name and ignores whatever arguments the card passes.
  const report = (name: string) => () => pressed.push(name);
  const view = await screen(
    <DistributionCard
      basicInfo={{ title: '王建国', arrow: true }}
      assistInfo={['高新线路']}
      quotasInfo={{ data: [{ quota: { name: '应送', total: 32 } }] }}
      buttonInfo={{ data: buttons.slice(0, 1), showType: 'space' }}
      onPress={report('card')}
      onTitlePress={report('title')}
      onQuotaPress={report('quota')}
      onButtonPress={report('button')}
    />,
  );
  // The assist text has no handler of its own, so its press counts for the card. The figure is
  // found by its name and total joined with a full-width colon.
  for (const text of ['高新线路', '王建国', '应送：32', '联系']) await view.getByText(text).click();
  expect(pressed).toEqual(['card', 'title', 'quota', 'button']);
});

/**
 * Plays the page that owns the open state: `Profit` is told "open" or "close" and only reports the
 * press. `openDefault` is set on purpose beside a closed start, to show that the header type
 * decides.
 */
function TaskBill() {
  const [isOpen, setOpen] = useState(false);
  return (
    <Profit
      data={{ value: '¥186' }}
      headerType={isOpen ? 'open' : 'close'}
      openDefault
      onPressHeader={() => setOpen(!isOpen)}
    >
      <Text>任务单</Text>
    </Profit>
  );
}

// The two figures start in opposite states, so one round of presses swaps both and a second round
// restores them.
test('a figure folds its details itself or leaves that to the page', async () => {
  const press = vi.fn();
  const view = await screen(
    <>
      <TaskBill />
      <Text>今日</Text>
      <Profit data={{ value: '¥120' }} headerType="fold" openDefault onPressHeader={press}>
        <Text>全勤</Text>
      </Profit>
    </>,
  );
  // A locator is looked up anew at each check, so these can be made before the texts exist and
  // used again after they vanish.
  const [byPage, byItself] = [view.getByText('任务单'), view.getByText('全勤')];
  await expect.element(byItself).toBeVisible();
  await expect.element(byPage).not.toBeInTheDocument();
  for (const value of ['¥186', '¥120']) await view.getByText(value).click();
  await expect.element(byPage).toBeVisible();
  await expect.element(byItself).not.toBeInTheDocument();
  for (const value of ['¥186', '¥120']) await view.getByText(value).click();
  await expect.element(byPage).not.toBeInTheDocument();
  await expect.element(byItself).toBeVisible();
  // With "fold" the card still reports both presses, although it changes its own state.
  expect(press).toHaveBeenCalledTimes(2);
});

// The third message is a list one and must not offer 我知道了: a second match would make the click on
// that text ambiguous.
test('a push message without buttons can be closed, and others tell which was pressed', async () => {
  const press = vi.fn();
  const plain = { panel: { header: { title: '通知' } } };
  const asking = { panel: { bottom: { button: [{ content: '立即查看', type: 'confirm' }] } } };
  const view = await screen(
    <>
      <DropMsg item={plain} onPress={press} />
      <DropMsg item={asking} onPress={press} />
      <DropMsg item={plain} type="list" />
    </>,
  );
  await view.getByText('我知道了').click();
  await view.getByText('立即查看').click();
  // The closing button of a message without buttons reports "cancel"; a button of the message's
  // own reports its `type`.
  expect(press.mock.calls).toEqual([
    [plain, 'cancel'],
    [asking, 'confirm'],
  ]);
});

// 75 seconds are 1 minute 15. 3725 are 1 hour (3600), 2 minutes (120) and 5 seconds, and the hours
// appear only in that case. A duration that isn't a number reads as zero.
test.each([
  [75, 3725, '01:15', '01:02:05'],
  [0, 'unknown', '00:00', '00:00'],
])('a player at %d of %s seconds', async (currentTime, playableDuration, played, whole) => {
  const view = await screen(<Audio currentTime={currentTime} playableDuration={playableDuration} />);
  // In the second case both times read 00:00, so `first` and `last` tell the played time from the
  // whole.
  await expect.element(view.getByText(played).first()).toBeVisible();
  await expect.element(view.getByText(whole).last()).toBeVisible();
});

test('a merchant without a reward reads as one of 0 points', async () => {
  const view = await screen(<InnovationStore data={{ company_name: '小南国', max_score: '' }} />);
  await expect.element(view.getByText('最高奖励：0积分')).toBeVisible();
  // `query` doesn't wait; the awaited check above makes sure that the card has been drawn.
  expect(view.getByText('截止时间').query()).toBeNull();
});

test('a tool whose picture fails to load shows another one', async () => {
  const missing = `${location.origin}/no-such-picture.png`;
  await screen(<Tools data={[{ text: '取货', image: missing }]} />);
  const pictures = () => [...document.querySelectorAll('img')].map(({ src }) => src);
  // The failure arrives after the first drawing, hence the poll. Exactly one picture may remain,
  // so the substitute must replace the missing one, not join it.
  await expect.poll(pictures).toEqual([expect.stringContaining('loadError')]);
});

// The second click must not add a call to `content`, which shows that a footer press stays in the
// footer.
test('a case reports its record from everywhere but its buttons', async () => {
  const [content, footer] = [vi.fn(), vi.fn()];
  const data = { ssuName: '胡萝卜', list: [{ left: '数量：' }], footData: [{ title: '提交' }] };
  const view = await screen(<AfterSale.Card data={data} onPressContent={content} onPressFooter={footer} />);
  await view.getByText('数量：').click();
  await view.getByText('提交').click();
  expect(content.mock.calls).toEqual([[data]]);
  expect(footer.mock.calls).toEqual([[data.footData[0], 0]]);
});
