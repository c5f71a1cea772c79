/*
 * Draws one merchant as a card: name, tags, figures, address and salesperson, with coloured tags
 * hanging at its right edge. cornersOf picks those corner tags from the flat record, and their
 * number and kind then decide where they start, whether the name gives up width and how far the
 * rest moves down. Corner tags are positioned absolutely, so the layout makes no room for them by
 * itself and the sums in StoreListCard have to. A press on the name area or the figures leads to
 * goDetail, while the address row handles its own presses.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { isEmpty, same } from '#/platform/functions';
import { TouchableOpacity } from '#/ui/common/primitives';
import { DottedLine } from '#/ui/sales/placeholders/DottedLine';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { colors } from '../../../common/theme/colors';
import { StoreTitle } from '../StoreCardItem/StoreTitle';
import { type StoreQuotaKey, StoreQuotaRow } from '../storeQuotas/StoreQuotaRow';
import { ContactAddress } from './contacts';
import type { MerchantListInfo } from './records';
import { CornerTag, type CornerTagProps, MulTags } from './tags';

interface StoreListCardProps {
  info?: MerchantListInfo;
  goDetail?: (compId?: number | string) => void;
  /** The figures, unless the merchant's service has chosen some. */
  cards?: readonly StoreQuotaKey[];
  /** The list shows boxes to select its rows. */
  isSelect?: boolean;
  needShowCard?: boolean;
  needAddress?: boolean;
  /** Names the salesperson who looks after the merchant. */
  needSaler?: boolean;
  hideCallPhone?: boolean;
  style?: StyleProp<ViewStyle>;
}

const allCards = ['order', 'single', 'cycle', 'last'] as const;

/**
 * Also the step from one corner tag to the next. A pill is 20 high and a round drop reason 22, so
 * neighbours at this step touch but don't overlap.
 */
const CORNER_HEIGHT = 22;
/** Where the merchant's name ends, below the top of the card. */
const TITLE_END = 42;

type Corner = Pick<CornerTagProps, 'info' | 'tagBgColor'>;

/**
 * The order of the pushes is the order from top to bottom. The drop date has to come first,
 * because StoreListCard looks for reasons in the first corner alone.
 */
function cornersOf(info: MerchantListInfo) {
  const corners: Corner[] = [];
  if (!isEmpty(info.will_drop_date)) {
    const reasons = [info.drop_with_order, info.drop_with_visit, info.drop_with_brannock];
    const dropReasons = reasons.filter(reason => reason !== undefined && !isEmpty(reason)) as string[];
    // Without a tagBgColor the tag takes the red of CornerTag. The reasons may be an empty list,
    // and then the tag can stay beside the name.
    corners.push({ info: { name: info.will_drop_date, dropReasons } });
  }
  if (same(info.task_status, 1)) corners.push({ info: { name: '任务未完成' }, tagBgColor: '#FFA001' });
  if (same(info.task_status, 2)) corners.push({ info: { name: '任务100%' }, tagBgColor: '#64C494' });
  return corners;
}

/** A merchant in the older lists. */
export function StoreListCard({ info = {}, goDetail, cards = allCards, ...props }: StoreListCardProps) {
  const { needShowCard = true, needAddress = true, needSaler = false } = props;
  const { comp_id, comp_name = '', comp_status, claim_op_bd_name } = info;
  const corners = cornersOf(info);
  const showsFigures = needShowCard && cards.length > 0;
  // Reasons to drop a merchant would cover his name.
  const isBelowTitle =
    (!isEmpty(comp_status) && !same(comp_status, 1)) || corners[0]?.info.dropReasons?.length;
  // Beside the name a single tag runs from 20 to 42, which is just TITLE_END. Below the name it
  // starts at 42, so even one tag needs extra room.
  const firstCorner = isBelowTitle ? TITLE_END : 20;
  // The spacer under the name is what reaches past TITLE_END: two tags from 20 end at 64 and need
  // 22, two from 42 end at 86 and need 44. With no tags the difference could be negative, so the
  // spacer is drawn only when there are some.
  const lastCornerEnd = firstCorner + CORNER_HEIGHT * corners.length;
  const isCut = corners.length > 0 && comp_name.length > 7;
  const open = () => goDetail?.(comp_id);
  return (
    <View style={[styles.card, props.style]}>
      <TouchableOpacity activeOpacity={1} onPress={open}>
        <View style={corners.length > 0 && !isBelowTitle && styles.besideCorner}>
          <StoreTitle
            info={info}
            shownName={isCut ? `${comp_name.slice(0, 8)}...` : comp_name}
            onClick={open}
          />
        </View>
        {corners.length > 0 && <View style={{ height: lastCornerEnd - TITLE_END }} />}
        <MulTags info={info} />
      </TouchableOpacity>
      {corners.map((corner, index) => (
        <CornerTag
          key={corner.info.name}
          {...corner}
          isShowTag
          marginParentTop={firstCorner + CORNER_HEIGHT * index}
        />
      ))}
      {showsFigures && (
        <TouchableOpacity activeOpacity={1} onPress={open}>
          <StoreQuotaRow info={info} cards={cards} isSelect={props.isSelect} />
        </TouchableOpacity>
      )}
      {needAddress && (
        <>
          <DottedLine style={!showsFigures && { marginTop: 12 }} />
          <ContactAddress
            isSimple
            hideCallPhone={props.hideCallPhone}
            info={info}
            location={{ ...info.location, distance: info.distance }}
          />
        </>
      )}
      {needSaler && (
        <View style={styles.salesperson}>
          {isEmpty(claim_op_bd_name) ? (
            <Text style={styles.nobody}>暂无销售</Text>
          ) : (
            <>
              <StaticIcon icon="icon/icon_baifang_sale" size={18} />
              <Text style={styles.name}>{claim_op_bd_name}</Text>
            </>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The card has no bottom padding, so the address row and the salesperson bring their own.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingTop: 14, borderRadius: 2, backgroundColor: colors.white },
  besideCorner: { paddingRight: 72 },
  salesperson: { flexDirection: 'row', alignItems: 'center', columnGap: 6, paddingBottom: 12 },
  name: { fontSize: 12, color: '#9BA7B8' },
  nobody: { fontSize: 12, color: '#FA7070' },
});
