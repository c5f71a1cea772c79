import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { lastSeen } from '#/features/sales/blocks/lastSeen';
import type { Figure } from '#/platform/numbers';
import { PagedList } from '#/shell/common/PagedList';
import { known } from '#/shell/common/text';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Tabs } from '#/ui/sales/Tabs';
import { Exchange } from '../exchange/Exchange';
import type { TargetDetail } from '../records';
import { PeriodResults } from './PeriodResults';
import { PeriodView } from './PeriodView';
import { targetOf } from './targets';

interface Params {
  /** The part of the target to begin with. */
  action?: string;
}

interface State {
  /** The part of the target that shows. */
  place: number;
}

/** Of all targets: each part has an action of its own. */
const seen = lastSeen();

/** One target over its periods, and how those of this month ended. */
export default class TargetPage extends PageBase<Params, State> {
  private readonly target = targetOf(this.props.navigation.state.routeName, this.params).target;
  override state: State = {
    place: targetOf(this.props.navigation.state.routeName, this.params).place,
  };

  private readonly detail = new PagedList<TargetDetail, { action?: string }>({
    end: 'first answer',
    seen,
    load: async (_, choice) => [await this.target.load(choice)],
  });
  private readonly exchange = new Exchange(() => this.detail.reload());

  override componentDidMount() {
    this.load();
  }

  private readonly load = () => this.detail.show({ action: this.target.parts[this.state.place].action });

  private renderExchange(surplus?: Figure) {
    return (
      <View style={styles.exchange}>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.surplus}
          onPress={() => this.goPage('ViewExchangeList')}
        >
          <Text style={styles.text}>
            {known`${this.target.exchanges}  `}
            <Text style={styles.blue}>{surplus ?? '-'}</Text>
          </Text>
          <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={14} />
        </TouchableOpacity>
        <Button type="primary" height={28} fontSize={12} style={styles.button} onPress={this.exchange.open}>
          兑换
        </Button>
      </View>
    );
  }

  override render() {
    const { title, parts, caption, covers, opensLatest, exchanges } = this.target;
    const { place } = this.state;
    return (
      <SalesPage title={title} white>
        {parts.length > 1 && (
          <Tabs
            tabs={parts}
            activeTab={place}
            visibleTabsCount={2}
            onChange={(_, index) => this.setState({ place: index }, this.load)}
          />
        )}
        <SalesList
          list={this.detail}
          extraData={place}
          renderItem={({ item: { outer_list = [], record_list, surplus_num } }) => (
            <>
              {exchanges && this.renderExchange(surplus_num)}
              <PeriodView
                key={place}
                periods={outer_list}
                first={opensLatest ? outer_list.length - 1 : 0}
                caption={caption}
                covers={covers}
                unit={parts[place].unit}
              />
              <PeriodResults results={record_list} />
            </>
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  exchange: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  surplus: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 12 },
  text: { fontSize: 14, color: colors.ink },
  blue: { fontWeight: 'bold', color: colors.blue },
  button: { marginLeft: 'auto', paddingHorizontal: 12 },
});
