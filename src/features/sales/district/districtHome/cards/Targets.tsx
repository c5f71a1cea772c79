import { StyleSheet } from 'react-native';
import { type TargetRecord, toTargetItem } from '#/features/sales/blocks/home/TargetCards';
import type { CardProps } from '#/features/sales/blocks/home/TemplateCards';
import { colors } from '#/ui/common/theme/colors';
import { TargetSwiperCard } from '#/ui/sales/cards/TargetSwiperCard';

/** The district's targets, on a light ground. */
export const Targets = ({ card: { data = [], jump_content }, onPress }: CardProps<TargetRecord[]>) => (
  <TargetSwiperCard
    data={data.map(target => toTargetItem(target, Boolean(jump_content)))}
    dotColor={colors.lightGrey}
    activeDotColor={colors.blue}
    style={styles.targets}
    styles={cardStyles}
    onClick={target => target.jump_content && onPress(target)}
  />
);

const cardStyles = { boxView: { marginHorizontal: 16 } };

const styles = StyleSheet.create({ targets: { marginTop: 12 } });
