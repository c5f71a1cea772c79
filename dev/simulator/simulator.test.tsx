/*
 * Runs the simulated phone as a whole: the tests act through the app's host interface, the
 * hostSimulator controls or the rendered screen, and check what the screen shows and what the
 * promises give. Small modules registered at load serve as apps, one counting its appearances and
 * one with two pages. The phone state lives outside the tests, and those that open containers on
 * it go back to the launcher before they end.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import '#/apps/driver/start';
import { host } from '#/platform/host';
import type { PageProps } from '#/platform/navigation';
import { type ModuleProps, registerEntry, useDidAppear } from '#/platform/router';
import { StackNavigator } from '#/platform/StackNavigator';
import { ScanView } from '#/platform/scanner';
import { screen } from '#dev/testing';
import { hostSimulator } from './hostSimulator';
import { StartForm } from './panel/StartForm';
import { SimulatorContext } from './panel/simulator';
import { phoneState } from './phoneState';
import { Phone } from './screen/Phone';

/**
 * Shows the page it was started with and how often it has appeared, so a test can tell a return
 * from a first showing.
 */
function Sample({ params }: ModuleProps) {
  const [shown, setShown] = useState(0);
  useDidAppear(() => setShown(count => count + 1));
  return <Text>{`${params?.page} shown ${shown}`}</Text>;
}
registerEntry('SAMPLE', () => Sample);

const First = ({ navigation }: PageProps) => <Text onPress={() => navigation.push('Second')}>First</Text>;
const Second = () => <Text>Second</Text>;
const routes = { First, Second };
const Pages = () => <StackNavigator routes={routes} initialRoute="First" />;
registerEntry('PAGES', () => Pages);

function ScanOnce({ onCode }: { onCode: (code: string) => void }) {
  const [isScanning, setIsScanning] = useState(true);
  return (
    <ScanView
      isActive
      openCamera
      isScanning={isScanning}
      onScanValue={({ nativeEvent }) => {
        onCode(nativeEvent.value);
        // Pauses after one code, which makes the next one a code that nobody takes.
        setIsScanning(false);
      }}
    />
  );
}

test('a link opens over the module that shows; going back leads there and then to the launcher', async () => {
  const phone = await screen(<Phone />);
  hostSimulator.start('SAMPLE', { page: 'Home' });
  await expect.element(phone.getByText('Home shown 1')).toBeVisible();

  host.openPageWithUrl('kzapp://driver/ViewNowhere?id=7');
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  // Covered, not closed: the module below stays mounted, which the count after going back
  // confirms.
  await expect.element(phone.getByText('Home shown 1')).not.toBeVisible();

  hostSimulator.back();
  // The count reaches 2 because the same instance appears again; a newly mounted one would start
  // over and show 1.
  await expect.element(phone.getByText('Home shown 2')).toBeVisible();
  hostSimulator.back();
  await expect.element(phone.getByText('打开应用')).toBeVisible();
});

test('another module begins as on a phone, not with a page of the one before', async () => {
  const starts: string[] = [];
  phoneState.update({ modules: { DRIVER: [], DISTRICT: [] } });
  const panel = await screen(
    <SimulatorContext value={hostSimulator}>
      <StartForm
        query={new URLSearchParams('module=DRIVER&page=ViewSpeak&params={"name":"x"}')}
        onStart={query => starts.push(`${query}`)}
      />
    </SimulatorContext>,
  );
  await panel.getByLabelText('Module').selectOptions('DISTRICT');
  await panel.getByRole('button', { name: 'Start' }).click();
  // Compares the whole query, so the page and params of the DRIVER address must be gone after the
  // switch.
  expect(starts).toEqual(['module=DISTRICT&os=android&user=7104']);
});

