import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PressCard, TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { CellRow, type CellRowProps } from '#/ui/common/display/CellRow';
import { colors } from '#/ui/common/theme/colors';

/** Whether the card itself leads somewhere. */
export const hasJump = ({ jump_type, jump_content }: TemplateCard) => Boolean(jump_type && jump_content);

interface Props extends Pick<CellRowProps, 'icon' | 'iconAlign' | 'onIconPress' | 'showLine'> {
  card: TemplateCard;
  onPress: PressCard;
  /** Takes the place of "查看更多". With null nothing leads on. */
  links?: ReactNode;
  children: ReactNode;
}

/** A card of the home page under its title, which leads on where the service says so. */
export function HomeCard({ card, onPress, links, children, ...header }: Props) {
  const leads = links !== null && hasJump(card);
  return (
    <View style={styles.card}>
      <CellRow
        title={card.title}
        arrow={links ?? leads}
        arrowText={!links && leads && '查看更多'}
        onPress={() => leads && onPress(card)}
        {...header}
      />
      {children}
    </View>
  );
}

/** The distance of the cards from each other and from the edges. */
export const cardFrame = { marginTop: 8, marginHorizontal: 12 } as const;

const styles = StyleSheet.create({
  card: { ...cardFrame, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
});
