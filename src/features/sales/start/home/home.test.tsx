import { expect, test } from 'vitest';
import { sessionInfo } from '#/shell/sales/session';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';
import type { HomeInfo } from './records';
import { forgetPreloaded, preloadDataIfNeeded, preloadedHome } from './shared/preload';

const noAdvertisement = { path: 'homePageAdInfo', answer: { ret: 1, data: { is_on: 0 } } };

async function homeWith(home: HomeInfo) {
  const run = await salesPhone();
  run.gateway.next(noAdvertisement);
  run.gateway.next({ path: 'homePageHomeIndex', answer: { ret: 1, data: home } });
  run.open('HomePage');
  return run;
}

test('an advertisement shows once in its period, and leads to its page', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  const offer = (period: string) => {
    const data = { is_on: 1, period, ad_img: '/gateway/images/poster.png', click_url: 'V-IRE/PromiseDoc' };
    gateway.next({ path: 'homePageAdInfo', answer: { ret: 1, data } });
  };
  const advertisement = phone.getByLabelText('广告');
  offer('spring');
  open('HomePage');
  await advertisement.click();
  await expect.element(phone.getByText('销售人员诚信承诺书')).toBeVisible();
  await expect.element(advertisement).not.toBeInTheDocument();

  offer('spring');
  await pressBack();
  await phone.getByText('流失预警').click();
  await expect.element(phone.getByText('流失预警').first()).not.toBeVisible();
  offer('summer');
  await pressBack();
  await phone.getByLabelText('关闭').click();
  await expect.element(advertisement).not.toBeInTheDocument();

  // Without a period it shows each time.
  offer('');
  await phone.getByText('流失预警').click();
  await expect.element(phone.getByText('流失预警').first()).not.toBeVisible();
  await pressBack();
  await expect.element(advertisement).toBeVisible();
  expect(sent('homePageAdInfo')).toHaveLength(4);
});

test('figures and targets lead to their pages', async () => {
  const quota = (show_name: string, others: object) => ({ show_name, quota_value: '8/20', ...others });
  const { phone } = await homeWith({
    is_on: '1',
    app_target_card: {
      jump_content: 'V-IRE/ViewCompass',
      data: [
        {
          target_name: '日活',
          complete_percent: 'unknown',
          jump_type: 'ALERT',
          jump_content: '目标说明',
        },
      ],
    },
    kp_visit: { is_show: 0, title: '拜访', layout_data: { quota_list: [quota('隐藏的入口', {})] } },
    today_focus: { is_show: 1, layout_data: { quota_list: [quota('还没有页面', {})] } },
    target: {
      is_show: '1',
      title: '本月目标',
      layout_data: {
        quota_list: [
          quota('没有链接', {}),
          quota('拜访量', { click_url: 'V-IRE/ViewVisitRecordAll', click_params: { pageTitle: '本月拜访' } }),
        ],
      },
    },
  });
  await phone.getByText('查看详情').click();
  await expect.element(phone.getByText('目标说明')).toBeVisible();
  await expect.element(phone.getByText('隐藏的入口')).not.toBeInTheDocument();
  await phone.getByText('还没有页面').click();
  await phone.getByText('没有链接').click();
  await phone.getByText('拜访量').click();
  await expect.element(phone.getByText('本月拜访')).toBeVisible();
});

test('a home page that did not load asks again', async () => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next(noAdvertisement);
  gateway.next({ path: 'homePageHomeIndex', answer: { ret: 0, error: { code: 7, msg: '服务繁忙' } } });
  open('HomePage');
  await expect.element(phone.getByText('服务繁忙')).toBeVisible();
  hostSimulator.answerDialog('');
  await phone.getByText('加载失败，点击重试').click();
  await expect.element(phone.getByText('今日关注')).toBeVisible();
});

test('the home page of a new position is loaded ahead, except for managers', async () => {
  const { sent, open, phone } = await salesPhone();
  open('ViewPage404');
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  await preloadDataIfNeeded();
  expect(preloadedHome()).toMatchObject({ is_on: 1 });
  sessionInfo.roleInfo = salespeople[1].positions[0];
  expect(preloadedHome()).toBeUndefined();
  await preloadDataIfNeeded();
  expect(sent('homePageHomeIndex')).toHaveLength(1);
  forgetPreloaded();
});

test('the tab of the messages counts unread chats and messages', async () => {
  const { phone } = await salesPhone();
  hostSimulator.start('V-IRE');
  await phone.getByLabelText('关闭').click();
  const [room] = hostSimulator.state().rooms;
  const tab = phone.getByRole('tab', { name: '消息' });
  // The messages are counted after a while.
  const unread = () => Number(/\d+/.exec(tab.element().textContent ?? '')?.[0]);
  const chats = hostSimulator.state().rooms.reduce((sum, { unread }) => sum + unread, 0);
  await expect.poll(unread).toBeGreaterThan(chats);
  const messages = unread() - chats;
  hostSimulator.emit('IM_NEW_MESSAGE', { param: { dataList: [{ ...room, unread: 4 }] } });
  await expect.element(tab).toHaveTextContent(String(messages + 4));
});
