import { StyleSheet, Text, View } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { leagueHomeOperations } from '../operations';
import { LeaguePage } from '../shared/LeaguePage';
import { leagueOf } from '../shared/leagueOf';
import type { OfLeague } from '../shared/leagueOperations';
import { PORTRAIT } from '../shared/PartyInfo';
import type { Room, RoomLevel, RoomParty } from '../shared/records';
import { TeamFormButton } from '../shared/TeamFormButton';

const { getPKRoom, addJoinTeamMsg } = callsOf(leagueHomeOperations);

/** The rooms of one level, where the user looks for somebody to form a team with. */
export default class RoomsPage extends PageBase<Partial<OfLeague> & RoomLevel> {
  private readonly league = leagueOf(this.params);

  private readonly rooms = new PagedList<Room>({
    load: async ({ pageNum, pageSize }) => {
      const { team_rule_id, new_pk_scene_id, new_pk_group } = this.params ?? {};
      const level = { team_rule_id, new_pk_scene_id, new_pk_group };
      const { list } = await getPKRoom({ ...this.league, ...level, page: pageNum, page_size: pageSize });
      return list;
    },
  });

  override componentDidMount() {
    this.rooms.refresh();
  }

  private readonly apply = submitOnce(async (room: Room, party: RoomParty) => {
    const { msg = '' } = await addJoinTeamMsg({ ...this.league, team_id: party.object_id });
    const applied = { ...party, has_send: 1 };
    this.rooms.replace(room, {
      ...room,
      object_info: room.object_info?.map(each => (each === party ? applied : each)),
    });
    nativeBridge.showToast(msg, 'success');
  });

  override render() {
    return (
      <LeaguePage title={this.getParam('name') || '组队房间'}>
        <SalesList
          list={this.rooms}
          emptyText="暂无记录"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => <RoomCard room={item} onApply={party => this.apply(item, party)} />}
        />
      </LeaguePage>
    );
  }
}

const statusOf = ({ has_send, is_full }: RoomParty) => {
  if (Number(has_send) === 1) return 3;
  return Number(is_full) === 1 ? 2 : 1;
};

interface CardProps {
  room: Room;
  onApply: (party: RoomParty) => void;
}

const RoomCard = ({ room: { room_name, object_info = [] }, onApply }: CardProps) => (
  <View style={styles.card}>
    <Text style={styles.room}>{room_name}</Text>
    {object_info.map((party, index) => (
      <View key={party.object_id ?? index} style={styles.party}>
        <StaticIcon icon={party.img || PORTRAIT} size={40} resizeMode="cover" style={styles.portrait} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {party.object_name}
          </Text>
          <Text style={styles.strength}>战力值 {party.pk_value}</Text>
        </View>
        <TeamFormButton direction="left" status={statusOf(party)} onPress={() => onApply(party)} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: '#1D2866',
  },
  room: { fontSize: 14, fontWeight: 'bold', color: '#FFDF55' },
  party: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  portrait: { borderRadius: 20, backgroundColor: colors.white },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16, color: colors.white },
  strength: { fontSize: 12, color: 'rgba(255, 255, 255, 0.6)' },
});
