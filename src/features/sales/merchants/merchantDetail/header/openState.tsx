import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import type { Flag } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { SmallTag } from '../../../blocks/SmallTag';

const states: Record<string, { text: string; color: string } | undefined> = {
  1: { text: '待新开', color: colors.green },
  2: { text: '新开中', color: colors.blue },
  3: { text: '留存中', color: colors.orange },
  4: { text: '不可新开', color: colors.grey },
};

/** Whether the merchant has begun to buy a category. */
export function OpenState({ status }: { status?: Flag }) {
  const state = states[String(status)];
  return state && <SmallTag text={state.text} ground={state.color} />;
}

interface Props {
  text?: string;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

/** Progress in words, such as "下单 3/10天", with what has been reached in blue. */
export const OpenProgress = ({ text = '', ...props }: Props) => (
  <Text {...props}>
    {text.split(/( [^ ]+?)(?=\/)/).map((part, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
      <Text key={index} style={index % 2 === 1 && styles.reached}>
        {part}
      </Text>
    ))}
  </Text>
);

const styles = StyleSheet.create({ reached: { color: colors.blue } });