test('the back key moves only the module on top', async () => {
  const phone = await screen(<Phone />);
  hostSimulator.start('PAGES');
  await phone.getByText('First').click();
  await expect.element(phone.getByText('Second')).toBeVisible();
  // Covers the pages while Second is open. If the back key reached the module below as well,
  // Second would be popped along with this container, and the next check would fail.
  hostSimulator.start('SAMPLE', { page: 'Above' });
  await expect.element(phone.getByText('Above')).toBeVisible();

  hostSimulator.back();
  await expect.element(phone.getByText('Second')).toBeVisible();
  hostSimulator.back();
  // A popped page leaves the document, unlike a covered one, which is merely hidden.
  await expect.element(phone.getByText('Second')).not.toBeInTheDocument();
  // First has no page before it, so this press closes the container itself.
  hostSimulator.back();
  await expect.element(phone.getByText('打开应用')).toBeVisible();
});

test('dialogs answer with the pressed button, and dismissed ones without a key', async () => {
  const phone = await screen(<Phone />);
  const buttons = [
    { name: '取消', key: 'cancel' },
    { name: '确定', key: 'confirm' },
  ];
  const alert = () => host.dialogs.alert(JSON.stringify({ titleDict: { title: '确认取件？' }, buttons }));

  // The promise is kept and awaited after the click; awaiting it here would block the test, as
  // nobody would press the button.
  const pressed = alert();
  await phone.getByRole('button', { name: '确定' }).click();
  expect((await pressed).key).toBe('confirm');

  const answered = alert();
  // A key that no button has throws an error listing the valid ones. The dialog stays open, so the
  // next line can still answer it.
  expect(() => hostSimulator.answerDialog('delete')).toThrow('cancel, confirm');
  hostSimulator.answerDialog('cancel');
  expect((await answered).key).toBe('cancel');

  const dismissed = alert();
  hostSimulator.back();
  // The back key answers with an empty string, which differs from the key of the cancel button.
  expect((await dismissed).key).toBe('');
  // One entry for each alert opened above, however it was answered.
  expect(hostSimulator.calls('dialogs.alert')).toHaveLength(3);
});

test('the scanner takes codes only while it is decoding', async () => {
  const codes: string[] = [];
  const view = await screen(<ScanOnce onCode={code => codes.push(code)} />);
  await view.getByPlaceholder('模拟扫描的条码').fill('6901234567892');
  await view.getByText('扫描', { exact: true }).click();
  await expect.element(view.getByText('识别暂停')).toBeVisible();
  // With decoding paused and no dialog asking for text, no reader takes the code, so scan returns
  // false and the list below keeps its single entry.
  expect(hostSimulator.scan('another')).toBe(false);
  expect(codes).toEqual(['6901234567892']);
});

test('a position request gets the chosen place or the chosen failure', async () => {
  hostSimulator.setPosition({ latitude: 30.6, longitude: 104 });
  // Matches the coordinates alone and leaves the address open.
  expect((await host.location.position()).location).toMatchObject({ latitude: 30.6, longitude: 104 });

  // The position set above remains, but a chosen failure comes before it, so the same request now
  // rejects with this text.
  hostSimulator.set('positionFailure', '因为网络原因导致系统定位失败');
  await expect(host.location.position()).rejects.toThrow('网络原因');
  // The function takes a callback, so it can be the promise's executor, with resolve as that
  // callback. The failure arrives as an empty text and not as a rejection.
  expect(await new Promise<string>(host.getDeviceLocationInfo)).toBe('');
});

test('a restart keeps who is signed in', async () => {
  // A frame gives the app a real page load with fresh modules, without reloading the test's own
  // page.
  const frame = document.createElement('iframe');
  const load = (address: string) =>
    new Promise<Window>(resolve => {
      frame.src = address;
      frame.onload = () => resolve(frame.contentWindow as Window);
    });
  // Must come before the first load: a frame outside the document loads nothing, and the promise
  // would stay pending.
  document.body.append(frame);
  await load('/app.html?user=D080305');
  // This address names no user, so the one found below has to come from what the first load kept.
  const { hostSimulator: restarted } = await load('/app.html?module=GALLERY');
  expect(restarted.state().storage.userInfo).toContain('李秀英');
  frame.remove();
});
