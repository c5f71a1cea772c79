import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { SearchHeader } from '#/ui/sales/searchBars/SearchHeader';
import { UnderlineTabs } from '#/ui/sales/Tabs';
import { type CompanySearch, type OtherField, otherFields } from './records';

const clicks = salesClickIds.ViewSearchType;

const tabs = [
  { title: '找商户', hint: '请输入想搜索的商户名称', icon: 'icon/icon_shop' },
  { title: '找销售', hint: '请输入想搜索的销售姓名', icon: 'icon/icon_saler' },
];

interface Params {
  type?: string | number;
}

interface State {
  /** 0 finds merchants, 1 salespeople. */
  tab: number;
  keyword: string;
}

/** Where a search begins: what is looked for, and by what. */
export default class SearchTypePage extends PageBase<Params, State> {
  override state: State = { tab: 0, keyword: '' };

  private readonly isPublicOnly = this.params?.type === 1;
  private readonly who = { user_role: sessionInfo.app.role_name };

  private readonly submit = () => {
    const { tab, keyword } = this.state;
    if (isEmpty(keyword)) return;
    this.clickTrace(clicks.search);
    if (tab === 0) this.findCompanies({ keyword });
    else this.goPage('ViewSearchSaler', { keyWord: keyword });
  };

  private findCompanies(search: CompanySearch) {
    this.goPage('ViewSearchAllCompany', { ...search, isPublicOnly: this.isPublicOnly });
  }

  private readonly searchBy = (type: OtherField) => {
    const { keyword } = this.state;
    this.clickTrace(type.click, this.who);
    if (isEmpty(keyword)) this.goPage('ViewCommonSearch', { type, isPublicOnly: this.isPublicOnly });
    else this.findCompanies({ keyword, field: type.key });
  };

  private readonly leave = () => {
    this.clickTrace(clicks.cancel, this.who);
    this.goBack();
  };

  override render() {
    const { tab, keyword } = this.state;
    return (
      <View style={styles.page}>
        <SearchHeader
          isSquare
          textValue={keyword}
          hintText={tabs[tab].hint}
          maxWidth={Number.POSITIVE_INFINITY}
          otherStyle={styles.search}
          onChangeText={typed => this.setState({ keyword: typed })}
          onClickDelete={() => this.setState({ keyword: '' })}
          onFocus={() => this.clickTrace(clicks.onFocus, this.who)}
          onSearch={this.submit}
          onClickCancel={this.leave}
        />
        {!this.isPublicOnly && (
          <UnderlineTabs
            tabs={tabs}
            activeTab={tab}
            underlineWidth={0}
            onChange={(_, index) => this.setState({ tab: index })}
            renderTab={({ title, icon }, index, isActive) => (
              <View style={[styles.tab, index === 0 && styles.parted]}>
                <StaticIcon icon={`${icon}_${isActive ? 'blue' : 'gray'}`} size={15} />
                <Text style={[styles.tabTitle, isActive && styles.activeTab]}>{title}</Text>
              </View>
            )}
            styles={{ underline: styles.underline }}
          />
        )}
        {tab === 0 && (
          <>
            <Text style={styles.others}>用其他类型搜索</Text>
            <View style={styles.fields}>
              {otherFields.map(type => (
                <TouchableOpacity
                  key={type.key}
                  accessibilityRole="button"
                  style={styles.field}
                  onPress={() => this.searchBy(type)}
                >
                  <Text style={styles.fieldName}>{type.name}</Text>
                </TouchableOpacity>
              ))}
              {otherFields.length % 2 === 1 && <View style={styles.field} />}
            </View>
          </>
        )}
      </View>
    );
  }
}

const line = { borderColor: colors.line };
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  search: { paddingLeft: 8 },
  tab: {
    width: deviceWidth / 2,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  parted: {
    height: 26,
    marginVertical: 9,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: colors.silver,
  },
  tabTitle: { fontSize: 14, fontWeight: 'bold', color: colors.darkGrey },
  activeTab: { color: colors.blue },
  underline: { bottom: 0, backgroundColor: colors.blue },
  others: { paddingTop: 20, paddingBottom: 12, paddingHorizontal: 16, fontSize: 14, color: colors.grey },
  fields: {
    ...line,
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  field: {
    ...line,
    width: '50%',
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  fieldName: { fontSize: 14, color: colors.blue },
});
