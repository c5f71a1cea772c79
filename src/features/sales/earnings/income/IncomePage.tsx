import { observer } from 'mobx-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { AnalysisTab } from './analysis/AnalysisTab';
import { HomeTab } from './home/HomeTab';
import { incomeOperations } from './operations';

const { getProfitHomeTabConfig } = callsOf(incomeOperations);

const knownTabs = {
  ViewProfitHomePage: { Page: observer(HomeTab), title: '主页', icon: 'tabbar_home' },
  ViewProfitCompanyAnalysis: { Page: observer(AnalysisTab), title: '分析', icon: 'tabbar_analysis' },
};
type TabName = keyof typeof knownTabs;
const isKnown = (name = ''): name is TabName => name in knownTabs;

/** What a salesperson earns, and the merchants that he earns it with, as far as the service gives him tabs for them. */
export default class IncomePage extends PageBase<object, { chosen?: TabName }> {
  override state: { chosen?: TabName } = {};

  private readonly tabs = new Answer(
    async () => (await getProfitHomeTabConfig()).map(({ page }) => page).filter(isKnown),
    true,
  );

  override componentDidMount() {
    this.keepFresh(this.tabs);
    this.tabs.refresh();
  }

  override render() {
    const { value: tabs = [] } = this.tabs;
    const { chosen = tabs[0] ?? 'ViewProfitHomePage' } = this.state;
    const { Page } = knownTabs[chosen];
    return (
      <View style={styles.page}>
        <View style={styles.page}>
          <Page {...this.props} />
        </View>
        {tabs.length > 1 && (
          <View style={styles.bar}>
            {tabs.map(name => {
              const { title, icon } = knownTabs[name];
              const isActive = name === chosen;
              return (
                <TouchableOpacity
                  key={name}
                  activeOpacity={1}
                  accessibilityRole="tab"
                  accessibilityLabel={title}
                  aria-selected={isActive}
                  style={styles.tab}
                  onPress={() => this.setState({ chosen: name })}
                >
                  <StaticIcon icon={`tabbar/${icon}${isActive ? '' : '_unselect'}`} size={49} />
                </TouchableOpacity>
              );
            })}
          </View>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { flexDirection: 'row', paddingBottom: bottomHeight, backgroundColor: colors.white },
  tab: { flex: 1, alignItems: 'center' },
});
