/*
 * Renders a gallery page as a stack of Sample blocks, with fixed data at module level feeding the
 * district and level components. Samples that need state of their own sit in small components, so
 * a tap in one sets state there and not in the page. The exception is the fold of the Arrow, which
 * the page holds itself. Nothing is fetched or stored, and state is lost when the page unmounts.
 */
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { WorkbenchTabs } from '#/features/sales/district/workbench/WorkbenchTabs';
import { MessageCell } from '#/features/sales/start/messages/shared/MessageCell';
import { UnreadBadge } from '#/features/sales/start/messages/shared/UnreadBadge';
import { imgUrl } from '#/platform/images';
import { Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Blue } from '#/ui/sales/Blue';
import { Calendar, type CalendarHandle } from '#/ui/sales/calendar/Calendar';
import { Alert } from '#/ui/sales/district/Alert';
import { Arrow } from '#/ui/sales/district/Arrow';
import { DataGrid } from '#/ui/sales/district/DataGrid';
import { Grid } from '#/ui/sales/district/Grid';
import { Tabs } from '#/ui/sales/district/Tabs';
import { LogoSequence, MineSequence, Sequence } from '#/ui/sales/levels/badges';
import { progressColor } from '#/ui/sales/levels/colors';
import { LevelTag } from '#/ui/sales/levels/LevelTag';
import { Progress } from '#/ui/sales/levels/Progress';
import { Rain } from '#/ui/sales/levels/Rain';
import { Rotate } from '#/ui/sales/levels/Rotate';
import { Separate } from '#/ui/sales/Separate';
import { Timeout } from '#/ui/sales/Timeout';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { Sample } from './Sample';

/**
 * Pairs of name and ready-formatted value. The name doubles as the React key in `figures`, so two
 * entries must not share one.
 */
const values = [
  ['下单金额', '12.86万'],
  ['下单商户', '386'],
  ['新开商户', '15'],
  ['拜访次数', '1,024'],
  ['动销品类', '48'],
  ['售后率', '0.82%'],
  ['毛利率', '12.4%'],
  ['客单价', '333.2'],
  ['流失商户', '6'],
  ['预警商户', '21'],
];

/**
 * Returns an array of elements rather than a component, so a caller can cut it: the Grid sample
 * takes the first five of the ten, the DataGrid sample takes them all. `nameColor` falls back to
 * `color`, so `figures('#FFFFFF')` paints value and name white, while `figures('#333333',
 * '#666666')` sets them apart.
 */
const figures = (color: string, nameColor = color) =>
  values.map(([name, value]) => (
    <View key={name} style={{ alignItems: 'center', paddingVertical: 8 }}>
      <Text style={{ fontSize: 16, fontWeight: 'bold', color }}>{value}</Text>
      <Text style={{ fontSize: 10, color: nameColor }}>{name}</Text>
    </View>
  ));

/**
 * Month state flows both ways here: the calendar reports the month it shows through
 * `onMonthChanged`, and the link below drives it through the ref.
 */
function OrderDays() {
  // Null until the calendar has mounted, hence the `?.` in the press handler.
  const calendar = useRef<CalendarHandle>(null);
  // Empty until the calendar first reports a month, so the link starts as 上月 with nothing after
  // it.
  const [shown, setShown] = useState('');
  // A day that belongs to a neighbouring month keeps its 36-high cell but gets no text, so the
  // rows stay aligned. `date() % 6` is 0 for 6, 12, 18, 24 and 30, which turn blue; other days are
  // grey.
  return (
    <>
      <Calendar
        ref={calendar}
        start={dayjs().subtract(1, 'month')}
        onMonthChanged={month => setShown(month.format('YYYY-MM'))}
        renderItem={({ item, month }) => (
          <View style={{ height: 36, alignItems: 'center' }}>
            {item.isSame(month, 'month') && (
              <Text style={{ color: item.date() % 6 ? '#333333' : '#3072F6' }}>{item.date()}</Text>
            )}
          </View>
        )}
      />
      <TouchableOpacity onPress={() => calendar.current?.scrollToMonth(dayjs().subtract(1, 'month'))}>
        <Text style={{ color: '#3072F6' }}>{`上月 ${shown}`}</Text>
      </TouchableOpacity>
    </>
  );
}

/**
 * The Alert is mounted only while `shown` is true. Its sentence is repeated 16 times to give a
 * body long enough to show how the dialog treats tall content.
 */
function Explained() {
  const [shown, setShown] = useState(false);
  // Serves both confirming and closing, since neither has anything to save.
  const hide = () => setShown(false);
  return (
    <View style={{ height: 640, alignItems: 'flex-start', justifyContent: 'center' }}>
      <TouchableOpacity onPress={() => setShown(!shown)}>
        <Text style={{ color: '#3072F6' }}>指标说明</Text>
      </TouchableOpacity>
      {shown && (
        <Alert title="指标说明" onConfirm={hide} onClose={hide}>
          <Text style={{ paddingHorizontal: 16, lineHeight: 22 }}>
            {'下单商户：当日至少有一笔有效订单的商户，取消的订单不计入。'.repeat(16)}
          </Text>
        </Alert>
      )}
    </View>
  );
}

/**
 * Built once when the module loads, so Rain gets the same array on each render. '02' becomes an
 * image source for `ribbon/coloured_ribbon02`.
 */
