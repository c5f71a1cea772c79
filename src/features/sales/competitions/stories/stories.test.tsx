/*
 * Checks the choice of half-year pages and the shortening of goods lists directly, then plays both
 * stories in a simulated phone. There gateway.next sets the coming answer for a path before open
 * shows the page that asks for it, so that order must stay.
 */
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressAgain } from '#dev/testing';
import { type HalfYear, pagesOf } from './halfYear/halfYearStory';
import { goodsLines } from './year/yearStory';

/**
 * The entry date is the first day of the season itself, which does not count as after it, so the
 * whole story is told. Figures come as numbers and as strings because both must work.
 */
const all: HalfYear = {
  entry_date: '2020-06-02',
  tel_visit_family_count: 3,
  company_visit_count: '4',
  first_order_company_name: '川香小馆',
  max_gmv_company_name: '福满楼',
  most_sku_name: '土豆',
  increase_rate: '0.5',
};

// In the last case the string '0' is truthy but counts as 0, so picture 5 drops out. Pictures 6
// and 10 stay, since their pages have a version without figures.
test.each<[string, HalfYear, number[]]>([
  ['whoever was there from the start', all, [2, 3, 4, 5, 6, 7, 8, 9, 10, 11]],
  ['who joined during the season', { ...all, entry_date: '2020-06-03' }, [4, 11]],
  [
    'who has no figures',
    { tel_visit_family_count: '0', tel_visit_person_count: 5, increase_rate: -1 },
    [2, 3, 4, 6, 10, 11],
  ],
])('the half-year tells %s what he took part in', (_, half, pictures) => {
  expect(pagesOf(half).map(({ picture }) => picture)).toEqual(pictures);
  // Only pages with figures hold a count. In these cases they come together with picture 5; the
  // numbers 6 and 10 alone would not tell which version was chosen.
  const counts = JSON.stringify(pagesOf(half)).includes('"count"');
  expect(counts).toBe(pictures.includes(5));
});

test('until the figures are known, the half-year shows all its pages as for who took part in everything', () => {
  // The frame is compared too, because both versions of a page share a picture: 6 has 7hole with
  // visits and 3hole without.
  const frames = (pages: ReturnType<typeof pagesOf>) => pages.map(({ picture, frame }) => [picture, frame]);
  expect(frames(pagesOf({}, false))).toEqual(frames(pagesOf(all)));
});

// Five names already exceed the room: four are shown and the fifth line counts the one left.
test.each([
  ['土豆,白菜,鸡蛋', ['土豆', '白菜', '鸡蛋']],
  ['土豆,白菜,鸡蛋,大米,生抽', ['土豆', '白菜', '鸡蛋', '大米', '等1个商品']],
])('the goods %s of a first order have room in five lines', (names, lines) => {
  expect(goodsLines(names)).toEqual(lines);
});

test('a year begins with its cover and the first order; who has none yet learns why, and goes back', async () => {
  const { phone, gateway, open } = await salesPhone();
  // Only the first request fails; the retry gets the simulator's usual answer, whose rest of 3
  // after four names means seven goods.
  gateway.next({ path: 'getBdYearData', status: 500 });
  open('ViewYearSummary');
  await phone.getByText('加载失败，点击重试').click();
  await expect.element(phone.getByText('你的努力 有人记得').first()).toBeInViewport();
  await expect.element(phone.getByText('等3个商品')).toBeInTheDocument();

  // Gives the report a page to return to when it closes, which the last expectation checks.
  open('ViewGroupEntry', { event_name_en: 'spring_league' });
  gateway.next({
    path: 'getBdYearData',
    answer: { ret: 1, data: { is_new: 1, is_new_mes: '明年再来看吧' } },
  });
  open('ViewYearSummary');
  await expect.element(phone.getByText('明年再来看吧')).toBeVisible();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByText('我要当队长')).toBeInViewport();
});

test('whoever presses quickly gets on through the half-year', async () => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next({ path: 'getHalfYearSummary', answer: { ret: 1, data: all } });
  open('View66Summary');
  // Four steps from the cover at 0 lead to index 4, which is pages[3], the one about families.
  await pressAgain(phone.getByLabelText('下一页').first(), { times: 4, every: 450 });
  // The fifth page, where a busy machine may come one press late.
  await expect.element(phone.getByText('一共服务了')).toBeInTheDocument();
});

test('at the end of his half-year a salesperson draws a wish and shares it', async () => {
  const { phone, gateway, open } = await salesPhone();
  // Joining after the season began leaves cover, two pages and forecast, so three presses reach
  // the end.
  gateway.next({ path: 'getHalfYearSummary', answer: { ret: 1, data: { entry_date: '2020-07-01' } } });
  open('View66Summary');
  const next = phone.getByLabelText('下一页');
  // They stand at the lower edge, so a page has come to rest when they show. A press before that would halt it.
  const atRest = { ratio: 0.99 };
  await next.first().click();
  await expect.element(phone.getByText('疫情最紧张的时候')).toBeInViewport();
  await expect.element(next.nth(1)).toBeInViewport(atRest);
  await next.nth(1).click();
  await expect.element(phone.getByText('路还很长')).toBeInViewport();
  await expect.element(next.last()).toBeInViewport(atRest);
  await next.last().click();
  await phone.getByLabelText('预测一下').click();
  await phone.getByLabelText('分享').click();
  await phone.getByText('保存到本地').click();
  // The picture arrives some time after the press, hence the wait. The thousand characters rule
  // out an empty image.
  await vi.waitFor(() =>
    expect(hostSimulator.calls('share.saveToAlbum').at(-1)?.args).toEqual([
      expect.stringMatching(/^data:image\/jpeg;base64,.{1000}/),
    ]),
  );
});
