/*
 * Lays out both title bars in a browser and compares measured edges, then checks that the page
 * header's back button answers while the title is undefined.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Text } from '../../common/primitives';
import { NavigationBar } from './NavigationBar';
import { PageHeader } from './PageHeader';

const title = '西安市雁塔区小寨东路老陕面馆总店';
const button = () => <Text>新增核查记录</Text>;

test.each([
  ['light', <PageHeader key="light" title={title} right={button()} />],
  ['see-through', <NavigationBar key="dark" title={title} RightComponent={button} />],
])('a long title keeps clear of a wide button in the %s bar', async (_, bar) => {
  const view = await screen(bar);
  const edges = (text: string) => view.getByText(text).element().getBoundingClientRect();
  await expect.element(view.getByText(title)).toBeVisible();
  // Edges are measured anew on each try, so a layout that settles late still passes; touching
  // edges count as clear.
  await vi.waitFor(() => expect(edges(title).right).toBeLessThanOrEqual(edges('新增核查记录').left));
  // A title squeezed to nothing would also pass the check above, so it must keep over 80 pixels.
  expect(edges(title).width).toBeGreaterThan(80);
});

test('a page can be left before its title is known', async () => {
  const leave = vi.fn();
  const view = await screen(<PageHeader title={undefined} onBack={leave} />);
  await view.getByLabelText('返回').click();
  expect(leave).toHaveBeenCalledOnce();
});
