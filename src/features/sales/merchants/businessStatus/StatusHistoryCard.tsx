/*
 * Draws a merchant's card with a badge for his present status, his address, and below that one
 * block for each report on his status. The tables at the top translate the service's status
 * numbers into icons and colours; a number they don't know yields no icon, and the rest is drawn
 * all the same. The reports appear in the order in which they are given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import { ContactAddress } from '#/ui/sales/cards/StoreListCard/contacts';
import type { MerchantListInfo, StoreLocation } from '#/ui/sales/cards/StoreListCard/records';
import { DottedLine } from '#/ui/sales/placeholders/DottedLine';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { StatusReport } from './operations';

/** These exist in one density only. */
const drawing = (name: string) => ({ uri: imgUrl(`${name}@2x`, false) });

/**
 * Keyed by text, as negative numbers have to be quoted here and the status is looked up through
 * `String`. Both -3 and '-3' find the same badge.
 */
const badges: Record<string, string | undefined> = {
  1: 'icon/tag_youxiao',
  '-1': 'icon/tag_wuxiao',
  '-3': 'icon/tag_tingye',
};

/**
 * Used both as a key of `verdicts` and in `Change`, so the icon and the shown explanation belong
 * to the same number.
 */
const REJECTED = 2;
const verdicts: Record<string, { icon: string; color: string } | undefined> = {
  0: { icon: 'icon/icon_waiting_y', color: '#FFC105' },
  1: { icon: 'icon/icon_pass_green', color: colors.green },
  [REJECTED]: { icon: 'icon/icon_dele_r', color: '#FA7070' },
};

/**
 * One report: the old and the new status, who made it, and the verdict if it has a name. The
 * remark shows only for a rejection.
 */
function Change({ report }: { report: StatusReport }) {
  // The defaults keep the word 'undefined' out of the line that joins these two texts.
  const { old_status_name, new_status_name, user_name = '', c_t_s = '', operation_log } = report;
  const { verify_status, verify_status_name } = report;
  // A number without an entry gives undefined. The verdict's name is then still shown, without an
  // icon and in the default text colour.
  const verdict = verdicts[Number(verify_status)];
  const isRejected = Number(verify_status) === REJECTED;
  return (
    <View style={styles.change}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <View style={styles.row}>
            <Text style={styles.status}>{old_status_name}</Text>
            <FastImage source={drawing('icon/icon_arrow')} resizeMode="contain" style={styles.arrow} />
            <Text style={styles.status}>{new_status_name}</Text>
          </View>
          <Text style={styles.small}>{`${user_name} ${c_t_s}`}</Text>
        </View>
        {!isEmpty(verify_status_name) && (
          <>
            {verdict && <StaticIcon icon={verdict.icon} />}
            <Text style={[styles.verdict, { color: verdict?.color }]}>{verify_status_name}</Text>
          </>
        )}
      </View>
      {isRejected && !isEmpty(operation_log) && (
        <View>
          <View style={styles.tip} />
          <Text style={[styles.small, styles.bubble]}>{operation_log}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Each part may be missing, and `StatusHistoryCard` then puts an empty one in its place, so the
 * card can be drawn before there is data.
 */
interface Props {
  info?: MerchantListInfo;
  location?: StoreLocation;
  list?: readonly StatusReport[];
}

/** A merchant with the badge of his status, and how that has changed. */
export function StatusHistoryCard({ info = {}, location = {}, list = [] }: Props) {
  // A missing status is looked up as 'undefined', finds nothing and leaves the card without a
  // badge.
  const badge = badges[String(info.comp_status)];
  return (
    <View style={styles.card}>
      <View style={badge && styles.besideBadge}>
        <StoreTitle info={info} />
      </View>
      {badge && <FastImage source={drawing(badge)} resizeMode="contain" style={styles.badge} />}
      <DottedLine style={styles.line} />
      <ContactAddress isSimple info={info} location={location} />
      <DottedLine />
      {list.map(report => (
        <Change key={report.id} report={report} />
      ))}
    </View>
  );
}

/**
 * Some of these sizes depend on each other. The badge covers 48 at the card's right edge, while
 * the title ends 56 before it, the card's padding of 16 plus 40, which leaves a gap of 8. The
 * `tip` is a square turned by 45 degrees; its margin of -4 slides half of it under the bubble of
 * the same colour, so only a point sticks out above.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 14, borderRadius: 4, backgroundColor: colors.white },
  besideBadge: { paddingRight: 40 },
  badge: { position: 'absolute', top: 0, right: 0, width: 48, height: 48 },
  line: { marginTop: 12 },
  change: { gap: 8, paddingTop: 14 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  texts: { flex: 1, gap: 4 },
  status: { fontSize: 14, color: colors.ink },
  arrow: { width: 20, height: 10 },
  small: { fontSize: 12, color: colors.grey },
  verdict: { fontSize: 12 },
  tip: {
    width: 8,
    height: 8,
    marginLeft: 16,
    marginBottom: -4,
    backgroundColor: '#F2F2F2',
    transform: [{ rotate: '45deg' }],
  },
  bubble: { padding: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: '#F2F2F2' },
});
