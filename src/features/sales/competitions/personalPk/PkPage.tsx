import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** The title bar. */
  bar: ReactNode;
  children: ReactNode;
}

/** The ground that the pages about battles share. */
export const PkPage = ({ bar, children }: Props) => (
  <View style={styles.page}>
    <Image
      source={{ uri: imgUrl('icon/pk_combat@3x', false) }}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
    {bar}
    {children}
  </View>
);

const white = { color: colors.white };
/** Of lists that lie on it. */
export const pkListStyles = { textEmpty: white, emptyLoadFailText: white };

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#2B1758' } });
