/*
 * Shows who somebody in a contest is: a name with small marks, two figures for strength, and
 * optionally a portrait beside them. The picture variant passes everything else on to the plain
 * one, so both read the data in the same way. The kind of contest in the data decides which
 * figures are shown, and the caller's choice between contestant and team counts only when the data
 * names no kind.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Party, Team } from './records';

/**
 * A label and what stands after it. The label also serves as the React key, so the figures of one
 * line need different labels.
 */
type NamedFigure = [name: string, value?: number | string];

/** Whether it is a team that meets others, and not an organisation. */
export const isTeam = ({ is_team_pk }: Party) => Number(is_team_pk) === 1 || Number(is_team_pk) === 2;

/** What tells how strong somebody is. Contests between teams and between organisations count different figures. */
function strengthOf(party: Party, otherwise: NamedFigure[]): NamedFigure[] {
  // Kept in its raw form for the check below, while isTeam converts it to a number and so takes
  // "1" as well as 1.
  const kind = party.is_team_pk;
  // The caller's own figures stand when the data has no kind or the number 0.
  if (isEmpty(kind) || kind === 0) return otherwise;
  // A kind of 1 or 2 shows the count of members and the team's strength. Another one, such as 3,
  // counts as an organisation and shows its rank and the wins of the season.
  return isTeam(party)
    ? [
        ['成员数', party.team_member_nums],
        ['战力值', party.pk_team_combat_value],
      ]
    : [
        ['排名', party.rank],
        ['赛季胜场', party.win_num],
      ];
}

/** Two figures in a line. */
const SubInfo = ({ figures }: { figures: NamedFigure[] }) => (
  <View style={styles.figures}>
    {figures.map(([name, value]) => (
      <Text key={name} numberOfLines={1} style={styles.figure}>
        {name} <Text style={styles.value}>{value}</Text>
      </Text>
    ))}
  </View>
);

/**
 * Tag and leader are independent: either, both or none can follow the title, and an empty one
 * takes no room.
 */
interface TitleProps {
  title?: string;
  /** A small mark after it. */
  tag?: string;
  /** Who leads it. */
  leader?: string;
}

/**
 * The title is drawn even when it is missing, so the line keeps its place above the figures.
 */
const TitleView = ({ title, tag, leader }: TitleProps) => (
  <View style={styles.title}>
    <Text numberOfLines={1} style={styles.name}>
      {title}
    </Text>
    {!isEmpty(tag) && (
      <Text numberOfLines={1} style={styles.tag}>
        {tag}
      </Text>
    )}
    {!isEmpty(leader) && (
      <View style={styles.leader}>
        <StaticIcon icon="icon/captain_mark_white" size={10} />
        <Text numberOfLines={1} style={styles.leaderName}>
          {leader}
        </Text>
      </View>
    )}
  </View>
);

/**
 * Takes over the two marks but not the title, since that comes out of the data.
 */
interface BaseProps extends Pick<TitleProps, 'tag' | 'leader'> {
  /**
   * May be left out: an empty object takes its place, and the labels then stand without values.
   */
  data?: Party & Team;
  /** Whether it stands for itself in a contest, or is a team that others join. */
  isPK?: boolean;
}

/** Somebody's name and strength. */
export const BaseInfo = ({ data = {}, isPK = true, ...marks }: BaseProps) => (
  <View style={styles.texts}>
    <TitleView title={isPK ? data.pk_object_name : data.team_name} {...marks} />
    <SubInfo
      figures={strengthOf(
        data,
        isPK
          ? [
              ['排名', data.rank],
              ['战力值', data.pk_combat_value],
            ]
          : [
              ['成员', data.team_user_num],
              ['战力值', data.pk_team_value],
            ],
      )}
    />
  </View>
);

/**
 * Used when no picture is given, and also when the given one is an empty text.
 */
export const PORTRAIT = 'icon/member_portrait';

interface GroupProps extends BaseProps {
  icon?: string;
  /**
   * Without the picture there is no mark either, because the mark is placed on the picture's
   * corner.
   */
  iconShow?: boolean;
  /** Marks the picture. */
  rankMarkShow?: boolean;
}

/** The same beside a picture. */
export const GroupInfo = ({ icon, iconShow = true, rankMarkShow = false, ...info }: GroupProps) => (
  <View style={styles.party}>
    {iconShow && (
      <View>
        <StaticIcon icon={icon || PORTRAIT} size={40} resizeMode="cover" style={styles.portrait} />
        {rankMarkShow && <StaticIcon icon="icon/caption_mark" style={styles.mark} />}
      </View>
    )}
    <BaseInfo {...info} />
  </View>
);

/**
 * The name may shrink, and tag and leader take at most half of the line each, so a long name is
 * cut off instead of pushing the marks out of the card.
 */
const styles = StyleSheet.create({
  party: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  portrait: { borderRadius: 20 },
  mark: { position: 'absolute', right: 0, bottom: 0 },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  tag: {
    maxWidth: '50%',
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.blue,
    backgroundColor: colors.paleBlue,
  },
  leader: {
    maxWidth: '50%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 4,
    borderRadius: 2,
    backgroundColor: colors.blue,
  },
  leaderName: { flexShrink: 1, fontSize: 10, lineHeight: 16, color: colors.white },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  figure: { fontSize: 12, color: colors.grey },
  value: { color: colors.blue },
});
