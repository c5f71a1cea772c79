import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { ToolItem } from '#/ui/sales/cards/Tools';
import { DataGrid } from '#/ui/sales/district/DataGrid';
import type { Tool } from '../../start/tools/shared/records';

const PAGE = 8;

interface Props {
  tools: readonly Tool[];
  onPress: (tool: Tool, index: number) => void;
}

/** The manager's tools, eight on a page. */
export const ToolPages = ({ tools, onPress }: Props) => (
  <View>
    <Text style={styles.title}>常用工具</Text>
    <DataGrid
      showPagination={tools.length > PAGE}
      style={[styles.card, tools.length > PAGE && styles.withDots]}
    >
      {tools.map((tool, index) => (
        <TouchableOpacity
          key={tool.title ?? index}
          accessibilityRole="button"
          style={styles.tool}
          onPress={() => onPress(tool, index)}
        >
          <ToolItem
            data={{ image: tool.imgUrl, text: tool.title, value: Number(tool.showRedDot) }}
            showWithoutValueText={tool.showRedDot === true}
            styles={toolStyles}
          />
        </TouchableOpacity>
      ))}
    </DataGrid>
  </View>
);

const toolStyles = { image: { width: 36, height: 36, borderRadius: 18 }, text: { marginTop: 8 } };

const styles = StyleSheet.create({
  title: { marginTop: 20, marginBottom: 12, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  card: { paddingVertical: 12, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  withDots: { paddingBottom: 32 },
  tool: { paddingVertical: 12 },
});
