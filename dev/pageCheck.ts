import { expect } from 'vitest';
import { host } from '#/platform/host';
import { ANSWER, type Route } from '#/platform/navigation';
import { sampleParams } from './gateway/sampleParams';
import { hostSimulator } from './simulator/hostSimulator';
import { guardOpen } from './testing';

const TITLE_BAR_END = 24 + 44;
/** What turns while a page loads, and the watermark. */
const NO_CONTENT = '[role=progressbar], [aria-hidden=true]';

function isContent(element: Element) {
  // Some pages only search, and have the field for it in place of a title.
  if (element.matches('input, textarea')) return true;
  const hasText = [...element.childNodes].some(node => node.nodeType === Node.TEXT_NODE);
  const { top, height } = element.getBoundingClientRect();
  return (
    (hasText || element.matches('img, svg, canvas, video, iframe')) &&
    top + height / 2 > TITLE_BAR_END &&
    !element.closest(NO_CONTENT)
  );
}

/** Opens a feature's pages with their sample parameters, and sees that each stays and shows more than its title. */
export async function checkPages(
  module: 'DRIVER' | 'V-IRE',
  routes: object,
  { visibleRoute }: { visibleRoute(): Route | undefined },
) {
  const visible = () => visibleRoute()?.routeName;
  for (const page of Object.keys(routes)) {
    // Some pages close when nobody waits for their choice.
    hostSimulator.start(module, { page, ...(await sampleParams(module, page)), [ANSWER]: () => {} });
    await expect.poll(visible).toBe(page);
    const showsContent = () => [...document.querySelectorAll('.phone-screen *')].some(isContent);
    await expect.poll(showsContent, { message: `${page} shows more than its title` }).toBe(true);
    // A page that lacks a parameter closes as soon as it may.
    await guardOpen();
    await new Promise(resolve => setTimeout(resolve));
    const isOpen = hostSimulator.state().containers.length > 0 && visible() === page;
    expect(isOpen, `${page} stays`).toBe(true);
    host.closeContainer();
  }
}
