import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Blue } from '#/ui/sales/Blue';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { HEADER_BLUE, HEADER_TOP } from '../shared/StoreDetailScaffold';
import { MerchantName } from './MerchantName';

const Pointer = () => <StaticIcon icon="icon/mask_detail" size={78} style={styles.pointer} />;

const DetailShadow1 = () => (
  <View style={styles.first}>
    <View style={styles.name}>
      <Blue />
      <MerchantName name="家常小馆" isIncomplete />
    </View>
    <Pointer />
    <Text style={styles.title}>点击商户名称</Text>
    <Text style={[styles.title, styles.text]} numberOfLines={2}>
      在此处可添加商户类型，也可修改&查看商户基本信息
    </Text>
  </View>
);

const tags = [
  { text: '未认证', color: colors.white, backgroundColor: colors.red },
  { text: '停业', color: colors.white, backgroundColor: colors.red },
  { text: '疑似竞对', color: colors.blue, backgroundColor: colors.paleBlue },
];

const DetailShadow2 = () => (
  <View style={styles.second}>
    <View style={styles.tags}>
      {tags.map(({ text, ...look }) => (
        <Text key={text} style={[styles.tag, look]}>
          {text}
        </Text>
      ))}
    </View>
    <Pointer />
    <Text style={styles.title}>注意！点击标签！</Text>
    <Text style={styles.text}>{'1.可提报认证\n2.可提报重复、无效、停业、虚假'}</Text>
  </View>
);

/** Shows once where to press on the old merchant page. */
export const guideScreens = [<DetailShadow1 key="name" />, <DetailShadow2 key="tags" />];

const styles = StyleSheet.create({
  first: { gap: 15, paddingTop: HEADER_TOP, paddingHorizontal: 16 },
  name: {
    alignSelf: 'flex-start',
    width: 220,
    height: 34,
    justifyContent: 'center',
    backgroundColor: HEADER_BLUE,
  },
  pointer: { marginTop: 15, marginLeft: 40 },
  title: { fontSize: 16, textAlign: 'center', color: colors.white },
  text: { marginHorizontal: 60, fontSize: 14, lineHeight: 20, color: colors.white },
  second: { gap: 15, paddingTop: 110 },
  tags: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 45,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  tag: { paddingHorizontal: 6, borderRadius: 2, overflow: 'hidden', fontSize: 12, lineHeight: 18 },
});
