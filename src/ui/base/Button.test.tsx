/*
 * Checks the button in a browser: which states let a press through, how type, size, colour and
 * overrides combine in the computed style, and which drawing stands before the label. The last
 * test joins it with a text field whose value is held back, to show that a press works with the
 * latest text.
 */
import { useState } from 'react';
import { TextInput } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { Button, type ButtonProps } from './Button';
import { usePendingInput } from './core/pendingInput';
import { WithTheme } from './theme';

test.for<[ButtonProps, boolean]>([
  [{}, true],
  [{ type: 'secondary' }, true],
  [{ type: 'forbidden' }, false],
  [{ type: 'secondary_forbidden' }, false],
  [{ disabled: true }, false],
  [{ loading: true }, false],
])('a button with %j takes presses: %s', async ([props, takes]) => {
  const onPress = vi.fn();
  const view = await screen(
    <Button {...props} onPress={onPress}>
      确定
    </Button>,
  );
  // Without `force` the click would wait for a disabled button to become enabled.
  await view.getByText('确定').click({ force: true });
  // `[[]]` means one call with no arguments: the handler doesn't get the press event.
  expect(onPress.mock.calls).toEqual(takes ? [[]] : []);
});

// The rows also settle which setting wins. A width of 90 beats `flexable`, a colour removes the
// outline of the secondary type, and the size's height of 40 beats a `wrapper` override of 30. The
// 343 of the large size is 375 less 32.
test.for<[ButtonProps, Partial<CSSStyleDeclaration>]>([
  [{}, { width: '136px', height: '40px', backgroundColor: 'rgb(1, 2, 3)', borderRadius: '100px' }],
  [
    { size: 'lg', radius: 4 },
    { width: '343px', height: '44px', borderRadius: '4px' },
  ],
  [
    { size: 'sm', width: 90, flexable: true },
    { width: '90px', height: '24px' },
  ],
  [
    { type: 'secondary', color: '#FF9600' },
    { backgroundColor: 'rgb(255, 150, 0)', borderWidth: '0px' },
  ],
  [
    { disabled: true, styles: { wrapper: { height: 30 } } },
    { opacity: '0.3', height: '40px' },
  ],
  [{ styles: { wrapperPrimary: { backgroundColor: 'red' } } }, { backgroundColor: 'rgb(255, 0, 0)' }],
])('a button with %j is drawn with %j', async ([props, style]) => {
  const view = await screen(
    <WithTheme value={{ primary_color: 'rgb(1, 2, 3)' }}>
      <Button {...props}>确定</Button>
    </WithTheme>,
  );
  const label = await vi.waitFor(() => view.getByText('确定').element());
  // The label's parent is the inner box, which carries ground and opacity, not the touchable
  // around it.
  expect(getComputedStyle(label.parentElement as Element)).toMatchObject(style);
  expect(label).toHaveStyle({ color: props.type === 'secondary' ? 'rgb(1, 2, 3)' : '#ffffff' });
});

test('the spinner takes the place of the icon, and both have a colour that shows on the box', async () => {
  const drawings = () => [...document.querySelectorAll('svg')].map(svg => svg.getAttribute('fill'));
  const view = await screen(
    <>
      <Button type="secondary_forbidden" icon="icon_check_outlined" loading />
      <Button type="secondary" color="#FF9600" icon="icon_check_outlined" />
    </>,
  );
  await expect.element(view.getByRole('button').first()).toBeVisible();
  // Two drawings for two buttons prove that the spinner isn't added beside the icon. The second is
  // white because a given colour switches the icon to the reversed text colour.
  expect(drawings()).toEqual(['#BFBFBF', '#FFFFFF']);
});

function Form({ submit }: { submit: (text: string) => void }) {
  const [text, setText] = useState('');
  // The pause of ten seconds is far longer than the test takes, so the text can't arrive by
  // waiting; the press has to release it.
  const { hold } = usePendingInput(setText, 10_000);
  return (
    <>
      <TextInput testID="field" onChangeText={hold} />
      <Button onPress={() => submit(text)}>提交</Button>
    </>
  );
}

test('a text that still waits for a pause reaches its owner before the press', async () => {
  const submit = vi.fn();
  const view = await screen(<Form submit={submit} />);
  await userEvent.fill(view.getByTestId('field'), '12');
  await view.getByText('提交').click();
  // `submit` reads the text of the render its handler belongs to, so '12' shows that the form was
  // rendered again before the handler ran.
  await expect.poll(() => submit.mock.calls).toEqual([['12']]);
});
