import type { TracerState } from './state';

/** Page and click ids are numbers other than 0, also as texts. */
export const isId = (value: unknown) => Boolean(Number(value));

/**
 * The parts of a position code: "n", page id, click id and a fourth part. Callers give the last ones only, and
 * the page on screen fills in the rest.
 */
export function spmParts({ currentPage, log }: TracerState, spm = '0.0', pageId: number | string = 0) {
  const parts = spm.split('.').filter(part => {
    if (!part) log('spm deler 参数错误!!!', spm);
    return part;
  });
  if (parts.length === 1) parts.push('0');
  if (parts.length > 4 || !/\d/.test(parts[0] ?? '')) return parts;
  const base = ['n', String((isId(pageId) && pageId) || currentPage.page_id || 0), '0', '0'];
  return [...base.slice(0, -parts.length), ...parts];
}
