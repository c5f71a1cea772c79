/*
 * Draws a received basket with its code, name and parcel counts, and at most one button. The card
 * has three places to press, and each calls a different function of the page: the code copies, the
 * button acts and the rest opens the basket. It keeps no state.
 */
import { ButtonRow } from '#/shell/driver/widgets/ButtonRow';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { Basket } from './records';

interface Props {
  headerData: Basket;
  onPress: (basket: Basket) => void;
  /**
   * The code lies inside the pressable card. React Native gives a touch to the innermost element
   * that takes it, so copying doesn't open the basket too.
   */
  copyText: (basket: Basket) => void;
  onButtonPress: (button: ServerButton) => void;
}

/** One received basket. */
export function SupplierMaterialListItem({ headerData, onPress, copyText, onButtonPress }: Props) {
  // Of the buttons in opInfo the first alone is drawn. A missing expected count leaves '(应收)',
  // where 8 gives '(应收8)'.
  const { code, name, realityReciverPackNum, shouldReciverPackNum, opInfo } = headerData;
  return (
    <TouchableOpacity style={styles.card} onPress={() => onPress(headerData)}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.code} onPress={() => copyText(headerData)}>
            {code}
          </Text>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.count}>
            {'实收包裹'}
            <Text style={styles.received}>{realityReciverPackNum}</Text>
            <Text style={styles.expected}>{`(应收${shouldReciverPackNum ?? ''})`}</Text>
          </Text>
        </View>
        <CommonIcon name="ic_arrow_right" size={14} color="$text_color_sub" />
      </View>
      <ButtonRow buttons={opInfo?.data?.slice(0, 1)} onPress={onButtonPress} />
    </TouchableOpacity>
  );
}

/**
 * In `texts`, flex-start keeps the code as wide as its letters, so a press beside it opens the
 * basket.
 */
const styles = CStyleSheet.create({
  card: { marginHorizontal: 12, padding: 12, borderRadius: 8, backgroundColor: '$container_bg_color' },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  code: { paddingVertical: 4, fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  name: { fontSize: '$font_size_hint', color: '$text_color_sub' },
  count: { fontSize: '$font_size_sm', color: '$text_color' },
  received: { fontWeight: 'bold', color: '$crm_text_color_notice' },
  expected: { color: '$text_color_sub' },
});
