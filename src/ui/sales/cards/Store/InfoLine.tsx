import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import type { StoreBaseInfo } from './records';
import { templateOf } from './roles';

interface InfoLineProps {
  type?: string;
  data?: StoreBaseInfo;
  plain?: boolean;
}

interface InfoItem {
  text?: string | number | false;
  color?: string;
  box?: ViewStyle;
}

/** Who looks after a merchant, his id, and where he is. What finds no room goes to another line. */
export function InfoLine({ type, data = {}, plain }: InfoLineProps) {
  const { assist_info = {}, assist_info_list = [] } = data;
  const { company_id, poi_id, address, distance, owner } = assist_info;
  const { roles, hasPlace } = templateOf(type, assist_info, plain);
  const items: InfoItem[] = [
    {
      text: roles.length > 0 && owner?.label,
      color: Number(owner?.owner_type) === 1 ? '$important_color' : '$text_color_sub',
    },
    ...roles.map(({ word, nameIn, color }) => {
      const name = assist_info[nameIn];
      return { text: !isEmpty(name) && `${word} ${name}`, color };
    }),
    { text: isEmpty(company_id) ? poi_id : company_id },
    { text: hasPlace && address, box: styles.address },
    { text: hasPlace && distance, box: styles.distance },
  ];
  const shown = items.filter(({ text }) => !isEmpty(text));
  if (!plain) shown.push(...assist_info_list.map(text => ({ text })));
  if (shown.length === 0) return null;
  return (
    <View style={styles.line}>
      {shown.map(({ text, color = '$text_color_sub', box }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
        <View key={index} style={[styles.item, box]}>
          <Text style={[styles.text, { color }]} numberOfLines={1}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

const GAP = 6;
const SEPARATOR = 0.5;

const styles = CStyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 6,
    marginTop: 8,
    marginBottom: 2,
    // The separator before the first item of each line lies outside the header, which cuts it off.
    marginLeft: -2 * GAP - SEPARATOR,
  },
  item: {
    height: 12,
    flexShrink: 1,
    justifyContent: 'center',
    marginLeft: GAP,
    paddingLeft: GAP,
    borderLeftWidth: SEPARATOR,
    borderColor: '$crm_separate_color2',
  },
  text: {
    fontSize: '$font_size_hint',
    lineHeight: '$font_size_hint_line_height',
    // Without it, phones make the text as low as the item and cut it off.
    height: '$font_size_hint_line_height',
  },
  // Is cut off beside the others as long as something of it can be read there.
  address: { flexGrow: 1, flexBasis: 80 },
  distance: { flexShrink: 0, marginLeft: 'auto', borderColor: 'transparent' },
});
