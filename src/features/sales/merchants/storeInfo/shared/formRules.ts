import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { storeInfoOperations } from '../operations';
import type { Bounds } from '../records';

const { getFormConfig, getBrannockConfig } = callsOf(storeInfoOperations);

/** What forms about stores offer, and what they ask for. */
export async function loadFormRules() {
  const [config, settings] = await Promise.all([getFormConfig(), getBrannockConfig()]);
  return { config, settings };
}

export type FormRules = Awaited<ReturnType<typeof loadFormRules>>;

/** What is wrong with a figure, in words. */
export function figureFault(name: string, value: Id | undefined, { min, max }: Partial<Bounds> = {}) {
  if (!Number.isInteger(Number(value))) return `${name}必须是整数`;
  if (!isEmpty(min) && Number(value) < Number(min)) return `${name}不能小于${min}`;
  if (!isEmpty(max) && Number(value) > Number(max)) return `${name}不能大于${max}`;
  return undefined;
}
