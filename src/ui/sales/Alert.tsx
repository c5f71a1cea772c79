import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { isEmpty } from '../../platform/functions';
import { type StyleOverrides, type Theme, useStyles } from '../common/theme/plainStyles';

interface AlertProps {
  type?: 'default' | 'important' | 'error';
  title?: string;
  msg?: string;
  /** After the message. */
  right?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  msgStyle?: StyleProp<TextStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A notice in the page. */
export function Alert({ type = 'default', title, msg, right, ...props }: AlertProps) {
  const styles = useStyles(createStyles, props.styles);
  const color = styles[`${type}Text`];
  return (
    <View style={[styles.wrapper, styles[`${type}Wrapper`], props.wrapperStyle]}>
      {!isEmpty(title) && <Text style={[styles.title, color, props.titleStyle]}>{title}</Text>}
      {!isEmpty(msg) && <Text style={[styles.msg, color, props.msgStyle]}>{msg}</Text>}
      {right}
    </View>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    wrapper: { borderRadius: theme.$radius_xs, paddingVertical: 10, paddingHorizontal: 16 },
    defaultWrapper: { backgroundColor: theme.$fill_body },
    defaultText: { color: theme.$color_text_third },
    importantWrapper: { backgroundColor: theme.$fill_msg },
    importantText: { color: theme.$global_important },
    errorWrapper: { backgroundColor: theme.$global_error },
    errorText: { color: theme.$color_reverse },
    title: { marginBottom: 6, fontSize: theme.$font_size_base },
    msg: { fontSize: theme.$font_size_sm },
  });
