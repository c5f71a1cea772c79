import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { listOf } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PagedList } from '#/shell/common/PagedList';
import { known } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { roughPosition } from '#/shell/sales/position';
import { SalesList } from '#/shell/sales/SalesList';
import { dayKey, dayText } from '#/ui/common/calendar/dates';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient, deviceWidth } from '#/ui/common/theme/palette';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { showCopySheet } from '#/ui/sales/cards/StoreCardItem/showCopySheet';
import { commonStyles } from '#/ui/sales/commonStyles';
import { Tabs } from '#/ui/sales/Tabs';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { DayBar } from './DayBar';
import { type ChangedMerchant, type ChangeTab, type DayFigure, relationOperations } from './operations';

const { getCompanyChangeListTab, fetchCompanyHistoryList, historyStatInfo, getBdQuotaInfo } =
  callsOf(relationOperations);

/** Merchants who may be lost soon: this tab shows figures in place of a list. */
const isForecast = (tab?: ChangeTab) => tab?.key_en === 'will_legacy';

interface Choice {
  day: string;
  /** The place of the tab. */
  active: number;
}

/** How the salesperson's merchants changed on a day: who came, who was lost. */
export default class RelationsPage extends PageBase {
  private readonly tabs = new Answer(() => getCompanyChangeListTab());
  private readonly counts = new Answer((day: string) =>
    historyStatInfo({ dateKey: dayKey(day) }).then(listOf),
  );
  private readonly merchants = new PagedList<ChangedMerchant, Choice>({
    choice: { day: dayText(), active: 0 },
    end: 'first answer',
    load: async ({ isAsked }, { day, active }) => {
      const tab = (await this.tabs.known())[active];
      if (isForecast(tab)) return [];
      const { lat = 0, lon = 0 } = await roughPosition(isAsked);
      return fetchCompanyHistoryList({
        status: tab?.key_value ?? -1,
        dateKey: dayKey(day),
        point: { lat, lon },
      });
    },
  });
  private readonly forecast = new PagedList<DayFigure, Choice>({
    end: 'first answer',
    load: async (_, { day, active }) => {
      const isShown = isForecast((await this.tabs.known())[active]);
      return isShown ? getBdQuotaInfo({ quota: 'will_legacy_num', dateKey: day }) : [];
    },
  });

  override componentDidMount() {
    this.keepFresh(this.tabs);
    this.show({});
  }

  private readonly show = (change: Partial<Choice>) => {
    const choice = { ...this.merchants.choice, ...change };
    if (change.active === undefined) this.counts.show(choice.day);
    this.merchants.show(choice);
    this.forecast.show(choice);
  };

  private readonly chooseDay = async () => {
    const day = await this.askPage('ViewDateChoseForStoresRelationship', { date: this.merchants.choice.day });
    if (day) this.show({ day });
  };

  private renderHead() {
    const { day } = this.merchants.choice;
    return (
      <ImageBackground source={blueGradient} resizeMode="stretch">
        <NavigationBar title="关系概况" />
        <DayBar day={day} onChange={chosen => this.show({ day: chosen })} onChoose={this.chooseDay} />
        <AnswerView light answer={this.counts} height={40}>
          {counts => (
            <View style={styles.counts}>
              {counts.map(({ name, value }) => (
                <View key={name} style={styles.count}>
                  <Text style={styles.countName}>{name}</Text>
                  <Text style={styles.countValue}>{value}</Text>
                </View>
              ))}
              {counts.length % 2 === 1 && <View style={styles.count} />}
            </View>
          )}
        </AnswerView>
      </ImageBackground>
    );
  }

  private readonly renderMerchant = ({ item }: { item: ChangedMerchant }) => {
    if (item.tpl_type) return <StoreCardItem data={item} />;
    return (
      <TouchableOpacity activeOpacity={1} style={styles.merchant} onLongPress={() => showCopySheet(item)}>
        <Text numberOfLines={1} style={styles.name}>
          {item.companyName}
          <Text style={styles.id}>{known`  ${item.companyId}`}</Text>
        </Text>
        <Text style={styles.extra}>{item.extraInfoText}</Text>
      </TouchableOpacity>
    );
  };

  private readonly renderFigure = ({
    item: { name, value, desc },
    index,
  }: {
    item: DayFigure;
    index: number;
  }) => {
    const isAlone = index % 2 === 0 && index === this.forecast.rows.length - 1;
    return (
      <View style={styles.figures}>
        <FigureTile value={value} name={name} tip={desc} style={index % 2 ? styles.right : styles.left} />
        {isAlone && <View style={styles.right} />}
      </View>
    );
  };

  override render() {
    const { active } = this.merchants.choice;
    const { value: tabs = [] } = this.tabs;
    return (
      <View style={commonStyles.page}>
        {this.renderHead()}
        <Tabs
          tabs={tabs.map(({ key_name }) => ({ label: key_name }))}
          activeTab={active}
          onChange={(_, index) => this.show({ active: index })}
        />
        {isForecast(tabs[active]) ? (
          <SalesList
            key="forecast"
            list={this.forecast}
            numColumns={2}
            ItemSeparatorComponent={null}
            emptyText="暂无数据"
            renderItem={this.renderFigure}
          />
        ) : (
          <SalesList
            key="merchants"
            list={this.merchants}
            emptyText="暂无数据"
            renderItem={this.renderMerchant}
          />
        )}
      </View>
    );
  }
}

const half = {
  width: deviceWidth / 2 - 16,
  minHeight: 64,
  alignItems: 'flex-start',
  marginTop: 8,
  padding: 12,
  backgroundColor: colors.white,
} as const;

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', flexWrap: 'wrap' },
  count: {
    width: '50%',
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(255, 255, 255, .3)',
  },
  countName: { fontSize: 12, color: colors.white, opacity: 0.6 },
  countValue: { fontSize: 12, fontWeight: 'bold', color: colors.white },
  merchant: {
    height: 76,
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  id: { fontWeight: 'normal', color: colors.darkGrey },
  extra: { fontSize: 12, color: colors.darkGrey },
  figures: { flexDirection: 'row' },
  left: { ...half, marginLeft: 16, borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  right: { ...half, borderTopRightRadius: 4, borderBottomRightRadius: 4 },
});
