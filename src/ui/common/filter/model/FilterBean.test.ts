/*
 * Exercises the tab model through FilterBean: header texts and counts, the way to the service form
 * and back, defaults and reset, incomplete data, and ranges at their limits. A table holds for
 * each tab its data, a choice and the header text and count expected for it. The header test and
 * the service test both use that table, so a new row is covered by both. The other tests build
 * small data of their own.
 */
import { beforeAll, expect, test } from 'vitest';
import { logUtils } from '../../logUtils';
import { FilterBean } from './FilterBean';
import type { FilterCategory, FilterData, FilterTab, TabChoice } from './types';

// void discards the result of the call, because vitest would take a returned function for a
// teardown.
beforeAll(() => void logUtils.setLogOpen(false));

/**
 * The keys are the numbers 1 to 3, which the service test later turns into texts.
 */
const [a, b, c] = ['A', 'B', 'C'].map((label, index) => ({ key: index + 1, label }));
const menu = [a, b, c];
const group = { key: 'g', label: '组', multi: true, menu };

/**
 * One question for each kind of category; boxes has no type and so is treated as the default one.
 */
const categories: FilterCategory[] = [
  { key: 'boxes', multi: true, menu },
  { key: 'steps', type: 'step', menu },
  { key: 'range', type: 'drag', min: 0, max: 100, unit: '元', releaseMin: true, releaseMax: true },
  { key: 'areas', type: 'sort', multi: true, menu: [{ key: 'east', label: '东', menu }] },
  { key: 'days', type: 'date' },
];
const range = { start: 0, end: 80, releaseMin: true, releaseMax: false, unit: '元' };
/**
 * The days are in reverse order: the header has to sort them, while the service form has to bring
 * them back in this order.
 */
const answers = {
  boxes: [a, c],
  steps: { startItem: b, endItem: c },
  range,
  areas: { active: { east: [b] } },
  days: ['2026-03-02', '2026-03-01'],
};

/** A tab, a choice in it, and how the header tells of it. */
const tabs: Record<string, [FilterTab, TabChoice, string, number]> = {
  base: [
    { type: 'base_filter', label: '', data: [group, { ...group, key: 'h' }] },
    { g: [a, b], h: [c] },
    'A,B/C',
    3,
  ],
  sort: [{ type: 'sort_filter', label: '', data: [group] }, { category: group, item: b }, '按组B排序', 1],
  multi: [{ type: 'multi_filter', label: '', data: group }, [a, c], 'A/C', 2],
  select: [{ type: 'select_filter', label: '', data: group }, { itemIndex: 1, item: b }, 'B', 0],
  date: [
    { type: 'date_filter', label: '', data: { key: 'd' } },
    ['2026-03-01', '2026-03-01'],
    '2026年03月01日',
    1,
  ],
  zero: [{ type: 'level_zero', label: '', data: categories[2] }, range, '<0到80元', 1],
  one: [
    { type: 'level_one', label: '', data: categories },
    answers,
    'A/C/B到C/<0到80元/B/2026年03月01日 - 2026年03月02日',
    6,
  ],
  two: [
    { type: 'level_two', label: '', data: [{ label: '', category: [categories[0]] }] },
    { index0: { isFold: false, active: { boxes: [b] } } },
    'B',
    1,
  ],
};
/**
 * The row name becomes the tab key, so data, choices and header entries can be matched by it.
 */
const data: FilterData = Object.fromEntries(Object.entries(tabs).map(([key, [tab]]) => [key, tab]));
const active = Object.fromEntries(Object.entries(tabs).map(([key, [, choice]]) => [key, choice]));

test.each(Object.entries(tabs))(
  'the header tells what is chosen in a tab: %s',
  (key, [, , name, activeCount]) => {
    expect(new FilterBean({ data, active }).headerStatus()[key]).toMatchObject({ name, activeCount });
    // An empty object is a given choice, so no defaults step in here.
    expect(new FilterBean({ data, active: {} }).headerStatus()[key]).toMatchObject({
      name: '',
      activeCount: 0,
    });
  },
);

test('the form that goes to the service brings every choice back, although its keys became texts', () => {
  const sent = JSON.stringify(new FilterBean({ data, active }).serverActive);
  // Quotes digits that stand alone before a comma or a closing bracket: [1,3] becomes ["1","3"],
  // while "80" and the dates stay as they are.
  const serverActive = JSON.parse(sent.replace(/\b(\d)\b(?=[,\]])/g, '"$1"'));
  expect(new FilterBean({ data, active: {}, serverActive }).active).toEqual(active);
});

test('without a choice the defaults are chosen, and a reset brings them back', () => {
  const chosen = { ...b, isDefault: true };
  const tab: FilterTab = { type: 'multi_filter', label: '', data: { ...group, menu: [a, chosen] } };
  const bean = new FilterBean({ data: { tab } });
  expect(bean.active).toEqual({ tab: [chosen] });
  // Moves the choice to another item first, so that the reset has something to undo.
  expect(bean.updateActive('tab', [a]).resetTargetTabActiveToDefault('tab').active).toEqual({
    tab: [chosen],
  });
});

test('tabs whose menus or data are missing have nothing to choose', () => {
  const types = ['base_filter', 'sort_filter', 'multi_filter', 'flat_filter', 'select_filter'] as const;
  // Base and sort tabs take a list of groups, the others a single one; none of these groups has a
  // menu.
  const empty = types.map(type => [
    type,
    { type, label: type, data: /base|sort/.test(type) ? [{ key: type }] : { key: type } },
  ]);
  const bare = ['level_one', 'level_zero', 'date_filter'].map(type => [type, { type, label: type }]);
  // The entry without a value stands for a tab that is named but not described.
  const bean = new FilterBean({ data: Object.fromEntries([...empty, ...bare, ['unknown', undefined]]) });
  // Five types without menus and three without data make eight; the undefined tab is dropped and
  // adds no ninth name.
  expect(Object.values(bean.headerStatus()).map(({ name }) => name)).toEqual(Array(8).fill(''));
});

test.each([
  { chosen: { start: 0, end: 100 }, text: '' },
  { chosen: { start: 0, end: 0 }, text: '' },
  { chosen: { start: 10, end: 100 }, text: '10元到100元' },
])('a range counts when it leaves something out: $chosen', ({ chosen, text }) => {
  // Without min and max the limits are 0 and 100. So 0 to 100 leaves nothing out, 0 to 0 counts as
  // unset, and 10 to 100 differs at its start.
  const price: FilterTab = { type: 'level_zero', label: '', data: { type: 'drag', unit: '元' } };
  expect(new FilterBean({ data: { price }, active: { price: chosen } }).getActiveDesc('price')).toBe(text);
});
