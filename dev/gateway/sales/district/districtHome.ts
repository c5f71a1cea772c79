/*
 * Fills the home page of a district with its sales figures, the contest, today's deliveries and
 * the target of the day. Sales come from salesOf and are shown through the shared sections, whose
 * first figures go to the top card and the others to the card below. The contest and the
 * deliveries are asked from the handlers of their own pages, so that the home page shows the same
 * numbers as they do.
 */
import dayjs, { type Dayjs } from 'dayjs';
import type { TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { leagueHomeOperations } from '#/features/sales/competitions/league/operations';
import { districtHomeOperations } from '#/features/sales/district/districtHome/operations';
import { deliveryOperations } from '#/features/sales/trade/orders/deliveries/operations';
import config from '#config';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';
import { figuresOf, money, type Sales, salesOf, sections } from './figures';

const image = (name: string) => `${config.IMG_PREFIX}/${name}.png`;

function changeOf(name: string, { amount }: Sales, before: Sales) {
  // 1200 after 1000 gives 20.0% and a trend of 1. If nothing was sold before, the change is set to
  // 0 rather than dividing by zero. The sign is taken before rounding, so 0.04 reads 0.0% but
  // still points up.
  const change = before.amount ? (100 * (amount - before.amount)) / before.amount : 0;
  return { name, format: `${change.toFixed(1)}%`, trend: Math.sign(change) };
}

/** The states of deliveries, and of those that may come late, as their filter knows them. */
const [LOADING, UNDER_WAY, ARRIVED] = [1, 2, 3];
const LATE = 2;

const analysis = { jump_type: 'page', jump_content: 'DISTRICT/ViewSalesVolume' };

export default (run: SampleRun): Handlers => {
  /** The contest of the season, as its own page tells it. */
  async function contest(person: SampleSalesperson): Promise<TemplateCard> {
    // Serves both as the question and as the card's jump_params, so the page that opens gets the
    // same event as the card.
    const league = { event_name_en: 'spring_league' };
    const { games_detail = [], ...season } = await run.ask(
      leagueHomeOperations,
      'getPkInfoByEventName',
      league,
      person,
    );
    const total = games_detail.reduce((sum, { pk_value }) => sum + Number(pk_value), 0);
    // Each side is rounded by itself: 300 and 200 become 60 and 40, but 1 and 7 become 13 and 88.
    // While both values are 0 the total is replaced by 1, and both rates are 0.
    const rates = games_detail.map(({ pk_value }) => Math.round((100 * Number(pk_value)) / (total || 1)));
    // The first entry is shown as the own side and the second as the opponent, so the answer has
    // to hold both, in this order.
    const [self, other] = games_detail;
    return {
      template: 'PkChallenge',
      img: image('pk_combat'),
      data: {
        season_name: season.season_name,
        event_name: season.event_name,
        challenge_date: season.time_range,
        self_name: self.object_name,
        other_name: other.object_name,
        self_rate: rates[0],
        other_rate: rates[1],
        challenge_status: 6,
      },
      jump_type: 'page',
      jump_content: 'V-IRE/ViewPKLeagueMsgDisplay',
      jump_params: league,
    };
  }

  /** Today's deliveries, as their own page lists them. */
  async function deliveries(body: RequestBody, person: SampleSalesperson) {
    // The filter is put after the body and replaces one that came with the request. Only the count
    // of the answer is used, not its rows.
    const count = async (filter: Record<string, number[]>) => {
      const { total_unique_count } = await run.ask(
        deliveryOperations,
        'getTmsList',
        { ...body, filter },
        person,
      );
      return Number(total_unique_count);
    };
    const [all, arrived] = [await count({}), await count({ state: [ARRIVED] })];
    // Asking only for the states before arrival keeps late deliveries apart from the arrived ones.
    // Both can then be subtracted from the total without counting any twice: 20 in all, 8 arrived
    // and 3 late leave 9 to be delivered.
    const late = await count({ state: [LOADING, UNDER_WAY], late: [LATE] });
    return [
      { name: '总单数', value: all },
      { name: '待送达', value: all - arrived - late },
      { name: '已送达', value: arrived },
      { name: '可能晚到', value: late },
    ];
  }

  return salesAnswersTo(districtHomeOperations, {
    getCoreData(body, person) {
      // Without an end, salesOf covers just the one day.
      const on = (day: Dayjs) => salesOf(run, sellersFor(body, person), day);
      const day = dayjs(body.date_start);
      const sales = on(day);
      // The order of sections decides what is on top: the first figure of the first section gives
      // the card its title, and those of the other sections follow after the two changes.
      const [main, ...others] = Object.values(sections).map(section => figuresOf(section, sales)[0]);
      // A day is compared with the day before and with the same weekday of the week before.
      const trends = [
        changeOf('日环比', sales, on(day.subtract(1, 'day'))),
        changeOf('周同比', sales, on(day.subtract(1, 'week'))),
      ];
      return {
        card_list: [{ template: 'IndexTopCard', title: main.name, data: [main, ...trends, ...others] }],
      };
    },
    async getDashboard(body, person) {
      const sellers = sellersFor(body, person);
      // These cards show the present day, whereas getCoreData goes by date_start.
      const today = dayjs();
      const sales = salesOf(run, sellers, today);
      // Runs from seven days ago to yesterday and leaves out today, whose sales are still growing.
      // 70 000 in these days makes a target of 10 000.
      const target = salesOf(run, sellers, today.subtract(7, 'day'), today.subtract(1, 'day')).amount / 7;
      // The sales card skips the first figure of each section, as the top card from getCoreData
      // already has it. The percentage divides by 1 when the target is 0.
      return {
        card_list: [
          {
            template: 'CardSlide',
            data: [
              await contest(person),
              {
                template: 'Banner',
                title: '周年庆',
                img: image('campaign'),
                jump_type: 'web',
                jump_content: `${config.CRM_MOBILE}/knowledges/723`,
              },
            ],
          },
          { template: 'IndexTms', title: '今日配送', data: await deliveries(body, person) },
          {
            template: 'DataDisplay',
            title: '经营数据',
            ...analysis,
            data: Object.values(sections).flatMap(section => figuresOf(section, sales).slice(1)),
          },
          {
            template: 'TargetInfo',
            jump_content: analysis.jump_content,
            data: [
              {
                target_name: '下单额',
                quota_name: '今日下单额',
                target_value_format: money(target),
                current_value_format: money(sales.amount),
                complete_percent: (100 * sales.amount) / (target || 1),
                unit_name: '元',
                time_format: '目标为前7天的日均下单额',
                ...analysis,
              },
            ],
          },
        ],
      };
    },
  });
};
