import { StyleSheet, Text } from 'react-native';
import { PageView } from '#/ui/common/layout/PageView';

/** Holds the place of a page about the team. */
export default function TeamPlaceholderPage() {
  return (
    <PageView style={styles.page}>
      <Text>团队页</Text>
    </PageView>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', justifyContent: 'center' } });