const ribbons = ['02', '05', '09', '14'].map(number => ({ uri: imgUrl(`ribbon/coloured_ribbon${number}`) }));

/**
 * Tapping the badge mounts Rain over the whole box, and the end of its animation unmounts it. That
 * reset is what lets the next tap mount a new Rain and start again; a tap while it is already
 * falling sets `true` over `true` and changes nothing.
 */
function Celebration() {
  const [rains, setRains] = useState(false);
  return (
    <View style={{ height: 240, alignItems: 'center', justifyContent: 'center', backgroundColor: '#3C394B' }}>
      <Rotate durationPerCircle={5000} style={{ position: 'absolute' }}>
        <Text style={{ fontSize: 120, color: '#FFC300' }}>✷</Text>
      </Rotate>
      <TouchableOpacity onPress={() => setRains(true)}>
        <LogoSequence type="congratulate" level="P3-2" style={{ width: 80, height: 80 }} />
      </TouchableOpacity>
      {rains && (
        <Rain
          imgs={ribbons}
          count={35}
          duration={8000}
          style={{ position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 }}
          onAnimationEnd={() => setRains(false)}
        />
      )}
    </View>
  );
}

/**
 * Switching tabs moves only the active index; the message and badges below stay the same. The
 * three badges differ in input: a count, the same count of 12 above a `maxBadge` of 9, and a bare
 * `true` with no number at all.
 */
function Todos() {
  const [open, setOpen] = useState(0);
  return (
    <>
      <WorkbenchTabs
        tabs={[{ name: '任务', badge: 5 }, { name: '审批' }]}
        activeIndex={open}
        onPressTab={setOpen}
      />
      <MessageCell newTag title="售后任务" subTitle="望京小腰的投诉待处理" date="刚刚" onPress={() => {}} />
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <UnreadBadge badge={12} rightTop={false} />
        <UnreadBadge badge={12} maxBadge={9} rightTop={false} />
        <UnreadBadge badge rightTop={false} />
      </View>
    </>
  );
}

const tabs = [{ title: '本日' }, { title: '本周' }, { title: '本月' }];

/** What the district manager's pages and the growth pages are made of. */
export default function SalesDistrict() {
  // Kept in the page, so a toggle runs this whole function again, including the `Date.now()` sum
  // in the Timeout sample.
  const [unfolded, setUnfolded] = useState(false);
  // Timeout takes its end in seconds, as a number or a string, which is why `Date.now()` is
  // divided by 1000. The first one ends 101 * 3600 + 125 = 363725 seconds after the render, that
  // is 101 hours, 2 minutes and 5 seconds, so its hours exceed four full days. The second has a
  // fixed end that is already past and an empty title.
  return (
    <>
      <Sample name="PageHeader, dark">
        <PageHeader dark title="高新区销售额" right={<Text style={{ color: '#FFFFFF' }}>说明</Text>} />
      </Sample>
      <Sample name="Tabs, Separate, Arrow">
        <Tabs tabs={tabs} initialTab={1} onPreessTab={console.log} />
        <Separate spacing={16} />
        <TouchableOpacity onPress={() => setUnfolded(!unfolded)}>
          <Arrow text="成都市高新区天府大道北段一号片区" selected={unfolded} style={{ width: 160 }} />
        </TouchableOpacity>
      </Sample>
      <Sample name="WorkbenchTabs, MessageCell, UnreadBadge">
        <Todos />
      </Sample>
      <Sample name="Timeout">
        <Timeout endTime={Date.now() / 1000 + 101 * 3600 + 125} />
        <Timeout endTime="1714953600" title="" />
      </Sample>
      <Sample name="Grid, Blue">
        <View>
          <Blue />
          <Grid column={4} lineSpacing={8}>
            {figures('#FFFFFF').slice(0, 5)}
          </Grid>
        </View>
      </Sample>
      <Sample name="DataGrid">
        <DataGrid showPagination lineSpacing={8} style={{ paddingBottom: 33 }}>
          {figures('#333333', '#666666')}
        </DataGrid>
      </Sample>
      <Sample name="Calendar">
        <OrderDays />
      </Sample>
      <Sample name="Sequence, MineSequence, LogoSequence">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
          <Sequence level="P2-3" style={{ width: 117 }}>
            <Text style={{ margin: 8, color: '#FFFFFF' }}>P2-3</Text>
          </Sequence>
          <LogoSequence level="P2-3" style={{ width: 48, height: 48 }} />
        </View>
        <MineSequence level="M1-2">
          <Text style={{ margin: 12, color: '#FFFFFF' }}>M1-2 区域经理</Text>
        </MineSequence>
      </Sample>
      <Sample name="LevelTag">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {['P1-2', 'P2-3', 'P4-1', 'P5', 'M1-4'].map(level => (
            <LevelTag key={level} level={level} />
          ))}
          <LevelTag level="P3-2" text="P3-2高级销售·拟定" />
        </View>
      </Sample>
      <Sample name="Progress">
        <Progress percent={64} />
        <Progress
          percent={18}
          height={6}
          style={{ backgroundColor: progressColor('P3-2') }}
          barStyle={{ backgroundColor: '#FFFFFF' }}
        />
      </Sample>
      <Sample name="Rotate, Rain">
        <Celebration />
      </Sample>
      <Sample name="Alert">
        <Explained />
      </Sample>
    </>
  );
}
