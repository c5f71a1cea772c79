import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { activityOperations, type OfCampaign } from '../operations';
import type { BonusLine, BonusMerchant, BonusStep, BonusSteps } from '../records';

const calls = callsOf(activityOperations);

/** The campaign has run twice, each time with operations of its own. */
const editions = {
  first: {
    getBdSalaryList: calls.getBdSalaryList,
    getCompanyOpenDetail: calls.getCompanyOpenDetail,
    getPopData: calls.getPopData,
    toReach: '8月9日-8月15日米类达标3频可获得奖励',
  },
  second: {
    getBdSalaryList: calls.getBdSalaryListV2,
    getCompanyOpenDetail: calls.getCompanyOpenDetailV2,
    getPopData: calls.getPopDataV2,
    toReach: '8月12日-8月21日蛋类达标3频可获得奖励',
  },
};

/** What is asked of, and told in, the edition that a page is about. */
export const editionOf = (pageType = 'FoxHunt') => editions[pageType === 'FoxHunt' ? 'first' : 'second'];

type Figures = Omit<Awaited<ReturnType<typeof calls.actCompanyList>>, 'companies'>;

/** The merchants of a campaign, with what the service tells of all of them. */
export const bonusMerchants = (params: OfCampaign) =>
  new PagedList<BonusMerchant, undefined, Figures>({
    pageSize: 5,
    end: 'empty page',
    load: async ({ pageSize: limit, offset }) => {
      const { companies: rows, ...figures } = await calls.actCompanyList({ limit, offset, ...params });
      return { rows, rest: figures };
    },
  });

/** All bonuses that a salesperson has earned in an edition. */
export const earnedBonuses = (pageType: string | undefined, params: OfCampaign) =>
  new PagedList<BonusLine>({
    end: 'empty page',
    load: async ({ pageNum }) =>
      (await editionOf(pageType).getBdSalaryList({ page_num: pageNum, ...params })).list,
  });

/** The step that a merchant is at, else his first one. */
export const currentStep = ({ process_list = [] }: BonusSteps) =>
  Math.max(
    process_list.findIndex(({ status }) => Number(status) === 1),
    0,
  );

export function stepText({ status }: BonusStep, pageType?: string) {
  const texts: Record<number, string> = {
    1: editionOf(pageType).toReach,
    2: '已获得 15元 奖金',
    3: '未获得奖金',
    4: '当前无法获取奖金',
  };
  return texts[Number(status)] ?? '';
}
