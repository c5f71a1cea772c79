import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import { leagueHomeOperations } from '../operations';
import { leagueOf } from '../shared/leagueOf';
import type { League } from '../shared/records';

const { getMatchList } = callsOf(leagueHomeOperations);

interface Section {
  title: string;
  leagues: League[];
}

/** The leagues between teams: those that the user has joined, and the others. */
export default class LeaguesPage extends PageBase {
  private readonly sections = new PagedList<Section>({
    end: 'first answer',
    load: async () => {
      const { participate_league_list: joined = [], no_participate_league_list: others = [] } =
        await getMatchList(leagueOf());
      if (joined.length + others.length === 0) return [];
      return [
        { title: '已参加的赛事', leagues: joined },
        { title: '未参加的赛事', leagues: others },
      ];
    },
  });

  override componentDidMount() {
    this.sections.refresh();
  }

  private readonly press = ({ is_click, event_name_en, event_name_cn, tips = '' }: League) => {
    if (!is_click) {
      nativeBridge.showToast(tips);
      return;
    }
    this.goPage('ViewPKLeagueMsgDisplay', { ...leagueOf({ event_name_en }), event_name_cn });
  };

  override render() {
    return (
      <PageView>
        <NavigationBar title="赛事中心" />
        <SalesList
          list={this.sections}
          emptyText="无赛事信息"
          ItemSeparatorComponent={null}
          renderItem={({ item: { title, leagues } }) => (
            <View style={styles.section}>
              <Text style={styles.title}>{title}</Text>
              {leagues.length === 0 && <Text style={styles.empty}>{`暂无${title}信息`}</Text>}
              {leagues.map((league, index) => (
                <TouchableOpacity
                  key={league.event_name_en ?? index}
                  accessibilityRole="button"
                  accessibilityLabel={league.event_name_cn}
                  activeOpacity={0.8}
                  onPress={() => this.press(league)}
                >
                  <ImageBackground
                    source={{ uri: getImageUrl(league.event_img) }}
                    resizeMode="cover"
                    style={styles.banner}
                  >
                    <Text style={styles.status}>{league.status_desc}</Text>
                  </ImageBackground>
                </TouchableOpacity>
              ))}
            </View>
          )}
        />
      </PageView>
    );
  }
}

const styles = StyleSheet.create({
  section: { gap: 12, padding: 16, paddingBottom: 0 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  empty: { paddingVertical: 40, fontSize: 14, textAlign: 'center', color: colors.grey },
  banner: {
    height: 156,
    justifyContent: 'flex-end',
    alignItems: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  status: { marginBottom: 8, fontSize: 12, color: '#FFF585' },
});
