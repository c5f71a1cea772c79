import { isEmpty } from '#/platform/functions';
import { Labels } from '#/shell/driver/widgets/Labels';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { CheckContainer } from './records';

/** Which container a card is about; the arrow says that a press opens it. */
export function ContainerHeader({ data }: { data: NonNullable<CheckContainer['header']> }) {
  const { name, description, labels } = data;
  return (
    <View>
      <View style={styles.row}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <CommonIcon name="ic_arrow_right" size={14} color="$text_color_sub" />
      </View>
      {!isEmpty(description) && <Text style={styles.description}>{description}</Text>}
      {!isEmpty(labels) && <Labels style={styles.labels} labelsData={labels} />}
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  description: { marginTop: 4, fontSize: '$font_size_hint', lineHeight: 18, color: '$text_color_secondary' },
  labels: { marginTop: 4 },
});
