/*
 * Shows a month's penalties as a list, with hints, figures and tabs above it and a month picker as
 * the title. Two loads feed it: the list depends on kind and month, the figures on the month
 * alone. The list's choice is the one place where both are kept, and tabs and picker change it
 * through show, which decides what has to be loaded again.
 */
import dayjs from 'dayjs';
import { isEmpty } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { PeriodTitle } from '#/shell/driver/widgets/PeriodTitle';
import click, { ViewPunishment } from '#/telemetry/driver/spms';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { GridStoreQuotas } from '#/ui/common/quotas/StoreQuotas';
import { Tabs } from '#/ui/common/tabs/Tabs';
import { Picker } from '#/ui/common/wheels';
import { operations } from './operations';
import { PunishimentTips } from './PunishimentTips';
import { PunishmentItems } from './PunishmentItems';
import type { FiguresAnswer, PunishmentListAnswer, PunishmentRecord } from './records';

const { getPunishmentList, getPunishmentQuotas } = callsOf(operations);

/** What the list shows: a kind of penalty, and a month by its first second. */
interface Choice {
  /**
   * Without a kind the request names none, and the first tab is marked.
   */
  queryType?: string | number;
  queryTime: number;
}

interface Params {
  type?: string | number;
}

/**
 * Unix seconds of the month's start in local time; without a date the current month. Any day
 * picked in May gives 1 May, 00:00, so equal months make equal requests.
 */
const monthOf = (date?: Date) => dayjs(date).startOf('month').unix();

/** The rewards and penalties of a month. */
export default class PunishmentPage extends PageBase<Params> {
  /**
   * An empty answer becomes {}, which renderTitle tells apart from no value at all: {} has no
   * dateMode and so no title, while a missing value falls back to the month picker.
   */
  private readonly figures = new Answer(
    async (queryTime: number) => (await getPunishmentQuotas({ queryTime })) ?? {},
  );
  /**
   * An empty type from the link turns into undefined, so that it isn't sent as a kind.
   */
  private readonly list = new PagedList<PunishmentRecord, Choice, PunishmentListAnswer>({
    choice: { queryType: this.getParam('type') || undefined, queryTime: monthOf() },
    pageSize: 500,
    // The rows are taken out for the list, and the whole answer goes along as the rest, from which
    // renderHeader reads the heading and the tabs.
    load: async ({ pageNum, pageSize }, choice) => {
      const request = { ...choice, pageNum, pageSize };
      const answer = await getPunishmentList(request);
      return { rows: answer?.taskList, rest: answer };
    },
  });

  override componentDidMount() {
    this.keepFresh(this.figures);
    // An empty change names no kind, so list and figures both load for the starting choice.
    this.show({});
  }

  /**
   * Lays the change over the current choice, so a new month keeps the tab and a new tab keeps the
   * month.
   */
  private readonly show = (change: Partial<Choice>) => {
    const choice = { ...this.list.choice, ...change };
    this.list.show(choice);
    // The test is for the key, not its value: { queryType: 2 } reloads the list alone, while {}
    // and { queryTime } also ask for the figures.
    if (!('queryType' in change)) this.figures.show(choice.queryTime);
  };

  private readonly openRecord = (record: PunishmentRecord) => {
    click(ViewPunishment.clickPunishmentList);
    this.serverJumpTo(record);
  };

  private renderHeader() {
    const { queryType } = this.list.choice;
    const { header, quotas = {} } = this.figures.value ?? {};
    const { title, tabList = [] } = this.list.lastRest ?? {};
    // Fits the service's figures to the grid: total becomes the value shown, and an action type of
    // "page" in any case becomes the jump type 'Page'. Other types get none.
    const cells = quotas.data?.map(figure => ({
      ...figure,
      value: figure.total,
      jump_type: figure.action_type?.toLowerCase() === 'page' ? 'Page' : undefined,
    }));
    // Compared as texts, since a link may give "2" where a tab has 2. With no match this is -1,
    // which is raised to 0 below and marks the first tab.
    const activeTab = tabList.findIndex(({ type }) => String(type) === String(queryType));
    return (
      <View>
        <PunishimentTips data={header} />
        {!isEmpty(cells) && (
          <View style={styles.block}>
            <Text style={styles.heading}>{quotas.title}</Text>
            <GridStoreQuotas
              data={cells}
              columns={2}
              horizontalSpace={0}
              verticalSpace={8}
              numberOfLines={10}
              numberOfDescLines={10}
              onPress={figure => {
                click(ViewPunishment.clickPunishmentQuotas, { action_content: figure.name });
                // The figure still has its action fields from the spread above, and serverJumpTo
                // needs them.
                this.serverJumpTo(figure);
              }}
            />
          </View>
        )}
        {tabList.length > 0 && (
          <View style={styles.block}>
            <Text style={styles.heading}>{title}</Text>
            <Tabs
              tabs={tabList.map(({ name }) => name)}
              activeTab={Math.max(activeTab, 0)}
              scrollEnable
              underlineWidth={42}
              onPress={(_: string, place: number) => this.show({ queryType: tabList[place].type })}
            />
          </View>
        )}
      </View>
    );
  }

  private renderTitle() {
    // Another month can be chosen also where the figures of this one can't be had.
    const unknown: FiguresAnswer = {
      dateMode: 'month',
      times: dayjs.unix(this.list.choice.queryTime).format('YYYY-MM'),
    };
    // Taken as a whole, not field by field: once figures are there, their own dateMode counts,
    // even if it is missing.
    const { dateMode, title, times } = this.figures.value ?? unknown;
    // Without a mode there is nothing to pick, so the page goes without a title.
    if (!dateMode) return undefined;
    return (
      <Picker.DatePicker
        mode={dateMode}
        minDate={dayjs().subtract(365, 'day').toDate()}
        maxDate={dayjs().add(365, 'day').toDate()}
        onOk={date => this.show({ queryTime: monthOf(date) })}
      >
        <PeriodTitle title={title} period={times} />
      </Picker.DatePicker>
    );
  }

  override render() {
    return (
      <DriverPage title={this.renderTitle()}>
        <DriverList
          list={this.list}
          ListHeaderComponent={this.renderHeader()}
          renderItem={({ item }) => <PunishmentItems data={item} onPress={this.openRecord} />}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  block: { marginBottom: 8, backgroundColor: '$container_bg_color' },
  heading: { paddingTop: 12, paddingHorizontal: 16, fontSize: 16, fontWeight: 'bold', color: '$text_color' },
});
