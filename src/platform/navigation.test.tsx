import { createRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { expect, onTestFinished, test } from 'vitest';
import { screen } from '#dev/testing';
import { type Navigator, type PageProps, StackNavigator } from './navigation';

const pages: Record<string, React.ComponentType<PageProps>> = {};
let top: PageProps['navigation'];
for (const name of ['First', 'Second', 'Third']) {
  pages[name] = ({ navigation }) => {
    top = navigation;
    return (
      <View style={{ flex: 1 }}>
        <Text>{`page ${name} ${navigation.state.params?.mark ?? ''}`}</Text>
      </View>
    );
  };
}

test('pushes pages with their parameters and goes back from a key', async () => {
  const ref = createRef<Navigator>();
  const view = await screen(
    <StackNavigator ref={ref} routes={pages} initialRoute="First" initialParams={{ mark: 1 }} />,
  );
  await expect.element(view.getByText('page First 1')).toBeVisible();
  top.push('Second', { mark: () => 2 });
  await expect.element(view.getByText('page Second')).toBeVisible();
  const second = top.state.key;
  top.push('Third');
  await expect.element(view.getByText('page Third')).toBeVisible();
  expect(ref.current?.state?.routes.map(route => route.routeName)).toEqual(['First', 'Second', 'Third']);
  expect(ref.current?.goBack(second)).toBe(true);
  await expect.element(view.getByText('page Third')).not.toBeInTheDocument();
  expect(ref.current?.state?.routes.map(route => route.routeName)).toEqual(['First']);
});

const Long = () => (
  <ScrollView testID="long">
    <View style={{ height: 5000 }} />
  </ScrollView>
);

test('a page that fills the window scrolls within it', async () => {
  document.body.style.cssText = 'margin:0;height:100vh';
  onTestFinished(() => void document.body.removeAttribute('style'));
  const view = await screen(<StackNavigator routes={{ Long }} initialRoute="Long" />);
  await expect.poll(() => view.getByTestId('long').element().clientHeight).toBe(window.innerHeight);
});
