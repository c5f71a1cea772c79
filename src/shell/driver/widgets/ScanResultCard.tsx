import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import type { ScanResult } from '../announce';
import { ButtonRow } from './ButtonRow';
import { JoinedText } from './JoinedText';
import type { ServerActionFields, ServerButton } from './serverRecords';

/** What a service says of a scanned or typed code. */
export interface ScanAnswer extends ScanResult, ServerActionFields {
  result?: { resultString?: string; resultColor?: string };
  subTitle?: string;
  count?: string | number;
  titleArray?: string[];
  titleColor?: string;
  messageArray?: string[];
  messageColor?: string;
  buttons?: ServerButton[];
}

const defaults = CStyleSheet.create({
  card: { marginHorizontal: 12, padding: 12, borderRadius: 8, backgroundColor: '#F1F8F5' },
  row: { flexDirection: 'row', alignItems: 'center' },
  result: { flex: 1, fontSize: '$font_size_xl' },
  subTitle: { marginHorizontal: 4, fontSize: '$font_size_hint', color: '$text_color_secondary' },
  count: { fontSize: '$font_size_st', color: '$text_color' },
  title: { marginTop: 4, fontSize: '$font_size_md', color: '$text_color' },
  messages: { marginTop: 4, fontSize: '$font_size_sm', color: '$text_color_secondary' },
});

export interface ScanResultCardProps {
  cardData?: ScanAnswer;
  doAction?: (actionType: string, actionContent: ServerActionFields['actionContent']) => void;
  buttonClick?: (button: ServerButton, buttons: ServerButton[]) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/** Shows the driver what became of a code. */
export function ScanResultCard(props: ScanResultCardProps) {
  const { cardData = {}, doAction, buttonClick } = props;
  const styles = useStyles(defaults, props.styles);
  const { result, subTitle, count, titleArray = [], titleColor } = cardData;
  const { messageArray, messageColor, actionType, actionContent, buttons } = cardData;
  if (isEmpty(result?.resultString) && titleArray.length === 0) return null;
  return (
    <TouchableOpacity
      activeOpacity={0.9}
      style={[styles.card, props.style]}
      onPress={() => {
        if (!isEmpty(actionType)) doAction?.(actionType, actionContent);
      }}
    >
      <View style={styles.row}>
        <Text style={[styles.result, { color: result?.resultColor }]}>{result?.resultString}</Text>
        <Text style={styles.subTitle}>{subTitle}</Text>
        <Text style={styles.count}>{count}</Text>
        {!isEmpty(actionType) && <CommonIcon name="ic_arrow_right" size={14} color="$text_color_sub" />}
      </View>
      {titleArray.map((title, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines may be equal
        <Text key={index} style={[styles.title, !isEmpty(titleColor) && { color: titleColor }]}>
          {title}
        </Text>
      ))}
      {!isEmpty(messageArray) && (
        <JoinedText
          texts={messageArray}
          style={[styles.messages, !isEmpty(messageColor) && { color: messageColor }]}
        />
      )}
      <ButtonRow buttons={buttons} onPress={button => buttonClick?.(button, buttons ?? [])} />
    </TouchableOpacity>
  );
}
