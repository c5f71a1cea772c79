import { StyleSheet, Text, View } from 'react-native';
import { SalesPage } from '#/shell/sales/SalesPage';

/** Keeps the place of the community app's tools, which has none yet. */
export default function ToolPage() {
  return (
    <SalesPage>
      <View style={styles.middle}>
        <Text>ctool</Text>
      </View>
    </SalesPage>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
