import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import type { LabelRecord } from './serverRecords';

const chip = {
  marginRight: 4,
  marginBottom: 4,
  paddingHorizontal: 4,
  borderWidth: 1,
  borderRadius: 2,
  fontSize: '$font_size_tag',
  overflow: 'hidden',
} as const;

const defaults = CStyleSheet.create({
  labelBox: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: -4 },
  defaultLabelStyle: { ...chip, color: '$text_color_secondary', borderColor: '$icon_color_sub' },
  focusLabelStyle: {
    ...chip,
    color: colors.white,
    borderColor: '$supplementary_colorFour',
    backgroundColor: '$supplementary_colorFour',
  },
  highLightLabelStyle: {
    ...chip,
    color: '$supplementary_colorFour',
    borderColor: '$supplementary_colorFour',
  },
  greenLabelStyle: { ...chip, color: '$primary_color', borderColor: '$primary_color' },
});

const looks: Record<string, keyof typeof defaults> = {
  1: 'focusLabelStyle',
  2: 'highLightLabelStyle',
  3: 'greenLabelStyle',
};

interface LabelsProps {
  labelsData: LabelRecord[];
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/** A wrapping row of chips. */
export function Labels({ labelsData, style, styles: overrides }: LabelsProps) {
  const styles = useStyles(defaults, overrides);
  return (
    <View style={[styles.labelBox, style]}>
      {labelsData.map(({ name, colorType }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: names may be equal
        <Text key={place} style={styles[looks[String(colorType)] ?? 'defaultLabelStyle']}>
          {name}
        </Text>
      ))}
    </View>
  );
}
