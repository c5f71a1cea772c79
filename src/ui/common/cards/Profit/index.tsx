import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { useDraft } from '#/ui/base/core/useDraft';
import { CommonIcon } from '../../icons/CommonIcon';
import type { CommonIconName } from '../../icons/names';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitives';
import type { StyleOverrides } from '../../theme/mergeStyles';
import { useStyles } from '../../theme/Provider';
import type { ViewStyle } from '../../theme/resolve';

export interface ProfitHeaderData {
  title?: string;
  /** After the title. */
  tips?: string;
  value?: string | number;
  /** Under the title, each in a line of its own. */
  subtitles?: readonly string[];
}

/**
 * What the arrow shows and does: "right" leads to another page, "fold" opens and closes the children, "open" and "close"
 * leave that to the page. "null" draws none.
 */
export type ProfitHeaderType = 'null' | 'right' | 'open' | 'close' | 'fold';

interface ProfitHeaderProps {
  data: ProfitHeaderData;
  /** Of the mark before the title, which is left out without one. */
  markColor?: string;
  headerType?: ProfitHeaderType;
  openDefault?: boolean;
  /** The value or its arrow was pressed. */
  onPressHeader?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
  children?: ReactNode;
}

const fixedArrows: Partial<Record<ProfitHeaderType, CommonIconName | null>> = {
  null: null,
  right: 'ic_arrow_right',
};

/** A figure with its name, over details that can be folded away. */
export function ProfitHeader(props: ProfitHeaderProps) {
  const { data, markColor, headerType = 'null', openDefault = false, onPressHeader } = props;
  const styles = useStyles(defaults, props.styles);
  const startsOpen = headerType === 'open' || (openDefault && headerType !== 'close');
  const [isOpen, setOpen] = useDraft(startsOpen, headerType);

  const press = () => {
    if (headerType === 'fold') setOpen(!isOpen);
    onPressHeader?.();
  };
  const arrow =
    headerType in fixedArrows ? fixedArrows[headerType] : isOpen ? 'ic_arrow_up' : 'ic_arrow_down';

  return (
    <View style={props.style}>
      <View style={[styles.rowBox, styles.outBox, isOpen ? styles.openBox : styles.closeBox]}>
        <View style={styles.left}>
          <View style={styles.rowBox}>
            {markColor && <View style={[styles.mark, { backgroundColor: markColor }]} />}
            <Text style={styles.textHeaderTitle}>{data.title}</Text>
            {!isEmpty(data.tips) && <Text style={styles.textTip}>{data.tips}</Text>}
          </View>
          {!isEmpty(data.subtitles) && <Text style={styles.textTime}>{data.subtitles?.join('\n')}</Text>}
        </View>
        <TouchableOpacity
          style={styles.rowBox}
          hitSlop={{ left: 20, top: 10, right: 10, bottom: 10 }}
          onPress={press}
        >
          <Text style={styles.textValue}>{data.value}</Text>
          {arrow && <CommonIcon name={arrow} size={16} color="$text_color_sub" style={{ marginLeft: 4 }} />}
        </TouchableOpacity>
      </View>
      {isOpen && props.children}
    </View>
  );
}

const defaults = CStyleSheet.create({
  outBox: { justifyContent: 'space-between' },
  rowBox: { flexDirection: 'row', alignItems: 'center' },
  openBox: {},
  closeBox: {},
  left: { flexShrink: 1, marginRight: 8 },
  mark: { width: 3, height: 16, marginRight: 8, borderRadius: 2 },
  textHeaderTitle: { flexShrink: 1, fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
  textTip: { flexShrink: 1, marginLeft: 8, fontSize: '$font_size_hint', color: '$text_color_sub' },
  textTime: { marginTop: 8, fontSize: 12, lineHeight: 16, color: '$text_color_sub' },
  textValue: { fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
});

export { ProfitHeader as Profit };
