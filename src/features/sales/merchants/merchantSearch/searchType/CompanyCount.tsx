import { ImageBackground, StyleSheet, Text } from 'react-native';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  keyword: string;
  /** "-" while nobody knows. */
  count: number | '-';
}

/** How many merchants a keyword finds. */
export const CompanyCount = ({ keyword, count }: Props) => (
  <ImageBackground
    source={{ uri: imgUrl('empty/bg_map') }}
    resizeMode="stretch"
    style={styles.panel}
    imageStyle={styles.image}
  >
    <Text numberOfLines={1} style={styles.keyword}>
      当前结果： <Text style={styles.blue}>{keyword}</Text>
    </Text>
    <Text style={styles.count}>
      搜索到<Text style={styles.number}>{` ${count} `}</Text>家商户在附近
    </Text>
  </ImageBackground>
);

const styles = StyleSheet.create({
  panel: { height: 80, marginBottom: 12, justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  image: { borderRadius: 8 },
  keyword: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  blue: { color: colors.blue },
  count: { fontSize: 14, color: colors.darkGrey },
  number: { fontSize: 18, fontWeight: 'bold', color: colors.blue },
});
