/*
 * Draws a pressable card from optional blocks: a title row, short texts, a grid of figures, a free
 * slot and buttons. Each block appears only if its piece of data is given. The data of figures and
 * buttons are the props of DGridQuotas and DGridButtons, which are spread into them, while the
 * callbacks for buttons are props of the card itself. The title has a press handler apart from the
 * card's.
 */
import type { ReactNode } from 'react';
import { CommonIcon } from '../../icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitives';
import { DGridQuotas, type DGridQuotasProps } from '../../quotas/DGridQuotas';
import { DGridButtons, type DGridButtonsProps, type GridButton } from '../DGridButtons';

interface BasicInfo {
  title?: string;
  arrow?: boolean;
}

/** A bold title at the left, an arrow at the right. */
export const Title = ({ title, arrow }: BasicInfo) => (
  <View style={styles.titleRow}>
    <Text style={styles.title}>{title}</Text>
    {arrow === true && <CommonIcon name="ic_arrow_right" size={16} color="$text_color_secondary" />}
  </View>
);

/** Short texts with lines between them. */
export const Assisit = ({ assistInfo = [] }: { assistInfo?: readonly string[] }) => (
  <View style={styles.assist}>
    <View style={styles.assistTexts}>
      {assistInfo.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
        <View key={index} style={styles.assistItem}>
          <View style={styles.assistLine} />
          <Text style={styles.assistText}>{text}</Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * Left out of `buttonInfo` and taken as props of the card, so that the data stay free of handlers.
 * They are also set after the spread, so they win over handlers that slip in with the data.
 */
type ButtonCallbacks = 'onButtonPress' | 'onMenuPress' | 'onMorePress';

interface DistributionCardProps<Item extends GridButton>
  extends Pick<DGridButtonsProps<Item>, ButtonCallbacks>,
    Pick<DGridQuotasProps, 'onQuotaPress'> {
  basicInfo?: BasicInfo;
  /**
   * An empty list still draws the block with its margin; leave it undefined to have none.
   */
  assistInfo?: readonly string[];
  /**
   * Spread after the card's `onQuotaPress`, so a handler in here takes precedence.
   */
  quotasInfo?: DGridQuotasProps;
  /** Between figures and buttons. */
  bottomSlot?: ReactNode;
  /**
   * If the card gets no `onMenuPress`, DGridButtons uses its default and reports a menu entry to
   * `onButtonPress` with its place in the whole list. Of five buttons, the second menu entry is
   * thus reported as 4.
   */
  buttonInfo?: Omit<DGridButtonsProps<Item>, ButtonCallbacks>;
  onPress?: () => void;
  /**
   * Gets the same object that was passed as `basicInfo`. The title is wrapped in its own touchable
   * even when this is missing.
   */
  onTitlePress?: (basicInfo: BasicInfo) => void;
}

/**
 * Looked up by `showType`; other values, or none, add no space. DGridButtons draws a row for
 * "normal" only, so "space" gives the grid with 16 on all sides.
 */
const buttonSpace: Record<string, object | undefined> = {
  normal: { paddingTop: 16 },
  space: { padding: 16 },
};

/** A driver or a batch of deliveries under supervision. */
export function DistributionCard<Item extends GridButton>(props: DistributionCardProps<Item>) {
  const { basicInfo, assistInfo, quotasInfo, buttonInfo } = props;
  return (
    <TouchableOpacity activeOpacity={1} style={styles.card} onPress={props.onPress}>
      <View style={styles.content}>
        {basicInfo && (
          <TouchableOpacity onPress={() => props.onTitlePress?.(basicInfo)}>
            <Title {...basicInfo} />
          </TouchableOpacity>
        )}
        {assistInfo && <Assisit assistInfo={assistInfo} />}
        {quotasInfo && (
          <View style={styles.quotas}>
            <DGridQuotas onQuotaPress={props.onQuotaPress} {...quotasInfo} />
          </View>
        )}
      </View>
      {props.bottomSlot}
      {buttonInfo && (
        <View style={buttonSpace[buttonInfo.showType ?? '']}>
          <DGridButtons
            {...buttonInfo}
            onButtonPress={props.onButtonPress}
            onMenuPress={props.onMenuPress}
            onMorePress={props.onMorePress}
          />
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * The offset of -11 is the full width of one separator: 1 for the line and 5 of margin on either
 * side. It pushes the first separator of each wrapped row past the left edge, where `overflow:
 * 'hidden'` cuts it off. Change these numbers together.
 */
const styles = CStyleSheet.create({
  card: { width: '100%', borderRadius: 4, backgroundColor: '$container_bg_color' },
  content: { paddingHorizontal: 16, paddingTop: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  assist: { marginTop: 8, overflow: 'hidden' },
  // The line before the first text of each row lies outside.
  assistTexts: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -11 },
  assistItem: { flexDirection: 'row', alignItems: 'center' },
  assistText: { fontSize: '$font_size_hint', color: '$supplementary_colorThree' },
  assistLine: { width: 1, height: 13, marginHorizontal: 5, backgroundColor: '$crm_separate_color1' },
  quotas: { marginTop: 8 },
});
