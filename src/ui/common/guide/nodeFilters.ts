import { isEmpty, same, within } from '#/platform/functions';
import { frameOf } from '#/platform/ui/frameOf';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../layout/measures';
import type { GuideFilter, GuideNode } from './types';

/** Whether the element is on the screen, inside the bounds of its own or else of the filter. */
export async function isValidPosition(filter: GuideFilter, node: GuideNode) {
  const view = node.elementWrapperRef?.current;
  // A view that leaves the page meanwhile may never be measured.
  const place = view && (await within(1000, frameOf(view)));
  if (!place) return false;
  const bound = (name: `${'min' | 'max'}VisiblePage${'X' | 'Y'}`, otherwise: number) =>
    node[name] || filter[name] || otherwise;
  return (
    place.x >= bound('minVisiblePageX', 0) &&
    place.x <= bound('maxVisiblePageX', DEVICE_WIDTH) &&
    place.y >= bound('minVisiblePageY', 0) &&
    place.y <= bound('maxVisiblePageY', DEVICE_HEIGHT)
  );
}

export const isNodeItemValidWitCommonFilter = async (filter: GuideFilter, node: GuideNode) =>
  (isEmpty(filter.guidePage) || filter.guidePage === node.guidePage) && isValidPosition(filter, node);

export const isNodeItemValid = async (filter: GuideFilter, node: GuideNode) =>
  (isEmpty(filter.elementType) || filter.elementType === node.elementType) &&
  (filter.elementData === undefined || filter.elementData === node.elementData) &&
  (isEmpty(filter.elementKey) || same(filter.elementKey, node.elementKey)) &&
  isNodeItemValidWitCommonFilter(filter, node);
