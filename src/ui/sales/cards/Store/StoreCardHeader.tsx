/*
 * Draws the top of a merchant's card as one block: title and main tags, the salesperson's buttons
 * beside them, then remark, info line and further tags. The block itself answers press and long
 * press, while the buttons and the remark row inside it have handlers of their own. No state is
 * kept here, so a control looks different only once the page passes a changed `extra`.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, TouchableWithoutFeedback, View } from '#/ui/common/primitives';
import { Tags } from '#/ui/common/tags/Tag';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { InfoLine } from './InfoLine';
import { FollowButton, PlanAdd } from './pills';
import type { StoreAssistInfo, StoreBaseInfo, StoreCompanyInfo, StoreMaintenance } from './records';

export interface StoreCardHeaderProps {
  /** The card's template. */
  type?: string;
  data?: StoreBaseInfo;
  /**
   * The follow button goes by the key: `is_attention: null` draws it as not followed, since
   * Number(null) is 0, while 1 and '1' both count as followed.
   */
  extra?: StoreMaintenance;
  /** As the sales apps draw it: without the signed-in salesperson's controls and without further texts. */
  plain?: boolean;
  onPress?: (data: StoreBaseInfo) => void;
  /** Gets what is known of the company and of those who look after it. */
  onLongPress?: (store: StoreCompanyInfo & StoreAssistInfo) => void;
  onPlanPress?: () => void;
  onFollowPress?: () => void;
  onRemarkPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A merchant's name, tags and place, and who looks after him. */
export function StoreCardHeader(props: StoreCardHeaderProps) {
  // The defaults stand in for undefined only. The `in` checks below need an object, so null must
  // not get here.
  const { data = {}, extra = {}, plain } = props;
  // The title is the company's name; without one it falls back to `data.name`, unless the card is
  // `plain`.
  const { company_info, main_tag, assist_tag } = data;
  // The key decides, not the value: `{ remark: undefined }` still draws the row, inviting the user
  // to add a remark, whereas `{}` draws none.
  const showRemark = !plain && 'remark' in extra;
  // A long press hands over one flat object. Spreading an undefined part adds nothing, and where
  // both parts had the same key, `assist_info` would win.
  return (
    <TouchableWithoutFeedback
      onPress={() => props.onPress?.(data)}
      onLongPress={() => props.onLongPress?.({ ...company_info, ...data.assist_info })}
    >
      <View style={[styles.header, props.style]}>
        <View style={styles.top}>
          <View style={styles.title}>
            <Text style={styles.name} numberOfLines={1}>
              {company_info?.company_name || (plain ? '' : data.name)}
            </Text>
            <Tags data={main_tag} style={styles.tags} />
          </View>
          {!plain && (
            <View style={styles.buttons}>
              <PlanAdd add={extra.is_add_next_plan} onPress={props.onPlanPress} />
              {'is_attention' in extra && (
                <FollowButton followed={Number(extra.is_attention) === 1} onPress={props.onFollowPress} />
              )}
            </View>
          )}
        </View>
        {showRemark && (
          <TouchableOpacity style={styles.remarkRow} onPress={() => props.onRemarkPress?.()}>
            <Text style={[styles.remark, isEmpty(extra.remark) && { color: '$text_color_sub' }]}>
              {isEmpty(extra.remark) ? '添加备注' : extra.remark}
            </Text>
            <CommonIcon name="ic_edit_second" size={15} color="$text_color_sub" />
          </TouchableOpacity>
        )}
        <InfoLine type={props.type} data={data} plain={plain} />
        <Tags
          data={assist_tag}
          style={styles.assistTags}
          tagStyle={styles.tag}
          tagTextStyle={styles.tagText}
        />
      </View>
    </TouchableWithoutFeedback>
  );
}

/**
 * `as const` keeps the literal types 'row' and 'center', which widening to string would lose when
 * this is spread into the styles.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

/**
 * The title asks for 176, so with buttons 130 wide and the gap of 8 a row narrower than 314 wraps;
 * `flex-end` then keeps the buttons at the right of the second line.
 */
const styles = CStyleSheet.create({
  header: { overflow: 'hidden' },
  // The buttons leave the name some room, if need be by standing below it.
  top: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 8, rowGap: 6 },
  // So do the tags.
  title: { ...row, flexGrow: 1, flexShrink: 1, flexBasis: 176, flexWrap: 'wrap', columnGap: 8, rowGap: 4 },
  buttons: { flexDirection: 'row', columnGap: 8 },
  name: { maxWidth: '100%', fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  tags: { maxWidth: '100%', flexWrap: 'wrap', rowGap: 4 },
  remarkRow: { ...row, columnGap: 4, marginTop: 6, alignSelf: 'flex-start' },
  remark: { flexShrink: 1, fontSize: 14, color: '#595959' },
  assistTags: { flexWrap: 'wrap', rowGap: 4, marginTop: 6 },
  tag: { height: '$font_size_tag_line_height' },
  tagText: { fontSize: '$font_size_tag', lineHeight: '$font_size_tag_line_height' },
});
