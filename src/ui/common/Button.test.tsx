/*
 * Pins down when a button takes presses and which of its props affect its look, by drawing it and
 * reading the calls and computed styles.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Button, type ButtonProps } from './Button';
import { Text } from './primitives';

// An explicit `disabled: false` wins over a disabled type, while 1 does not disable: only `true`
// counts. A name the button does not know still takes presses.
test.for<[Partial<ButtonProps>, boolean]>([
  [{}, true],
  [{ type: 'disabled' }, false],
  [{ type: 'disabled', disabled: false }, true],
  [{ disabled: true }, false],
  [{ disabled: 1 }, true],
  [{ type: 'ghost-primary-disabled', config: { 'ghost-primary-disabled': { color: 'red' } } }, false],
  [{ type: 'unheard of' }, true],
])('a button with %j takes presses: %s', async ([props, takes]) => {
  const onPress = vi.fn();
  const view = await screen(
    <Button {...props} onPress={onPress}>
      确定
    </Button>,
  );
  // `force` skips the wait for an enabled element, so the disabled rows get a click too.
  await view.getByText('确定').click({ force: true });
  expect(onPress).toHaveBeenCalledTimes(Number(takes));
});

test('only the style changes the height, and an element is drawn as it is', async () => {
  const config = { primary: { height: 20, color: '$error_color' } };
  const view = await screen(
    <>
      <Button config={config} radius={0} numberOfLines={2}>
        one
      </Button>
      <Button style={{ height: 32 }}>
        <Text style={{ color: 'red' }}>two</Text>
      </Button>
    </>,
  );
  const [first, second] = [view.getByRole('button').first(), view.getByRole('button').last()];
  // The configured height of 20 and the radius of 0 both leave the defaults in place, whereas the
  // configured colour is looked up as a token.
  await expect.element(first).toHaveStyle({ height: '49px', borderRadius: '4px' });
  await expect.element(view.getByText('one')).toHaveStyle({ color: '#FD615B', lineHeight: '20px' });
  await expect.element(second).toHaveStyle({ height: '32px', backgroundColor: '#3072F6' });
  await expect.element(view.getByText('two')).toHaveStyle({ color: 'red' });
});
