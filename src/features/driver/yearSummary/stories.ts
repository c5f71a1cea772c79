/*
 * Turns the report into the stories between cover and title, as plain data without any drawing.
 * Three stories are told to everyone; income and team follow for the drivers they apply to.
 * Figures are wrapped as counts and names as names, so that the page can tell them from plain
 * text.
 */
import type { Figure } from '#/platform/numbers';
import type { AnnualReport } from './records';

/** Plain text, a figure that counts up, or a text that stands out like one. */
export type Part = string | { count: Figure } | { name: string };

export interface Line {
  parts: Part[];
  /** Begins with a coloured bar. */
  marked?: boolean;
  /** The room above it. */
  above?: number;
  /**
   * The page uses 28 if this is missing, and centres the bar by it.
   */
  lineHeight?: number;
}

export interface Story {
  image: string;
  heading: string;
  lines: Line[];
}

/**
 * Sets a new group of lines apart; other lines have 4 above them by default.
 */
const NEW_GROUP = 24;
const count = (amount: Figure) => ({ count: amount });
const name = (text: string) => ({ name: text });

/** The report names its year in its dates only. */
const yearOf = ({ maxHardDay }: AnnualReport) => /^\d{4}年/.exec(maxHardDay)?.[0] ?? '2021年';

/** What the report tells between its cover and the driver's title. */
export function storiesOf(report: AnnualReport): Story[] {
  // The year is cut from the start of `maxHardDay`: '2022年3月5日' gives '2022年'. An empty date, as
  // in the defaults, gives '2021年'.
  const greeting: Story = {
    image: 'page_2',
    heading: `hi, ${report.driverName}师傅, ${yearOf(report)}辛苦了`,
    lines: [
      { parts: [`${report.joinDate}，您加入了Fenmarl，`], marked: true },
      { parts: ['到今年您已经奋斗了', count(report.workDays), '天了'] },
      { parts: ['至今您已出车', count(report.taskTotalNum), '趟'], marked: true, above: NEW_GROUP },
      { parts: ['服务了', count(report.customerTotalNum), '家商户'] },
    ],
  };
  const deliveries: Story = {
    image: 'page_3',
    heading: '这一年，您送出了很多货',
    lines: [
      { parts: ['共出车', count(report.taskNum), '趟'], marked: true },
      { parts: ['共配送', count(report.taskDistanceNum), 'km'] },
      { parts: ['相当于绕地球', count(report.taskDistanceEarthCircle), '圈'] },
      { parts: ['送出了', count(report.packageNum), '个包裹'], marked: true, above: NEW_GROUP },
      { parts: ['可以装满', count(report.packageSwimmingPool), '个泳池'] },
      { parts: [`${report.maxHardDay}您最辛苦，`], marked: true, above: NEW_GROUP, lineHeight: 20 },
      {
        parts: [
          '共出车',
          count(report.maxHardWorkTime),
          '小时，服务',
          count(report.maxHardCustomerNum),
          '家商户',
        ],
        lineHeight: 25,
      },
    ],
  };
  const merchants: Story = {
    image: 'page_4',
    heading: '这一年，您服务了很多家店',
    lines: [
      {
        parts: [
          '今年共服务了',
          count(report.customerNum),
          '家商户，其中',
          name(report.regularCustomersName),
          '是你的老客户',
        ],
        marked: true,
        lineHeight: 25,
      },
      {
        parts: [
          '共有',
          count(report.goodAppraiseCustomerNum),
          '家商户对您的服务给予了肯定，',
          name(report.maxGoodAppraiseCustomerName),
          '觉得你的服务特别棒，共给了',
          count(report.maxGoodAppraiseCustomerNum),
          '次好评',
        ],
        marked: true,
        above: 20,
        lineHeight: 30,
      },
    ],
  };
  // The order here is the order of the pages, and the pager takes its length from it: three
  // stories, up to five for a team leader with an income of his own. Both flags must be the number
  // 1.
  return [
    greeting,
    deliveries,
    merchants,
    ...(report.isSelfSupport === 1 ? [incomeOf(report)] : []),
    ...(report.isMonitor === 1 ? [teamOf(report)] : []),
  ];
}

function incomeOf(report: AnnualReport): Story {
  const lines: Line[] = [{ parts: ['今年共收入了', count(report.freightTotal), '元运费'], marked: true }];
  // Goes through `Number`, so '1' as text counts as well.
  if (Number(report.freightRankShowType) === 1) {
    // The sign is a name, not a count: it stands out like the figure but doesn't count up.
    lines.push({ parts: ['高于全国', count(report.freightRankPercentage), name('%'), '的司机'] });
  }
  lines.push({ parts: ['共获得了', count(report.driverPrize), '元奖励'], marked: true, above: NEW_GROUP });
  // Compared without conversion: the text '1' leaves the rank out, and a test holds on to that.
  if (report.isDisplayDriverPrizeRank === 1) {
    lines.push({ parts: ['位于全市前', count(report.driverPrizeRank), '名'] });
  }
  return { image: 'page_5', heading: '这一年，您的辛苦没白费', lines };
}

/**
 * The size of the team is 25 if the answer lacks it, by the report's defaults.
 */
function teamOf(report: AnnualReport): Story {
  const lines: Line[] = [
    { parts: ['今年您一共带领了', count(report.driverNum), '个战友，'], marked: true },
    { parts: [name(report.maxWorkDaysDriverName), '是你最信赖的战友'] },
    {
      parts: ['整个班共履约了', count(report.stationPerformanceCustomerNum), '家商户，'],
      marked: true,
      above: NEW_GROUP,
    },
    { parts: ['完成了', count(report.stationVisitCustomerNum), '次拜访'] },
  ];
  // Fee and rank come as a pair: without the number 1 here, neither is told.
  if (report.monitorManageFeeRankShowType === 1) {
    lines.push(
      {
        parts: ['今年共收入了', count(report.monitorManageFee), '元班排长费用，'],
        marked: true,
        above: NEW_GROUP,
      },
      { parts: ['战胜了全国', count(report.monitorManageFeeRankPercentage), name('%'), '的班长'] },
    );
  }
  return { image: 'page_6', heading: '这一年，兄弟与您同行', lines };
}
