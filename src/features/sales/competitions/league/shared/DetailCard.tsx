/*
 * Shows one team as a card: its strength against the maximum on top, then a line for each member,
 * then a footer while the team is not complete. The footer tells how many have joined and what
 * comes next, and offers the captain a button to invite. Completeness depends on the team's status
 * alone and not on the count of members, so a full team still has its footer until the status says
 * 2.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { BackImg } from './BackImg';
import { GroupInfo } from './PartyInfo';
import type { TeamDetail } from './records';

/** A complete team takes nobody in any more. */
export const isComplete = ({ team_status }: TeamDetail) => Number(team_status) === 2;

/** What is still to do until a team of so many members can be complete, for its captain and for the others. */
const hints: Record<string, [captain: string, member: string] | undefined> = {
  1: ['，最少需要3名成员', '，快去通知队长邀请队友'],
  2: ['，最少需要3名成员', '，快去通知队长邀请队友'],
  3: ['，已达最低成团条件', '，快去通知队长立即成团！'],
  4: ['，已达成团条件', '，快去通知队长立即成团！'],
  5: ['，已达成团条件', '，快去通知队长立即成团！'],
};

/**
 * onPress is reached only by a captain of a team that is not complete, since the button is drawn
 * for nobody else.
 */
interface Props {
  data: TeamDetail;
  /**
   * Picks both the wording of the hint and whether the invite button is there. Left out, the user
   * counts as an ordinary member.
   */
  isCaptain?: boolean;
  /** Invites members. */
  onPress: () => void;
}

/** A team with its members. */
export function DetailCard({ data, isCaptain = false, onPress }: Props) {
  // Missing figures become empty texts, so the header still draws its slash and the hint lookup
  // below has a key to try.
  const { pk_team_value = '', pk_team_value_max = '', team_user_num = '', team_user_max = '' } = data;
  // With 3 of 5 members the captain gets index 0 and reads "成员3/5，已达最低成团条件", while a member gets
  // index 1 and is told to urge the captain. A count outside 1 to 5 finds no entry, and then the
  // hint stays empty but its place still holds the button at the right.
  const hint = hints[team_user_num]?.[isCaptain ? 0 : 1];
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <BackImg icon="icon/team_value_back2" />
        <Text style={styles.white}>当前团队战力值</Text>
        <StaticIcon icon="icon/flash_yellow" />
        <Text style={styles.white}>
          <Text style={styles.strength}>{pk_team_value}</Text>/{pk_team_value_max}
        </Text>
      </View>
      {data.team_users?.map((member, index) => {
        // The flag may come as a number or as text, so it is converted first. It decides both the
        // tag after the name and the mark on the portrait.
        const isSelf = Number(member.is_self) === 1;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: members have no ids
          <View key={index} style={styles.member}>
            <GroupInfo data={member} tag={isSelf ? '自己' : undefined} rankMarkShow={isSelf} />
          </View>
        );
      })}
      {!isComplete(data) && (
        <View style={styles.footer}>
          <Text style={styles.hint}>{hint && `成员${team_user_num}/${team_user_max}${hint}`}</Text>
          {isCaptain && (
            <Button size="small" type="primary" style={styles.button} onPress={onPress}>
              邀请队员
            </Button>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The card clips what it holds, which rounds the corners of the header's picture as well.
 */
const styles = StyleSheet.create({
  card: { margin: 12, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  header: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 16 },
  white: { fontSize: 14, color: colors.white },
  strength: { fontSize: 20, fontWeight: 'bold', color: '#FFDF55' },
  member: {
    flexDirection: 'row',
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  hint: { flex: 1, fontSize: 12, color: colors.grey },
  button: { height: 32, paddingHorizontal: 12 },
});
