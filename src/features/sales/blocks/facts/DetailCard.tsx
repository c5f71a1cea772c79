import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

/** A part of a record. */
export const DetailCard = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.card}>
    {title && <Text style={styles.title}>{title}</Text>}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 4, backgroundColor: colors.white },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
