import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { CardJump } from '#/features/sales/blocks/home/runJump';
import type { CardProps, TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { isYes } from '#/platform/numbers';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesSpms } from '#/telemetry/sales/salesSpms';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { GridQuotas } from '#/ui/sales/quotas';
import { explainData } from '../../../blocks/popupCard';
import { HomeCard, hasJump } from './HomeCard';

interface Figure extends CardJump {
  name?: string;
  format?: string;
  /** What it is compared with: 1 rising, 0 no comparison, anything else falling. */
  compare_mark?: { name?: string; value?: string; trend?: number | string };
}

export const VIRTUAL_PAGE = 'ViewVirtualStore';
const clicks = salesSpms.HomePageDataCard;

/** What reports say of a card with figures. */
export const reportedFigures = ({ title, data = [] }: TemplateCard<Figure[]>) => ({
  card_name: title,
  data_name: data.map(({ name }) => name).join(','),
  data_num: data.length,
});

const toQuota = ({ name, format, jump_type, compare_mark }: Figure) => ({
  name,
  format,
  jump_type,
  trend: compare_mark?.trend,
  contrast_desc: compare_mark?.name,
  contrast_format: compare_mark?.value,
});

/** Figures, which the salesperson may choose himself. */
export function DataCard({ card, onPress }: CardProps<Figure[]>) {
  const { clickVirtual } = usePageMoves();
  const { cardId, title, subtitle, data = [] } = card;
  const isEditable = hasJump(card) && isYes(card.is_editable_0_1);

  const edit = () => {
    clickVirtual(VIRTUAL_PAGE, clicks.cardEdit);
    const editor = { jump_type: 'page', jump_content: 'KZDetail/ViewEditCustomType' };
    onPress(editor, { cardId, cardName: title });
  };
  const openAll = () => {
    clickVirtual(VIRTUAL_PAGE, clicks.cardMore, reportedFigures(card));
    onPress(card);
  };

  return (
    <HomeCard
      card={card}
      onPress={onPress}
      icon={subtitle && <CommonIcon name="ic_explain" size={14} color={colors.grey} />}
      iconAlign="right"
      onIconPress={() => subtitle && explainData(subtitle)}
      links={
        isEditable ? (
          <View style={styles.links}>
            <TouchableOpacity accessibilityRole="button" style={styles.links} onPress={edit}>
              <CommonIcon name="ic_edit" size={12} color={colors.grey} />
              <Text style={styles.link}>编辑</Text>
            </TouchableOpacity>
            <View style={styles.line} />
            <Text accessibilityRole="button" style={styles.link} onPress={openAll}>
              查看全部
            </Text>
            <CommonIcon name="ic_arrow_right" size={12} color={colors.grey} />
          </View>
        ) : undefined
      }
    >
      <GridQuotas
        data={data.map(toQuota)}
        onPress={(_, index) => {
          const { name, jump_type } = data[index];
          clickVirtual(VIRTUAL_PAGE, clicks.cardItem, { data_name: name, is_click: jump_type ? 1 : 0 });
          onPress(data[index]);
        }}
      />
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', alignItems: 'center' },
  link: { paddingVertical: 10, paddingHorizontal: 4, fontSize: 12, color: colors.grey },
  line: {
    width: StyleSheet.hairlineWidth,
    height: 12,
    marginHorizontal: 4,
    backgroundColor: colors.lightGrey,
  },
});
