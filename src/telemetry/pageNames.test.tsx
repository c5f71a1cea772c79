import { createRef } from 'react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import type { Navigator, PageProps } from '#/platform/navigation';
import { StackNavigator } from '#/platform/StackNavigator';
import { screen } from '#dev/testing';
import { addPageTracer, pageTransform, setPageName } from './pageNames';

function Page(props: PageProps) {
  setPageName({ props }, 'lost');
  addPageTracer({ props }, { comp_id: 1 });
  return <Text>商户</Text>;
}

test('what a page adds to its reports is found on its route, also when it was opened without parameters', async () => {
  const navigator = createRef<Navigator>();
  const view = await screen(<StackNavigator ref={navigator} routes={{ Page }} initialRoute="Page" />);
  await expect.element(view.getByText('商户')).toBeVisible();
  const route = () => navigator.current?.state?.routes[0];
  await expect.poll(() => route()?.params).toEqual({ pageTracer: { comp_id: 1 } });
  expect(pageTransform(route())).toBe('Page');

  setPageName({ props: { navigation: { state: route() } as PageProps['navigation'] } }, 'Other');
  expect(pageTransform(route())).toBe('Other');
});
