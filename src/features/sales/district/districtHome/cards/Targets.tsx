import { StyleSheet } from 'react-native';
import { TargetCards, type TargetRecord } from '#/features/sales/blocks/home/TargetCards';
import type { CardProps } from '#/features/sales/blocks/home/TemplateCards';

/** The district's targets. */
export const Targets = ({ card, onPress }: CardProps<TargetRecord[]>) => (
  <TargetCards
    isOnLight
    card={card}
    style={styles.targets}
    styles={cardStyles}
    onPress={target => target.jump_content && onPress(target)}
  />
);

const cardStyles = { boxView: { marginHorizontal: 16 } };

const styles = StyleSheet.create({ targets: { marginTop: 12 } });
