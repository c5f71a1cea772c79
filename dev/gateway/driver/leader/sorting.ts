import dayjs from 'dayjs';
import { sortingOperations } from '#/features/driver/leader/sorting/operations';
import type { SortFilterAnswer, SortShortageEntry } from '#/features/driver/leader/sorting/records';
import { pastMoment } from '#dev/samples/dates';
import { goods } from '#dev/samples/goods';
import { linkTo } from '#dev/samples/links';
import { stationFilter, stations } from '#dev/samples/team';
import { answersTo, pageOf, Refusal } from '../../sample';

export const sampleParams = { ViewSortDetail: { lackId: 1 } };

const lacks = goods.map((item, index) => ({
  lackId: index + 1,
  item,
  station: stations[index % stations.length],
  planned: 6 + index,
  missing: 1 + (index % 3),
}));

/** A shortage waits until the leader approves it. */
export default () => {
  const approved = new Set<number>();

  function entryOf({ lackId, item, station, planned, missing }: (typeof lacks)[number]): SortShortageEntry {
    const isApproved = approved.has(lackId);
    const detail = linkTo(`ViewSortDetail?lackId=${lackId}`);
    const approve = { actionType: 'approval', actionContent: { lackId } };
    return {
      header: {
        name: item.name,
        desc: item.spec,
        labels: [{ name: isApproved ? '已审核' : '待审核', colorType: isApproved ? 3 : 2 }],
      },
      quotas: {
        data: [
          { key: '站点', value: station.stationRegionName },
          { key: '应分', value: planned + item.unit },
          { key: '实分', value: planned - missing + item.unit },
          { key: '缺货', value: missing + item.unit },
        ],
      },
      opInfo: {
        data: [
          { name: '分拣明细', buttonType: 'ghost-primary', ...detail },
          ...(isApproved ? [] : [{ name: '审核通过', buttonType: 'primary', ...approve }]),
        ],
      },
    };
  }

  return answersTo(sortingOperations, {
    getSortFliterData: (): SortFilterAnswer => ({
      titleName: '分拣缺货',
      filterData: stationFilter,
    }),

    getLackList: ({ filter, ...page }) => {
      const [wanted] = JSON.parse(filter).station?.stationRegionId ?? [];
      const found = lacks.filter(({ station }) => !wanted || station.stationRegionId === wanted);
      return { lackList: pageOf(found, page).map(entryOf) };
    },

    getSortDetail: ({ lackId }) => ({
      titleName: lacks.find(lack => lack.lackId === Number(lackId))?.item.name,
      taskList: ['马师傅', '胡师傅'].map((titleName, index) => ({
        titleName,
        time: pastMoment(dayjs(), `0${4 + index}:00`),
      })),
    }),

    monitorApproval: ({ lackId }) => {
      if (approved.has(lackId)) throw new Refusal('该缺货已审核，请刷新列表');
      approved.add(lackId);
    },
  });
};
