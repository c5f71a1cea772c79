import { Text, View } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { PortalHost } from '../../platform/ui/portal';
import { ActionSheet } from './ActionSheet';
import { Menu, type WithMenu } from './Menu';
import { Toast } from './Toast';

const press = vi.fn();
beforeEach(() => vi.resetAllMocks());

test('a toast takes the place of the one before, tells when it closes, and can be hidden', async () => {
  const view = await screen(<PortalHost />);
  Toast.loading('提交中', null);
  await expect.element(view.getByText('提交中')).toBeVisible();
  Toast.success('已提交', 0.3, press);
  await expect.element(view.getByText('提交中')).not.toBeInTheDocument();
  await expect.element(view.getByText('已提交')).not.toBeInTheDocument();
  expect(press).toHaveBeenCalledOnce();
  Toast.fail('失败', Toast.LONG);
  await expect.element(view.getByText('失败')).toBeVisible();
  Toast.hide();
  await expect.element(view.getByText('失败')).not.toBeInTheDocument();
});

test('a sheet tells the place of the chosen option', async () => {
  const view = await screen(<PortalHost />);
  ActionSheet.showActionSheetWithOptions({ options: ['拍照', '取消', '相册'], cancelButtonIndex: 1 }, press);
  await view.getByText('相册').click();
  expect(press).toHaveBeenCalledExactlyOnceWith(2);
  await expect.element(view.getByText('拍照')).not.toBeInTheDocument();
});

test('a page puts a menu on an icon, but none without options', async () => {
  const options = [{ text: '组织架构' }, { text: '系统设置', onSelect: press, id: 7 }];
  const Page = Menu(({ menu, title }: WithMenu & { title: string }) => (
    <>
      {menu.getMenuDecorator({ options })(<Text>{title}</Text>)}
      {menu.getMenuDecorator({ options: [] })(<Text>图标</Text>)}
    </>
  ));
  const view = await screen(
    <PortalHost>
      <Page title="更多" />
    </PortalHost>,
  );
  await view.getByText('图标').click();
  await expect.element(view.getByText('组织架构')).not.toBeInTheDocument();
  await view.getByText('更多').click();
  await view.getByText('系统设置').click();
  expect(press).toHaveBeenCalledExactlyOnceWith(options[1]);
  await expect.element(view.getByText('组织架构')).not.toBeInTheDocument();
});

test('a long menu at the foot of a page keeps within the window and scrolls', async () => {
  const options = Array.from({ length: 30 }, (_, place) => ({ text: `第${place + 1}组`, onSelect: press }));
  const Page = Menu(({ menu }: WithMenu) => (
    <View style={{ paddingTop: 700, alignItems: 'flex-end' }}>
      {menu.getMenuDecorator({ options })(<Text>更多</Text>)}
    </View>
  ));
  const view = await screen(
    <PortalHost>
      <Page />
    </PortalHost>,
  );
  await view.getByText('更多').click();
  const top = () => view.getByText('第1组').element().getBoundingClientRect().top;
  await vi.waitFor(() => expect(top()).toBeGreaterThan(0));
  await vi.waitFor(() => expect(top()).toBeLessThan(100));
  await view.getByText('第30组').click();
  expect(press).toHaveBeenCalledExactlyOnceWith(options[29]);
});
