/*
 * Builds three explanations to lay over the team page, each a copy of one part of it with a
 * pointer and a text below. Fixed distances under `topHeight` place the copies, and nothing
 * measures the page, so a change to the heights in its head has to be repeated here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth, topHeight } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/**
 * A fragment, so that title and text are direct children of `view` and get its gap of 12.
 */
const Explanation = ({ title, text }: { title: string; text: string }) => (
  <>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
  </>
);

/**
 * These names are fixed samples. They do not follow the tabs that the server offers.
 */
const TeamShadow1 = () => (
  <View style={[styles.view, { paddingTop: topHeight + 94 }]}>
    <View style={styles.tabs}>
      {['经营', '商户', '销售', '履约', '商品', '盈利'].map((name, index) => (
        <Text key={name} style={[styles.tab, index === 0 && styles.activeTab]}>
          {name}
        </Text>
      ))}
    </View>
    <StaticIcon icon="icon/mask_detail" size={78} style={styles.pointer} />
    <Explanation title="增加多业务指标系" text="增加经营、商户、销售、履约、商品、盈利标签，可切换查看" />
  </View>
);

/**
 * Starts at 134, which is 40 below the tabs at 94: the height that `FigureTabs` gives to a tab.
 */
const TeamShadow2 = () => (
  <View style={[styles.view, { paddingTop: topHeight + 134 }]}>
    <View style={styles.sort}>
      <Text style={styles.tab}>按订单额从高到低</Text>
      <StaticIcon icon="icon/iOS-arrow/arrow_down_grey_small" size={10} />
    </View>
    <StaticIcon icon="icon/mask_detail_reverse" size={78} style={styles.reversePointer} />
    <Explanation title="增加多排序规则" text="新增多排序功能，可切换排序查看列表数据" />
  </View>
);

/**
 * The row is a picture, not a live `TeamListItem`, so changes to that component do not show here.
 */
const TeamShadow3 = () => (
  <View style={[styles.view, { paddingTop: topHeight + 172 }]}>
    <StaticIcon icon="icon/icon_teamitem" style={styles.row} />
    <StaticIcon icon="icon/mask_detail" size={78} style={styles.pointer} />
    <Explanation
      title="丰富数据指标项"
      text="可左滑切换更多数据指标项查看，在首页丰富数据查看，可点击、滑动查看指标"
    />
  </View>
);

/** Shows once what the head with tabs and the rows can do. */
export const guideViews = [
  <TeamShadow1 key="tabs" />,
  <TeamShadow2 key="sort" />,
  <TeamShadow3 key="figures" />,
];

/**
 * `row` is 32 narrower than the screen because `view` keeps 16 free on both sides.
 */
const styles = StyleSheet.create({
  view: { gap: 12, paddingHorizontal: 16 },
  tabs: { flexDirection: 'row', justifyContent: 'space-between' },
  tab: { fontSize: 14, color: colors.white },
  activeTab: { fontWeight: 'bold', textDecorationLine: 'underline' },
  sort: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4 },
  pointer: { marginLeft: 40 },
  reversePointer: { alignSelf: 'flex-end', marginRight: 40 },
  row: { width: deviceWidth - 32, height: 120 },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.white },
  text: { marginHorizontal: 40, fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.white },
});
