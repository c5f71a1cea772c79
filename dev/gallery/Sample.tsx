import { Text, View } from 'react-native';

/** A control in one of its states, under its name. */
export function Sample({ name, children }: { name: string; children: React.ReactNode }) {
  return (
    <View style={{ padding: 12, gap: 8, borderBottomWidth: 1, borderColor: '#eee' }}>
      <Text style={{ fontSize: 12, color: '#888' }}>{name}</Text>
      {children}
    </View>
  );
}
