import { Text, View } from '#/ui/common/primitives';

/** A control in one of its states, under its name. */
export function Sample({ name, children }: { name: string; children: React.ReactNode }) {
  return (
    <View
      testID="sample"
      style={{ padding: 12, gap: 8, borderBottomWidth: 1, borderColor: '$crm_separate_color1' }}
    >
      <Text style={{ fontSize: 12, color: '$text_color_sub' }}>{name}</Text>
      {children}
    </View>
  );
}
