import { StyleSheet, View } from 'react-native';
import type { CardJump } from '#/features/sales/blocks/home/runJump';
import type { CardProps } from '#/features/sales/blocks/home/TemplateCards';
import { Slides } from '#/features/sales/blocks/Slides';
import { windowWidth } from '#/platform/screen';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';

interface Banner extends CardJump {
  img?: string;
  title?: string;
}

const WIDTH = windowWidth - 24;

/** Pictures of campaigns. */
export function BannerCard({ card: { cardId, data = [] }, onPress }: CardProps<Banner[]>) {
  const { clickTrace } = usePageMoves();
  if (data.length === 0) return null;
  return (
    <View style={styles.slides}>
      <Slides
        slides={data.map(({ img, title }) => ({ image: img, title }))}
        width={WIDTH}
        height={(100 * WIDTH) / 351}
        onPress={index => {
          const { title } = data[index];
          const { bannerItem } = salesClickIds.HomePageNew;
          clickTrace(bannerItem, { crm_banner_id: cardId, crm_banner_name: title }, true);
          onPress(data[index]);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ slides: { marginTop: 8 } });
