/*
 * Draws the pages of the yearly story: the cover, a chapter and the end. Each lies on a
 * PicturePage, and the chapters and the end put their text in Content, which measures itself and
 * shrinks when the screen is too low. The arrows stay outside Content, so they keep their size and
 * place. What is told comes from yearStory; only the words of the cover and the headings and hints
 * of the end are written here.
 */
import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { FastImage } from '#/ui/common/primitives';
import { NextArrows, REACH } from '#/ui/common/story/NextArrows';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { type Part, StoryLine } from '../StoryLine';
import { type Chapter, type Item, thanks } from './yearStory';

const picture = (name: string) => ({ uri: imgUrl(`icon/icon_ysummary_${name}`) });

/**
 * Part 1 is the cover and 6 the end; chapters bring 2 to 5. The picture is positioned absolutely
 * and comes first, so the children are laid out as if it were not there and lie over it.
 */
const PicturePage = ({ part, children }: { part: number; children: ReactNode }) => (
  <View style={styles.page}>
    <FastImage source={picture(`part${part}_bg`)} resizeMode="stretch" style={styles.picture} />
    {children}
  </View>
);

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** What a page tells. On low phones it becomes smaller, so that it ends above the arrows. */
function Content({ children }: { children: ReactNode }) {
  // Both sizes are 0 until the first layout, and the scale is 1 until then.
  const [room, setRoom] = useState(0);
  const [height, setHeight] = useState(0);
  // Content 625 high in a room of 500 gets 0.8; content that fits keeps 1 and is never enlarged. A
  // transform leaves the measured layout as it was, so shrinking does not change height and cannot
  // set off another round.
  const scale = room > 0 && height > room ? room / height : 1;
  return (
    <View style={styles.room} onLayout={event => setRoom(heightOf(event))}>
      <View
        style={[styles.content, { transform: [{ scale }] }]}
        onLayout={event => setHeight(heightOf(event))}
      >
        {children}
      </View>
    </View>
  );
}

const Line = ({ parts }: { parts: Part[] }) => (
  <StoryLine parts={parts} style={styles.text} markStyle={styles.mark} />
);

export const CoverPage = () => (
  <PicturePage part={1}>
    <Text style={styles.label}>你的努力 有人记得</Text>
    <NextArrows arrow={picture('next')} />
  </PicturePage>
);

/**
 * Items are keyed by icon, and one without an icon by 'plain'. That holds while a chapter has at
 * most one such item, as the one about visits does; a second would repeat the key.
 */
export const ChapterPage = ({ chapter: { part, title, subtitle, items, closing } }: { chapter: Chapter }) => (
  <PicturePage part={part}>
    <Content>
      <Heading title={title} subtitle={subtitle} />
      {items.map(item => (
        <StoryItem key={item.icon ?? 'plain'} item={item} />
      ))}
      {closing && <Text style={styles.text}>{closing}</Text>}
    </Content>
    <NextArrows arrow={picture('next')} style={styles.arrows} />
  </PicturePage>
);

/**
 * The first chapter and any other without a title show the subtitle alone.
 */
const Heading = ({ title, subtitle }: { title?: string; subtitle: string }) => (
  <View>
    {title && <Text style={styles.text}>{title}</Text>}
    <Text style={styles.subtitle}>{subtitle}</Text>
  </View>
);

/**
 * An icon of 3_1 names the image icon_ysummary_part3_1. With goods the item grows tall, so high,
 * which comes later in the style list, overrides the centring and keeps the icon at the top. Each
 * name is cut to one line, so the list stays as long as goodsLines made it.
 */
const StoryItem = ({ item: { icon, lines, goods = [] } }: { item: Item }) => (
  <View style={[styles.item, goods.length > 0 && styles.high]}>
    {icon && <StaticIcon icon={`icon/icon_ysummary_part${icon}`} size={40} />}
    <View style={styles.lines}>
      {lines.map((parts, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a page never move
        <Line key={index} parts={parts} />
      ))}
      {goods.length > 0 && (
        <View style={styles.goods}>
          {goods.map((name, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat
            <View key={index} style={styles.goodsLine}>
              <StaticIcon icon="icon/icon_ysummary_part2_dot" size={6} />
              <Text numberOfLines={1} style={styles.goodsName}>
                {name}
              </Text>
            </View>
          ))}
        </View>
      )}
    </View>
  </View>
);

/**
 * The outer list holds the verses and the inner one their lines. The hint about reading again
 * belongs with the infinity that YearPage sets on the pager.
 */
export const EndPage = () => (
  <PicturePage part={6}>
    <Content>
      <Heading title="2019年结束了" subtitle="你的故事未完待续" />
      <View style={styles.thanks}>
        {thanks.map((lines, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never move
          <View key={index} style={styles.verse}>
            {lines.map((parts, line) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: see above
              <Line key={line} parts={parts} />
            ))}
          </View>
        ))}
      </View>
    </Content>
    <View style={styles.arrows}>
      <Text style={styles.again}>下滑再看一遍</Text>
      <NextArrows arrow={picture('next')} style={styles.close} />
    </View>
  </PicturePage>
);

/**
 * The picture keeps 375 to 736: on a screen 375 wide and 812 high it would end at 736, and
 * minHeight stretches it to the full page. The content is absolute so that its height is its own
 * and not that of the room, and it shrinks towards the top left, which keeps its margin at the top
 * in line with the heading. The room leaves 144 free below for the arrows. REACH comes from
 * NextArrows and is taken off both distances to them, so those follow when it changes.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  // Long screens have room below the picture.
  picture: {
    position: 'absolute',
    top: 0,
    width: DEVICE_WIDTH,
    height: (DEVICE_WIDTH * 736) / 375,
    minHeight: '100%',
  },
  label: {
    alignSelf: 'center',
    marginTop: 270,
    marginBottom: 30 - REACH,
    paddingHorizontal: 24,
    borderRadius: 20,
    overflow: 'hidden',
    fontSize: 20,
    fontWeight: 'bold',
    lineHeight: 40,
    color: '#EC603C',
    backgroundColor: colors.white,
  },
  room: { flex: 1, marginBottom: 144 },
  content: {
    position: 'absolute',
    width: '100%',
    gap: 24,
    paddingTop: 40,
    paddingLeft: 40,
    paddingRight: 20,
    transformOrigin: 'top left',
  },
  text: { fontSize: 16, lineHeight: 24, color: '#412822' },
  mark: { fontSize: 20, fontWeight: 'bold', color: '#EC5A3C' },
  subtitle: { fontSize: 30, fontWeight: 'bold', color: '#412822' },
  item: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  high: { alignItems: 'flex-start' },
  lines: { flex: 1 },
  goods: { gap: 5, marginTop: 20 },
  goodsLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  goodsName: { flex: 1, fontSize: 14, color: '#412822' },
  thanks: { gap: 30 },
  verse: { gap: 10 },
  arrows: { position: 'absolute', alignSelf: 'center', bottom: 73 - REACH },
  again: { fontSize: 14, textAlign: 'center', color: '#E37D54' },
  close: { paddingTop: 8 },
});
