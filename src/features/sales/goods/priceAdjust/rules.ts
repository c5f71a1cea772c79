import { fromJson } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { priceAdjustOperations } from './operations';
import type { Rules } from './shared/prices';

const { getTextConfig } = callsOf(priceAdjustOperations);

/** The rules that the service stores under a key. */
export async function rulesOf(key: string) {
  const texts = await getTextConfig({ tool_item_key: [key] });
  return fromJson<Rules>(texts[key]) ?? {};
}
