import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Result } from './Result';

test('a result stands a little above the middle; its button is drawn only when wanted', async () => {
  const press = vi.fn();
  const draw = (showButton: boolean) => (
    <View style={{ height: 600 }}>
      <Result
        img={<View testID="picture" style={{ width: 40, height: 100 }} />}
        imgSource={{ uri: 'other.png' }}
        showButton={showButton}
        buttonText="返回"
        onButtonPress={press}
      />
    </View>
  );
  const plain = await screen(draw(false));
  await expect.element(plain.getByTestId('picture')).toBeVisible();
  // The middle of the 540 above the raise of a tenth.
  expect(plain.getByTestId('picture').element().getBoundingClientRect()).toMatchObject({ y: 220 });
  expect(plain.getByText('返回').query()).toBeNull();
  expect(document.querySelector('img')).toBeNull();

  const view = await screen(draw(true));
  await view.getByText('返回').click();
  expect(press).toHaveBeenCalledTimes(1);
});
