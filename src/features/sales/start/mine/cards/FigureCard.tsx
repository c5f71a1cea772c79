import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { QuotaFlexWrapTab, type QuotaFlexWrapTabProps } from '#/ui/sales/dataCards/figures';
import { Header } from '#/ui/sales/dataCards/Header';

interface Props<Item extends object> extends Omit<QuotaFlexWrapTabProps<Item>, 'data' | 'onPress'> {
  title?: string;
  /** The name of a static image. */
  icon?: string;
  /** Names what the title row leads to. */
  more?: string;
  onPress?: () => void;
  figures?: readonly Item[];
  onPressFigure?: (figure: Item) => void;
  /** Stands below the figures. */
  note?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** Figures below a title row that leads to their details. */
export function FigureCard<Item extends object>(props: Props<Item>) {
  const { title, icon, more, onPress, figures = [], onPressFigure, note, onLayout, ...grid } = props;
  const isAlone = figures.length === 0 && isEmpty(note);
  return (
    <View style={styles.card} onLayout={onLayout}>
      <Header
        title={title}
        icon={icon}
        extra={more}
        extraStyle={styles.more}
        showArrow={!isEmpty(more)}
        radius={isAlone ? 'all' : 'top'}
        onPress={onPress}
      />
      {figures.length > 0 && <QuotaFlexWrapTab {...grid} data={figures} onPress={onPressFigure} />}
      {!isEmpty(note) && <Text style={styles.note}>{note}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 4, overflow: 'hidden', backgroundColor: colors.white },
  more: { fontWeight: 'normal' },
  note: {
    margin: 12,
    marginTop: 0,
    padding: 8,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 18,
    color: colors.grey,
    backgroundColor: colors.ground,
  },
});
