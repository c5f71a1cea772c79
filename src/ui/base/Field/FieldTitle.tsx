/*
 * Draws the leading part of a form row: an icon, then a title with its required mark and a
 * subtitle below. For a textarea the subtitle gives way to the error message, which stands beside
 * the title. Colours and sizes come from the styles that the field has already resolved.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconSvgMap';
import { useThemeNew } from '../theme/hooks';
import type { createStyles } from './styles';

export interface FieldTitleProps {
  title?: string;
  subTitle?: string;
  /** The mark "*" before the title, or after it with "right". */
  require?: boolean | 'right';
  icon?: IconName;
  iconColor?: string;
  iconSize?: number;
  /**
   * Shown here just for a textarea that has a title; a textarea without one shows no error at all.
   * Other fields put the message under their text.
   */
  errorText?: string;
  disabled?: boolean;
}

interface OwnProps extends FieldTitleProps {
  /** Over a textarea the error stands beside the title, where a subtitle has no place. */
  textarea: boolean;
  styles: ReturnType<typeof createStyles>;
}

export function FieldTitle({ icon, iconColor = '#000000', iconSize = 20, styles, ...props }: OwnProps) {
  const { title, require, errorText, textarea } = props;
  const theme = useThemeNew();
  // Comes last in the style lists and so wins over the normal colours. Mark, icon and error keep
  // theirs.
  const greyed = props.disabled && { color: theme.text_color_forbidden };
  return (
    <>
      {icon && (
        <Icon
          icon={icon}
          size={iconSize}
          color={iconColor}
          style={{ marginRight: theme.input_icon_margin_r }}
        />
      )}
      {(title || props.subTitle) && (
        <View style={[styles.prefixTextWrapper, textarea && own.textareaTitle]}>
          {title && (
            <View style={own.row}>
              <View style={[styles.titleWrapper, own.shrinking]}>
                <Text allowFontScaling={false} style={[styles.titleStyle, greyed]}>
                  {title}
                </Text>
                {require && (
                  <Text style={[styles.requireMark, require === 'right' ? own.after : own.before]}>*</Text>
                )}
              </View>
              {textarea && errorText && (
                <Text style={[styles.errorTextStyle, own.errorBeside]}>{errorText}</Text>
              )}
            </View>
          )}
          {!textarea && props.subTitle && (
            <Text style={[styles.subTitleStyle, greyed]}>{props.subTitle}</Text>
          )}
        </View>
      )}
    </>
  );
}

/**
 * The mark hangs 8 outside the title and takes no width, so titles line up with or without it. The
 * automatic width lifts the fixed title column for a textarea, and errorBeside clears the top
 * margin meant for an error under the text.
 */
const own = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  textareaTitle: { width: 'auto', flexShrink: 1 },
  shrinking: { flexShrink: 1 },
  before: { top: 0, left: -8 },
  after: { top: 0, right: -8 },
  errorBeside: { flexShrink: 1, marginTop: 0, marginLeft: 12 },
});
