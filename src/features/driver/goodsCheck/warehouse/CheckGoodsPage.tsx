import type { PageParams } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { NavigationIconView } from '#/shell/driver/widgets/NavigationIconView';
import click, { ViewMainCheckGoodsList } from '#/telemetry/driver/spms';
import { Filter } from '#/ui/common/filter/Filter';
import type { FilterSelectResult } from '#/ui/common/filter/model/types';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { MainCheckCounts } from './CountsRow';
import { GoodsRowsPage } from './GoodsRowsPage';
import type { GoodsPageRequest } from './goodsRequest';
import { warehouseCheckOperations } from './operations';

const { mainCheckGetGoodsList, mainCheckSelectorList } = callsOf(warehouseCheckOperations);

interface State {
  active?: FilterSelectResult['selectFilter'];
}

/** The goods to check at the warehouse, which the driver can narrow down. */
export default class CheckGoodsPage extends GoodsRowsPage<PageParams, State> {
  override state: State = {};
  private readonly head = new Answer(() => mainCheckSelectorList(this.params));

  protected query(request: GoodsPageRequest) {
    return mainCheckGetGoodsList(request);
  }

  protected override get filter() {
    return this.list.choice ?? {};
  }

  override componentDidMount() {
    this.keepFresh(this.head);
    this.head.refresh();
    this.list.show({ filter: {} });
  }

  private readonly choose = ({ selectFilter, serverActive, clickParams }: FilterSelectResult) => {
    click(ViewMainCheckGoodsList.clickFilter, clickParams);
    this.setState({ active: selectFilter });
    this.list.show({ filter: serverActive });
  };

  override render() {
    const head = this.head.value ?? {};
    return (
      <DriverPage
        title={head.titleName}
        right={<NavigationIconView data={head.navigationButtons} onPress={this.serverJumpTo} />}
      >
        {head.filterData && (
          <View style={styles.bar}>
            <Filter
              modalMode="drop"
              resetType="default"
              data={head.filterData}
              config={panels}
              activeSelect={this.state.active}
              onSelect={this.choose}
              style={styles.filter}
              headerItemStyle={styles.tab}
            />
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.link}
              onPress={() => this.goPage('ViewMainCheckDiffList', this.params)}
            >
              <Text style={styles.linkText}>核货差异</Text>
              <CommonIcon name="ic_arrow_right" size={12} color="$text_color_sub" />
            </TouchableOpacity>
          </View>
        )}
        <MainCheckCounts counts={this.list.rest ?? {}} />
        {this.renderList()}
      </DriverPage>
    );
  }
}

/** The categories of this tab have short names. */
const panes = CStyleSheet.create({ leftMenuBox: { width: '28%' } });
const panels = { zero3: { sort: { styles: panes } } };

const styles = CStyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: '$container_bg_color' },
  filter: { width: (DEVICE_WIDTH * 2) / 3, height: 44 },
  tab: { width: DEVICE_WIDTH / 3 },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  linkText: { fontSize: '$font_size_sm', color: '$text_color' },
});
