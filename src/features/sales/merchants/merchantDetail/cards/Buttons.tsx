import { ImageBackground, ScrollView, StyleSheet, Text } from 'react-native';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';
import { TabButton } from '#/ui/sales/TabButton';

interface Choice {
  label: string;
}

interface Props {
  configs: readonly Choice[];
  /** The place of the selected one. */
  selected: number;
  onPress: (item: Choice, index: number) => void;
}

/** A row of buttons of which one is selected. */
export function Buttons({ configs, selected, onPress }: Props) {
  if (configs.length === 0) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {configs.map((item, index) => {
        const isSelected = index === selected;
        const image = isSelected ? 'icon/icon_store_btn_selected_new' : 'icon/icon_store_btn_normal';
        return (
          <TabButton key={item.label} isActive={isSelected} onPress={() => onPress(item, index)}>
            <ImageBackground
              source={{ uri: imgUrl(image) }}
              resizeMode="stretch"
              style={[styles.button, { backgroundColor: isSelected ? colors.blue : colors.ground }]}
            >
              <Text style={[styles.label, isSelected && styles.selected]}>{item.label}</Text>
            </ImageBackground>
          </TabButton>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4 },
  button: { height: 34, paddingHorizontal: 19, justifyContent: 'center', borderRadius: 2 },
  label: { fontSize: 12, color: colors.ink },
  selected: { color: colors.white },
});
