import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { Answers } from '#/platform/navigation';
import { reportFault } from '#/shell/common/reportFault';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { PopoverMenu } from '#/ui/sales/controls/PopoverMenu';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { UnderlineTabs } from '#/ui/sales/Tabs';
import { KeywordSearch } from '../../blocks/search/KeywordSearch';
import { SearchPage } from '../../blocks/search/SearchPage';
import { type ListRow, rowKey, searchGroups, searchOneGroup } from './allGroups';
import { FoundRowView } from './FoundRowView';
import { keepSearchField, keywordFor, lastSearchField, type SearchField, searchFields } from './searchFields';
import { searchPoint } from './searchPoint';
import { groupsOf, isPublicOnly, type SearchTab, tabOfGroup, tabsFor } from './searchTabs';
import { Group, type GroupNumber } from './shared/searchGroups';

const clicks = salesClickIds.SearchAll;

interface Scope {
  /** The key of the chosen tab. */
  tab: number;
  /** Missing where all groups are searched. */
  group?: GroupNumber;
  field: SearchField;
}

interface Params extends Answers<StoreCardData> {
  /** Gets the merchant that was chosen. */
  jumpGroup?: string;
  dismissSearchTypeBar?: boolean;
}

/** Finds merchants and salespeople of several groups by one keyword, to look at or for another page to choose. */
export default class SearchAllPage extends PageBase<Params> {
  private readonly choose = this.isChooser ? this.handBack : undefined;
  private readonly groups = groupsOf(this.params?.jumpGroup);
  private readonly tabs = tabsFor(this.groups);
  private readonly position = searchPoint();

  private readonly search = new KeywordSearch<ListRow, Scope>({
    pageSize: 20,
    idOf: rowKey,
    scope: { tab: isPublicOnly(this.groups) ? 2 : 0, field: searchFields[0] },
    load: async ({ offset, pageSize }, { keyword, scope: { group, field } }) => {
      const { point } = this.position;
      const keywords = keywordFor(keyword, field.field);
      const query = { keywords, point, search_field: field.field, offset, limit: pageSize };
      if (group !== undefined) return searchOneGroup(group, query);
      const rows = await searchGroups(this.groups, query, this.search.list.rows);
      return { rows, total: rows.length };
    },
  });

  override componentDidMount() {
    lastSearchField()
      .then(field => this.narrow({ field }))
      .catch(reportFault);
  }

  /** Searches again elsewhere; without a keyword only the next search changes. */
  private narrow(change: Partial<Scope>) {
    this.search.search({ ...this.search.scope, ...change });
  }

  private readonly chooseTab = ({ key, group, click }: SearchTab) => {
    this.clickTrace(clicks[click]);
    this.narrow({ tab: key, group });
  };

  private readonly chooseField = (value: string) => {
    const field = searchFields.find(known => known.value === value);
    if (!field) return;
    keepSearchField(field);
    this.narrow({ field });
    this.clickTrace(clicks[field.click]);
  };

  private readonly leave = () => {
    this.clickTrace(clicks.cancel);
    this.goBack();
  };

  private renderField() {
    const { group, field } = this.search.scope;
    const isForSalespeople = group === Group.salespeople;
    const options = isForSalespeople ? [{ value: '0', title: '销售名称' }] : searchFields;
    return (
      <PopoverMenu dataList={options} placement="bottomLeft" onSelect={this.chooseField}>
        <View style={styles.field} onTouchStart={() => this.clickTrace(clicks.filter)}>
          <Text style={styles.fieldText}>
            {isForSalespeople ? options[0].title : field.title.replaceAll(' ', '')}
          </Text>
          <StaticIcon icon="icon/iOS-arrow/arrow_down_grey" size={10} />
        </View>
      </PopoverMenu>
    );
  }

  private renderRow(row: ListRow, place: number) {
    const above = this.search.list.adapter.rows[place - 1];
    if (row.type !== 'more')
      return (
        <>
          {row.heading && (!above || above.type === 'more') && (
            <Text style={styles.title}>{row.heading}</Text>
          )}
          <FoundRowView row={row} choose={this.choose} />
        </>
      );
    const { group, name } = row;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.more}
        onPress={() => this.narrow({ tab: tabOfGroup[group], group })}
      >
        <Text style={styles.moreText}>{name}</Text>
        <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" size={12} tintColor={colors.green} />
      </TouchableOpacity>
    );
  }

  override render() {
    const { tab } = this.search.scope;
    return (
      <SearchPage
        search={this.search}
        hintText="请输入想搜索的关键字"
        before={this.renderField()}
        onFocus={() => this.clickTrace(clicks.search)}
        onSubmit={key => this.clickTrace(clicks.comfirm, { key, search_type: this.search.scope.field.value })}
        onLeave={this.leave}
        renderItem={({ item, index }) => this.renderRow(item, index)}
        contentContainerStyle={styles.list}
      >
        {!this.params?.dismissSearchTypeBar && (
          <UnderlineTabs
            tabs={this.tabs}
            activeTab={this.tabs.findIndex(({ key }) => key === tab)}
            onPress={this.chooseTab}
            styles={{
              underline: styles.underline,
              activeTextStyle: styles.activeTab,
              inActiveTextStyle: styles.otherTab,
            }}
          />
        )}
      </SearchPage>
    );
  }
}

const styles = StyleSheet.create({
  field: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 16 },
  fieldText: { fontSize: 14, color: colors.ink },
  underline: { backgroundColor: colors.green },
  activeTab: { color: colors.ink },
  otherTab: { color: colors.darkGrey },
  list: { paddingBottom: 34 },
  title: {
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 16,
    fontSize: 16,
    fontWeight: 'bold',
    color: colors.ink,
  },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, padding: 10 },
  moreText: { fontSize: 14, color: colors.green },
});
