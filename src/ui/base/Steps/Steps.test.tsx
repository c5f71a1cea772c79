import { Text, View } from 'react-native';
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { Step, type StepProps } from './Step';
import { Steps, type StepsProps } from './Steps';

const ON = 'rgb(21, 187, 92)';
const OFF = 'rgb(191, 191, 191)';

/** Circles and lines are the only filled boxes. */
const filled = () =>
  [...document.querySelectorAll('div')]
    .map(element => ({
      color: getComputedStyle(element).backgroundColor,
      box: element.getBoundingClientRect(),
    }))
    .filter(({ color }) => color === ON || color === OFF);
const circles = () => filled().filter(({ box }) => box.width === box.height);
const lines = () => filled().filter(({ box }) => box.width !== box.height);
const centre = ({ x, y, width, height }: DOMRect) => ({ x: x + width / 2, y: y + height / 2 });

const draw = async (props: StepsProps, steps: StepProps[]) => {
  const view = await screen(
    <View>
      <Steps {...props}>
        {false}
        {steps.map(step => (
          <Step key={step.title} {...step} />
        ))}
      </Steps>
    </View>,
  );
  await expect.element(view.getByText('a', { exact: true })).toBeVisible();
  return view;
};

const titles = ['a', 'b', 'c', 'd'].map(title => ({ title }));
const checked: StepProps[] = titles.map(step => ({ ...step, activeIcon: 'icon_check_outlined' }));

test.for<[StepsProps, StepProps[], string[], string[]]>([
  [{ active: 2 }, checked, [ON, ON, ON, OFF], [ON, ON, OFF]],
  [{}, titles, [OFF, OFF, OFF, OFF], [OFF, OFF, OFF]],
  [{ active: 1, layoutType: 'left', space: 85 }, checked, [ON, ON, OFF, OFF], [ON, OFF, OFF]],
  [{ active: 2, direction: 'vertical' }, checked, [OFF, OFF, ON, OFF], [OFF, OFF, OFF]],
])('steps with %j are coloured and joined by lines', async ([props, steps, circleColors, lineColors]) => {
  await draw(props, steps);
  expect(circles().map(({ color }) => color)).toEqual(circleColors);
  expect(lines().map(({ color }) => color)).toEqual(lineColors);
  for (const [index, { box }] of lines().entries()) {
    const [from, to] = [circles()[index].box, circles()[index + 1].box];
    const [start, end] = props.direction ? [from.bottom, to.top] : [from.right, to.left];
    expect(props.direction ? box.top : box.left).toBeLessThanOrEqual(start);
    expect(props.direction ? box.bottom : box.right).toBeGreaterThanOrEqual(end);
    const across = props.direction ? 'x' : 'y';
    expect(Math.abs(centre(box)[across] - centre(from)[across])).toBeLessThan(1);
  }
});

test('the circles of a column line up beside elements of any width', async () => {
  const beside = ['9', '10:30'].map(text => <Text key={text}>{text}</Text>);
  await draw(
    { active: 0, direction: 'vertical' },
    titles.map((step, index) => ({ ...step, leftSlot: beside[index] })),
  );
  const places = () => circles().map(({ box }) => box.x);
  await expect.poll(() => Math.max(...places()) - Math.min(...places())).toBeLessThan(1);
  await expect.poll(() => Math.abs(centre(lines()[0].box).x - centre(circles()[0].box).x)).toBeLessThan(1);
});

function Wrapper(props: StepProps) {
  return <Step {...props} />;
}
Wrapper.isStep = true;

test('a row holds five steps at most, wrapped or not, and nothing else', async () => {
  const view = await screen(
    <Steps>
      <Text>other</Text>
      <Wrapper title="1" />
      {['2', '3', '4', '5'].map(title => (
        <Step key={title} title={title} />
      ))}
    </Steps>,
  );
  await expect.element(view.getByText('4')).toBeVisible();
  for (const absent of ['other', '5']) expect(view.getByText(absent).query()).toBeNull();
});
