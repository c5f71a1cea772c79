import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { bottomHeight } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { AnalysisTab } from './analysis/AnalysisTab';
import { HomeTab } from './home/HomeTab';
import { incomeOperations } from './operations';

const { getProfitHomeTabConfig } = callsOf(incomeOperations);

const knownTabs = {
  ViewProfitHomePage: { Page: HomeTab, title: '主页', icon: 'tabbar_home' },
  ViewProfitCompanyAnalysis: { Page: AnalysisTab, title: '分析', icon: 'tabbar_analysis' },
};
type TabName = keyof typeof knownTabs;
const isKnown = (name = ''): name is TabName => name in knownTabs;

interface State {
  tabs: TabName[];
  active: number;
}

/** What a salesperson earns, and the merchants that he earns it with, as far as the service gives him tabs for them. */
export default class IncomePage extends PageBase<object, State> {
  override state: State = { tabs: ['ViewProfitHomePage'], active: 0 };

  override componentDidMount() {
    getProfitHomeTabConfig()
      .then(answered => {
        const tabs = answered.map(({ page }) => page).filter(isKnown);
        if (tabs.length > 0) this.setState({ tabs });
      })
      .catch(reportFault);
  }

  override render() {
    const { tabs, active } = this.state;
    const { Page } = knownTabs[tabs[active]];
    return (
      <View style={styles.page}>
        <View style={styles.page}>
          <Page {...this.props} />
        </View>
        {tabs.length > 1 && (
          <View style={styles.bar}>
            {tabs.map((name, index) => {
              const { title, icon } = knownTabs[name];
              const isActive = index === active;
              return (
                <TouchableOpacity
                  key={name}
                  activeOpacity={1}
                  accessibilityRole="tab"
                  accessibilityLabel={title}
                  aria-selected={isActive}
                  style={styles.tab}
                  onPress={() => this.setState({ active: index })}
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
