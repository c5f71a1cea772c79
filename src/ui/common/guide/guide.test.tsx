/*
 * Drives guides and the first-time mask in a real page, by presses and the back key. guideManager
 * is one object for the whole module, and its current page and running guide outlive a test. Each
 * guide test therefore names its page before it starts a guide that shall appear, and leaves no
 * guide open at its end.
 */
import { expect, test, vi } from 'vitest';
import { pressBack } from '#/platform/framework/backHandler';
import { PortalHost } from '#/platform/ui/portal';
import { screen } from '#dev/testing';
import { Text } from '../primitives';
import { GuideMask } from './GuideMask';
import { GuideProvider, GuideWrapper } from './GuideWrapper';
import { type GuideOptions, guideManager } from './guideManager';

/**
 * The keys come as text and as number, and the filters below use the other kind for the same
 * element.
 */
const figure = (elementKey: string | number) => (
  <GuideWrapper elementType="store-quota" elementKey={elementKey} style={{ height: 40 }}>
    <Text>{`指标${elementKey}`}</Text>
  </GuideWrapper>
);
async function homePage() {
  const view = await screen(
    <PortalHost>
      <GuideProvider guidePage="home">
        {figure('1')}
        {figure(2)}
      </GuideProvider>
    </PortalHost>,
  );
  // Elements register in an effect and are measured when a guide chooses them, so they have to be
  // drawn before any guide starts.
  await expect.element(view.getByText('指标2')).toBeVisible();
  return view;
}
/**
 * What stands in init is laid over the chosen element, so it carries the text and the handlers of
 * its step.
 */
const explain = (elementKey: string | number, more = {}) => ({
  elementType: 'store-quota',
  elementKey,
  init: { desc: `说明${elementKey}`, ...more },
});

test('a guide leads from element to element in the order of its filters', async () => {
  const view = await homePage();
  const [left, end] = [vi.fn(), vi.fn()];
  const options: GuideOptions = {
    filterList: [explain('2'), explain(1)],
    onEachNodeGuideEnd: ({ desc }) => left(desc),
    onGuideEnd: nodes => end(nodes.map(({ desc }) => desc)),
  };
  // No element belongs to this page, so the guide ends before it is drawn and the manager is free
  // for the next one.
  guideManager.updateCurGuidePage('orders');
  await guideManager.startGuide(options);
  guideManager.updateCurGuidePage('home');
  // Nothing has the key 3. One element for two filters is too few by default, so no guide appears
  // at all.
  await guideManager.startGuide({ ...options, filterList: [explain(1), explain(3)] });
  expect(view.getByText('知道了').query()).toBeNull();

  await guideManager.startGuide(options);
  await expect.element(view.getByText('说明2')).toBeVisible();
  // One is the element on the page, the other its copy in the guide.
  expect(view.getByText('指标2').elements()).toHaveLength(2);
  await view.getByText('说明2').click();
  await expect.element(view.getByText('说明1')).toBeVisible();
  expect(left.mock.calls).toEqual([['说明2']]);
  pressBack();
  await expect.element(view.getByText('说明1')).not.toBeInTheDocument();
  // Leaving the last element calls onGuideEnd and not onEachNodeGuideEnd, so the count stays at
  // one.
  expect(left).toHaveBeenCalledOnce();
  expect(end.mock.calls).toEqual([[['说明2', '说明1']]]);
});

test('a guide waits for its button, and ends with its page', async () => {
  const view = await homePage();
  const [press, end] = [vi.fn(), vi.fn()];
  const steps = { onGuideElementClick: press, confirmEqualWithElementClick: true };
  guideManager.updateCurGuidePage('home');
  await guideManager.startGuide({
    filterList: [explain(1, steps), explain(2)],
    onlyConfirmCloseModal: true,
    onGuideEnd: end,
  });
  await view.getByText('说明1').click();
  expect(press).not.toHaveBeenCalled();
  await view.getByText('知道了').click();
  await expect.element(view.getByText('说明2')).toBeVisible();
  expect(press).toHaveBeenCalledOnce();
  // A change of page closes the guide past its onClose, which is why onGuideEnd isn't told.
  guideManager.updateCurGuidePage('orders');
  await expect.element(view.getByText('说明2')).not.toBeInTheDocument();
  expect(end).not.toHaveBeenCalled();
});

test('a page explains itself until the user has seen it all, and never again', async () => {
  const pages = ['甲', '乙'].map(text => <Text key={text}>{text}</Text>);
  const first = await screen(<GuideMask viewArr={pages} maskKey="seen" />);
  await first.getByText('知道了').click();
  await expect.element(first.getByText('乙')).toBeVisible();

  // The first mask was left on its second page. The key is stored only by the press on the last
  // one, so this mask begins again with the first.
  const second = await screen(<GuideMask viewArr={pages} maskKey="seen" />);
  await expect.element(second.getByText('甲')).toBeVisible();
  // The mask takes the back key and stays as it is.
  expect(pressBack()).toBe(true);
  await expect.element(second.getByText('甲')).toBeVisible();
  await second.getByText('知道了').click();
  await second.getByText('知道了').click();
  await expect.element(second.getByText('知道了')).not.toBeInTheDocument();

  const third = await screen(
    <>
      <GuideMask viewArr={pages} maskKey="seen" />
      <GuideMask viewArr={[<Text key="丙">丙</Text>]} maskKey="other" />
    </>,
  );
  await expect.element(third.getByText('丙')).toBeVisible();
  // The mask with the stored key draws nothing, so the only button belongs to the other one.
  expect(third.getByText('知道了').elements()).toHaveLength(1);
});
