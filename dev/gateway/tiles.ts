import type { AnswerOf, Operation } from '#/shell/common/operation';
import { pathOf } from '#/shell/sales/operation';
import type { SampleDriver } from '#dev/samples/people';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import type { Samples } from './sample';
import { createSampleAnswers, type Tables } from './sampleAnswers';

/** Asks the sample services of a run of their own as one person does, with what the app sends besides. */
export function askAs(
  tables: Tables,
  samples: Record<string, () => Promise<Samples>>,
  person: SampleDriver | SampleSalesperson,
  common: object,
) {
  const dataFor = createSampleAnswers(tables, samples);
  return <Operations extends Record<string, Operation>, Name extends keyof Operations & string>(
    operations: Operations,
    name: Name,
    request: object = {},
  ) =>
    dataFor(pathOf(name, operations[name]), { ...common, ...request }, () => person) as Promise<
      AnswerOf<Operations[Name]>
    >;
}

export interface Tile {
  /** The page that it opens, with its parameters. */
  route: string;
  params: Record<string, string>;
  title: string;
  value: number;
}

const LINKS = ['click_url', 'clickUrl', 'jump_content', 'jumpUrl'];
const VALUES = ['quota_value', 'quota_itme_value', 'current_value_format', 'value', 'format'];
const TITLES = ['show_name', 'quota_item_ch_name', 'quota_name', 'name', 'title'];

const firstOf = (record: Record<string, unknown>, fields: string[]) =>
  fields.map(field => record[field]).find(value => ['string', 'number'].includes(typeof value)) ?? '';

/** All tiles in an answer that show a number and open a page. Amounts of money and parts of 100 are numbers as well. */
export function tilesIn(answer: unknown): Tile[] {
  if (typeof answer !== 'object' || answer === null) return [];
  const record = answer as Record<string, unknown>;
  const inner = Object.values(record).flatMap(tilesIn);
  const [, route, query] = /^[\w-]+\/(\w+)(?:\?(.*))?$/.exec(String(firstOf(record, LINKS))) ?? [];
  const text = String(firstOf(record, VALUES)).replace(/[¥￥,]/g, '');
  const value = Number.parseFloat(text) * (text.includes('万') ? 10_000 : 1);
  if (!route || Number.isNaN(value)) return inner;
  const params = { ...Object.fromEntries(new URLSearchParams(query)), ...(record.click_params as object) };
  return [{ route, params, title: String(firstOf(record, TITLES)), value }, ...inner];
}
