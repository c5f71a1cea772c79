/*
 * Checks the stories as data first, then walks through the page in a simulated phone: turning
 * pages, sharing, music and failures. The simulated gateway and host stand in for the server and
 * the phone's own functions. An answer set with `gateway.next` has to be in place before the page
 * opens, since the page asks for it as it mounts.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { DownloadLocalImage } from '#/shell/common/share/shareImg';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';
import { type AnnualReport, reportOf } from './records';
import { storiesOf } from './stories';

/**
 * As JSON, the check can look for a wrapped figure such as `"count":25` as well as for words.
 */
const textOf = (report: Partial<AnnualReport>) => JSON.stringify(storiesOf(reportOf(report)));

// Each row has a name, the fields of the answer, what must be told and what must not.
test.each<[string, Partial<AnnualReport>, string[], string[]]>([
  ['a driver without income or team', {}, ['您服务了很多家店'], ['您的辛苦没白费', '兄弟与您同行']],
  [
    'an income with ranks',
    { isSelfSupport: 1, freightRankShowType: '1', isDisplayDriverPrizeRank: 1 },
    ['高于全国', '位于全市前'],
    ['兄弟与您同行'],
  ],
  ['a rank in the city as text', { isSelfSupport: 1, isDisplayDriverPrizeRank: '1' }, [], ['位于全市前']],
  ['a team whose size is missing', { isMonitor: 1, driverNum: undefined }, ['"count":25'], ['战胜了全国']],
])('tells of %s', (_, report, told, untold) => {
  const text = textOf(report);
  for (const line of told) expect(text).toContain(line);
  for (const line of untold) expect(text).not.toContain(line);
});

test('a driver turns the pages of his year and shares his title', async () => {
  const { phone, gateway, open } = await driverPhone();
  // The null is kept, because only undefined gives way to a default. So there is no music and no
  // switch for it.
  gateway.next({
    path: 'getAnnualReport',
    answer: { ret: 1, data: { driverName: '王建国', customerNum: 12.5, backgroundMusicUrl: null } },
  });
  open('ViewSummary');
  await phone.getByLabelText('开始').click();
  await expect.element(phone.getByText('hi, 王建国师傅')).toBeInViewport();
  expect(phone.getByLabelText('音乐').query()).toBeNull();

  // Every story has a button with this label, hence the choice by position: first, second, and
  // last for the third story.
  const next = phone.getByLabelText('下一页');
  await next.first().click();
  await expect.element(phone.getByText('您送出了很多货')).toBeInViewport();
  await next.nth(1).click();
  // 12.5 has a point, so it ends with two decimals.
  await expect.element(phone.getByText('12.50')).toBeInViewport();
  await next.last().click();
  await phone.getByLabelText('分享').click();

  await phone.getByText('保存到本地').click();
  await expect.element(phone.getByText('保存成功')).toBeVisible();
  // At least 1000 characters of data show that a picture was really captured, not an empty one.
  expect(hostSimulator.calls('share.saveToAlbum').at(-1)?.args).toEqual([
    expect.stringMatching(/^data:image\/jpeg;base64,.{1000}/),
  ]);
  // Presses within a second of one another count once.
  await new Promise(resolve => setTimeout(resolve, 1000));
  await phone.getByText('朋友圈').click();
  await vi.waitFor(() =>
    expect(hostSimulator.calls('share.shareWeChat').at(-1)?.args).toEqual([
      { image: expect.stringMatching(/^data:image/), shareType: 2 },
      1,
    ]),
  );
});

test('music plays until the driver switches it off; a report that fails can be asked for again', async () => {
  const { phone, gateway, open } = await driverPhone();
  open('ViewSummary');
  const music = phone.getByLabelText('音乐');
  await expect.element(music).toBeVisible();
  // The sound is an `audio` element here, so its `paused` tells whether the switch works.
  const sound = document.querySelector('audio') as HTMLAudioElement;
  await music.click();
  await vi.waitFor(() => expect(sound.paused).toBe(true));
  await music.click();
  await vi.waitFor(() => expect(sound.paused).toBe(false));

  await pressBack();
  // Set after leaving the page, so that the second opening meets the failure.
  gateway.next({ path: 'getAnnualReport', answer: { ret: 0, message: '报告还没有生成' } });
  open('ViewSummary');
  await expect.element(phone.getByText('报告还没有生成')).toBeVisible();
  await expect.element(phone.getByText('加载失败，点击重试')).toBeVisible();
  // A failed report has no name and no music, so the switch is gone.
  expect(music.query()).toBeNull();
});

test('a picture that the album refuses is reported as such', async () => {
  const { phone } = await driverPhone();
  hostSimulator.set('sharingFails', true);
  // Put back even if the test fails, or later tests would meet the refusal too.
  onTestFinished(() => hostSimulator.set('sharingFails', false));
  DownloadLocalImage('data:image/jpeg;base64,');
  await expect.element(phone.getByText('保存失败')).toBeVisible();
});
