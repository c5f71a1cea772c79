import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { mineOperations, type RankQuery, type RankTitle } from './operations';

const { getRankList, showRank } = callsOf(mineOperations);

const usual: RankQuery = { range: 'whole_country', date: 'the_week', quota: 'valid_sku' };

/** The tabs of a ranking; each has others below it, and those have filters. */
const tabsOf = (titles: readonly RankTitle[]) =>
  titles.map(({ name, name_en, list = [] }) => ({
    label: name,
    value: name_en,
    item: list.map(({ name, name_key, list: filters = [] }) => ({
      label: name,
      value: name_key,
      filter: filters.map(filter => ({ label: filter.name, value: filter.name_en, item: filter })),
    })),
  }));

/** A ranking of salespeople, by what its tabs let the user choose. They come with the first answer and stay. */
export function rankList() {
  let titles: RankTitle[] = [];
  return new Answer(async (query: RankQuery = usual) => {
    const rank = await getRankList(query);
    if (titles.length === 0) titles = rank.data?.titles ?? [];
    return { rank, rankTabs: tabsOf(titles) };
  });
}

/** Whether the user may see rankings. */
export const isRankShown = async () => Boolean((await showRank()).rank_is_show);
