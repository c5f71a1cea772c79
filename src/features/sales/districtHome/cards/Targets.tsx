import { StyleSheet } from 'react-native';
import { TargetSwiperCard } from '#/common-components/cards/TargetSwiperCard';
import { type TargetRecord, toTargetItem } from '../../blocks/home/TargetCards';
import type { CardProps } from '../../blocks/home/TemplateCards';

/** The district's targets, on a light ground. */
export const Targets = ({ card: { data = [], jump_content }, onPress }: CardProps<TargetRecord[]>) => (
  <TargetSwiperCard
    data={data.map(target => toTargetItem(target, Boolean(jump_content)))}
    dotColor="#CCCCCC"
    activeDotColor="#3072F6"
    style={styles.targets}
    styles={cardStyles}
    onClick={target => target.jump_content && onPress(target)}
  />
);

const cardStyles = { boxView: { marginHorizontal: 16 } };

const styles = StyleSheet.create({ targets: { marginTop: 12 } });
