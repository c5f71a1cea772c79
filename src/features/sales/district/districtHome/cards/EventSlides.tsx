import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { CardProps, TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { windowWidth } from '#/platform/screen';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Carousel } from '#/ui/common/carousel/Carousel';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import { CardFrame } from '../shared/CardFrame';
import { clickDistrict } from '../shared/clickDistrict';
import { type PkChallenge, PkChallengeCard } from './PkChallengeCard';

type Event = TemplateCard<PkChallenge & { status_desc?: string }>;

const HEIGHT = 156;

function EventView({ event: { template, img = '', data = {} } }: { event: Event }) {
  if (template === 'PkChallenge') return <PkChallengeCard challenge={data} />;
  if (template !== 'LeagueInfo') return null;
  return (
    <>
      <FastImage source={{ uri: getImageUrl(img) }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Text style={styles.league}>{data.status_desc}</Text>
    </>
  );
}

/** Contests and campaigns, one after the other. */
export const EventSlides = ({ card: { data = [] }, onPress }: CardProps<Event[]>) => (
  <View>
    <Text style={styles.title}>赛事活动</Text>
    <Carousel autoPlay={false} height={HEIGHT} styles={dots}>
      {data.map((event, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
          key={index}
          accessibilityRole="button"
          accessibilityLabel={event.title ?? event.data?.season_name}
          activeOpacity={0.8}
          onPress={() => {
            clickDistrict(salesClickIds.ViewDistrictHome.activity, {
              card_position: index,
              activity_name: event.data?.season_name,
              image_url: event.img,
            });
            onPress(event);
          }}
        >
          <CardFrame image={event.template === 'LeagueInfo' ? undefined : event.img} style={styles.slide}>
            <EventView event={event} />
          </CardFrame>
        </TouchableOpacity>
      ))}
    </Carousel>
  </View>
);

const dots = {
  indicatorWrapper: { bottom: 4 },
  indicatorItemLine: { backgroundColor: colors.lightGrey, opacity: 1 },
  indicatorItemLineActive: { backgroundColor: colors.blue },
};

const styles = StyleSheet.create({
  title: {
    marginTop: 16,
    marginBottom: 12,
    marginHorizontal: 16,
    fontSize: 16,
    fontWeight: 'bold',
    color: colors.ink,
  },
  slide: { height: HEIGHT, marginTop: 0 },
  // Where the picture leaves room for it.
  league: {
    position: 'absolute',
    top: 111,
    left: (142 * (windowWidth - 32)) / 343,
    fontSize: 12,
    color: colors.white,
  },
});
