import { StyleSheet, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { colors } from '#/ui/common/theme/colors';
import type { StoreListRecord } from './records';
import { StoreDataCard } from './StoreDataCard';

interface Props {
  /** The merchant whose marker was pressed; without one there is no panel. */
  data?: StoreListRecord;
  /** Hears that the merchant's page opens. */
  onOpen?: () => void;
}

/** A merchant's card at the lower edge of a map. */
export const StoreCardPanel = ({ data, onOpen }: Props) =>
  data?.company_info ? (
    <View style={styles.panel}>
      <StoreDataCard info={data} onOpen={onOpen} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  panel: {
    paddingBottom: bottomHeight,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.1)',
  },
});
