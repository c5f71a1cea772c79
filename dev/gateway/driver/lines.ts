import dayjs from 'dayjs';
import { operations } from '#/features/driver/lines/operations';
import type { SiteFilterAnswer } from '#/features/driver/lines/records';
import { linkTo } from '#dev/samples/links';
import { stationFilter, teamTaskbills } from '#dev/samples/team';
import { answersTo } from '../sample';

/** How the task bills of a day are spread over the sites. */
export default () =>
  answersTo(operations, {
    queryArrangeRouteFilter: ({ deliveryDate }): SiteFilterAnswer => ({
      titleName: `${dayjs(deliveryDate).format('M月D日')}排线`,
      filterData: stationFilter,
    }),

    queryArrangeRouteSummary: ({ deliveryDate, filter }) => {
      const [wanted] = JSON.parse(filter ?? '{}').station?.stationRegionId ?? [];
      const taskbills = teamTaskbills(dayjs(deliveryDate).unix()).filter(
        ({ station }) => !wanted || station.stationRegionId === wanted,
      );
      const visits = taskbills.flatMap(({ merchants }) => merchants).length;
      return {
        siteData: {
          titleName: wanted ? taskbills[0].station.stationRegionName : '全部站点',
          quotas: {
            data: [
              { name: '线路', current: taskbills.length, unit: '条' },
              { name: '商户', current: visits, unit: '家' },
            ],
          },
          subQuotas: [
            { name: '总重量', total: `${visits * 46}公斤` },
            { name: '总体积', total: `${(visits * 0.21).toFixed(1)}方` },
            {
              name: '司机',
              total: new Set(taskbills.map(({ driverName }) => driverName)).size,
            },
            { name: '平均里程', total: '38公里' },
          ],
        },
        handleButtons: {
          data: [
            {
              name: '配送监控',
              buttonType: 'ghost-primary',
              ...linkTo('ViewMonitor'),
            },
            {
              name: '提醒排线',
              buttonType: 'primary',
              actionType: 'toast',
              actionContent: '已提醒排线员',
            },
          ],
        },
      };
    },
  });
