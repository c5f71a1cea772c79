import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { Clipboard } from '#/platform/ui/clipboard';
import { callMap } from '#/shell/common/phoneAndMap';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { Point } from '#/shell/sales/position';
import { colors } from '#/ui/common/theme/colors';
import { Number as Figure } from '#/ui/sales/Number';
import { DottedLine } from '#/ui/sales/placeholders/DottedLine';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { type Clue, type ClueKind, type Community, isPartner } from './records';

/** Why somebody can't lead another community. */
export const PARTNER = '已被注册为Hollin合伙人';

interface FooterProps {
  time?: string;
  /** Shows the way to the place. */
  place?: { location?: Point; address?: string; distance?: string };
  /** Calls the person. */
  person?: { name?: string; phone?: string };
}

function Footer({ time, place, person }: FooterProps) {
  const { location, address = '', distance = '' } = place ?? {};
  return (
    <>
      <DottedLine />
      <View style={styles.footer}>
        <Text style={[styles.note, styles.time]}>{time}</Text>
        {place && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="导航"
            disabled={!location}
            style={styles.action}
            onPress={() => location && callMap(location.lat, location.lon, address)}
          >
            <StaticIcon icon="icon/icon_address_small" size={14} />
            <Text style={styles.note}>{distance}</Text>
          </TouchableOpacity>
        )}
        {person && (
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.action}
            onPress={() => nativeBridge.callPhone(person.phone)}
          >
            <StaticIcon icon="icon/icon_phone_small" size={14} />
            <Text style={styles.note}>{person.name}</Text>
          </TouchableOpacity>
        )}
      </View>
    </>
  );
}

interface CardProps {
  title?: string;
  /** Stands at the end of the title row. */
  label?: ReactNode;
  onPress?: () => void;
  children: ReactNode;
}

const Card = ({ title, label, onPress, children }: CardProps) => (
  <TouchableOpacity disabled={!onPress} style={styles.card} onPress={onPress}>
    <View style={styles.row}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {label}
    </View>
    {children}
  </TouchableOpacity>
);

/** A name and an id, which a long press copies. */
const CopiedId = ({ name = '', id = '' }: { name?: string; id?: Id }) => (
  <Text
    style={styles.note}
    onLongPress={() => {
      Clipboard.setString(`${name}${id}`);
      nativeBridge.showToast('门店名和门店ID已复制');
    }}
  >
    {id}
  </Text>
);

interface FigureTilesProps {
  figures?: Community['tag_content'];
  /** How many stand in a row. */
  columns?: number;
}

/** A community's figures. A press explains one. */
export const FigureTiles = ({ figures = [], columns = 4 }: FigureTilesProps) => (
  <View style={styles.tiles}>
    {figures.map(({ val, desc, detail }, place) => (
      <TouchableOpacity
        key={desc ?? place}
        accessibilityRole="button"
        style={[styles.tile, { width: `${100 / columns}%` }]}
        onPress={() => nativeBridge.showToast(detail ?? '')}
      >
        <Figure value={val ?? '-'} />
        <Text style={styles.note}>{desc}</Text>
      </TouchableOpacity>
    ))}
  </View>
);

/** A community with its figures. */
export const CommunityCard = ({ community, onPress }: { community: Community; onPress?: () => void }) => (
  <Card title={community.community_name} onPress={onPress}>
    <CopiedId name={community.community_name} id={community.community_id} />
    <FigureTiles figures={community.tag_content} />
    <Footer
      time={community.create_time}
      place={{ ...community, address: community.community_name }}
      person={{ name: community.kp_name, phone: community.kp_phone }}
    />
  </Card>
);

/** How the review of a clue stands. A refusal tells its reason. */
function ReviewLabel({ clue: { status, operator_reason = '' } }: { clue: Clue }) {
  if (Number(status) === 1) return <Text style={[styles.label, { color: colors.blue }]}>审核中</Text>;
  if (Number(status) !== 3) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={12}
      style={styles.row}
      onPress={() =>
        nativeBridge.alert({
          msg: operator_reason,
          buttons: [{ name: '知道了', key: 'confirm', textColor: colors.blue }],
        })
      }
    >
      <StaticIcon icon="icon/clue_reject" size={14} />
      <Text style={[styles.label, { color: colors.red }]}>已驳回</Text>
    </TouchableOpacity>
  );
}

/** A leader who is a partner already can't lead another community. */
export const PartnerLabel = ({ clue }: { clue: Clue }) =>
  isPartner(clue) ? (
    <Text accessibilityRole="button" style={styles.note} onPress={() => nativeBridge.alert({ msg: PARTNER })}>
      {clue.status}
    </Text>
  ) : null;

interface ClueCardProps {
  clue: Clue;
  kind: ClueKind;
  /** Leaves out the ways to go there and to call. */
  isShort?: boolean;
  onPress?: () => void;
}

/** A place for a community, somebody who could lead one, or both together. */
export const ClueCard = ({ clue, kind, isShort, onPress }: ClueCardProps) => (
  <Card
    title={kind === 'KP' ? clue.person_name : clue.poi_name}
    label={kind === 'KP' ? <PartnerLabel clue={clue} /> : kind === 'KP+POI' && <ReviewLabel clue={clue} />}
    onPress={onPress}
  >
    {kind === 'KP+POI' &&
      (isShort ? (
        <Text style={styles.note}>{[clue.person_name, clue.distance].filter(Boolean).join(' | ')}</Text>
      ) : (
        <CopiedId name={clue.poi_name} id={clue.poi_id} />
      ))}
    {kind === 'POI' && <Text style={styles.note}>{clue.distance}</Text>}
    {kind !== 'POI' && (
      <View style={styles.row}>
        <StaticIcon icon="icon/tel_clue" size={14} />
        <Text style={styles.text}>{clue.phone}</Text>
      </View>
    )}
    {kind !== 'KP' && (
      <View style={styles.row}>
        <StaticIcon icon="icon/address_clue" size={14} />
        <Text numberOfLines={1} style={styles.text}>
          {clue.poi_address}
        </Text>
      </View>
    )}
    {isShort ? (
      <Text style={[styles.note, styles.last]}>{clue.create_time}</Text>
    ) : (
      <Footer
        time={clue.create_time}
        place={
          kind === 'KP'
            ? undefined
            : { ...clue, address: clue.poi_address, distance: kind === 'POI' ? '' : clue.distance }
        }
        person={kind === 'POI' ? undefined : { name: clue.person_name, phone: clue.phone }}
      />
    )}
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 8, marginBottom: 8, padding: 16, paddingBottom: 0, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  label: { fontSize: 12 },
  text: { flex: 1, fontSize: 14, color: colors.darkGrey },
  note: { fontSize: 12, color: colors.grey },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  tile: { alignItems: 'center', gap: 4 },
  footer: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 16 },
  last: { paddingBottom: 16 },
  time: { flex: 1 },
  action: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
