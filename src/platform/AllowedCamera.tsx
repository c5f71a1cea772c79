import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

interface Props {
  /** Asks the user, once for as long as this is on screen. */
  ask: () => Promise<boolean>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A view of the host's that shows the camera, once the user allows it; else why there is none. */
export function AllowedCamera({ ask, style, children }: Props) {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => {
    ask().then(setIsAllowed, () => setIsAllowed(false));
  }, [ask]);
  if (isAllowed) return children;
  return (
    <View style={[styles.refused, style]}>
      {isAllowed === false && <Text style={styles.why}>系统需要获取拍照权限</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  refused: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000' },
  why: { fontSize: 16, color: '#FFFFFF' },
});
