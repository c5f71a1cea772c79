import { StyleSheet, Text, View } from 'react-native';
import type { PageParams } from '#/platform/navigation';
import { fontNamed } from '#/platform/ui/fontNamed';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { leagueHomeOperations } from '../operations';
import { BackImg } from '../shared/BackImg';
import { LeaguePage } from '../shared/LeaguePage';
import { leagueOf } from '../shared/leagueOf';
import type { RoomLevel } from '../shared/records';

const { getRoomLimitList } = callsOf(leagueHomeOperations);

/** The levels of the league's rooms. What the page is opened with is for the service. */
export default class RoomLevelsPage extends PageBase<PageParams> {
  private readonly league = leagueOf(this.params);

  private readonly levels = new PagedList<RoomLevel>({
    end: 'first answer',
    load: () => getRoomLimitList({ ...this.params, ...this.league }),
  });

  override componentDidMount() {
    this.levels.refresh();
  }

  override render() {
    return (
      <LeaguePage
        title="选择房间等级"
        right="邀请列表"
        onPressRight={() => this.goPage('ViewAddGroup', this.league)}
      >
        <SalesList
          list={this.levels}
          emptyText="暂无记录"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <LevelCard
              level={item}
              onPress={() => this.goPage('ViewPKLeagueRoomTable', { ...this.league, ...item })}
            />
          )}
        />
      </LeaguePage>
    );
  }
}

const LevelCard = ({ level: { name, num }, onPress }: { level: RoomLevel; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={1} style={styles.card} onPress={onPress}>
    <BackImg icon="icon/room_background" />
    <View style={styles.middle}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.label}>团队战力值</Text>
    </View>
    <View style={styles.strip}>
      <StaticIcon icon="icon/room_member" size={12} />
      <Text style={styles.count}>{num}</Text>
    </View>
  </TouchableOpacity>
);

const WIDTH = DEVICE_WIDTH - 24;

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: (WIDTH * 126) / 351,
    marginTop: 12,
    marginHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 11 },
  name: {
    fontFamily: fontNamed('AlibabaPuHuiTiH'),
    fontSize: 24,
    lineHeight: 26,
    fontWeight: 'bold',
    color: colors.white,
  },
  label: { fontSize: 14, color: colors.white },
  strip: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 12,
    backgroundColor: '#9F201033',
  },
  count: { fontSize: 14, color: 'rgba(255, 255, 255, 0.6)' },
});
