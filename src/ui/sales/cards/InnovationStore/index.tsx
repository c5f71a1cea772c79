import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { PercentRing } from '#/ui/common/drawing/PercentRing';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { type TagRecord, Tags } from '#/ui/common/tags/Tag';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ViewStyle } from '#/ui/common/theme/resolve';

export interface InnovationStoreData {
  company_name?: string;
  company_id?: string | number;
  tags?: readonly TagRecord[];
  /** The last day to earn the reward. */
  end_time?: string;
  /** In points. */
  max_score?: number | string;
  cur_score?: number | string;
}

interface InnovationStoreProps {
  data: InnovationStoreData;
  /** These take the places of the texts on the reward and on what is earned. */
  maxDesc?: ReactNode;
  curDesc?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof themeStyles>;
}

/** A new merchant, with the reward that it can still bring. */
export function InnovationStore({ data, maxDesc, curDesc, style, ...props }: InnovationStoreProps) {
  const styles = useStyles(themeStyles, props.styles);
  const { max_score, cur_score = 0, end_time } = data;
  const earned = Number(cur_score) || 0;
  return (
    <View style={[styles.outBox, style]}>
      <View style={styles.leftBox}>
        <Text style={styles.textTitle}>{data.company_name}</Text>
        <View style={styles.idBox}>
          <Text style={styles.textId}>{data.company_id}</Text>
          <Tags data={data.tags} style={{ flexShrink: 1, flexWrap: 'wrap', marginLeft: 4 }} />
        </View>
        <Text style={styles.textDesc}>{maxDesc || `最高奖励：${max_score || 0}积分`}</Text>
        {end_time && (
          <View style={styles.timeBox}>
            <CommonIcon name="ic_history" size={10} color="$text_color_sub" />
            <Text style={styles.textTime}>{`截止时间：${end_time}`}</Text>
          </View>
        )}
      </View>
      <PercentRing size={56} strokeWidth={3} percent={earned / (Number(max_score) || 1)}>
        <Text style={earned ? styles.textActiveCurPoint : styles.textInActiveCurPoint}>
          {curDesc || `${cur_score}积分\n已赚`}
        </Text>
      </PercentRing>
    </View>
  );
}

const point = { fontSize: '$font_size_tag', fontWeight: 'bold', textAlign: 'center' } as const;

const themeStyles = CStyleSheet.create({
  outBox: { flexDirection: 'row', alignItems: 'center', padding: 12, backgroundColor: '$container_bg_color' },
  leftBox: { flex: 1, alignItems: 'flex-start', marginRight: 12 },
  textTitle: { fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  idBox: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  textId: { color: '$text_color_sub' },
  textDesc: { marginTop: 8, fontSize: 12, color: '$warning_color' },
  timeBox: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 8,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 2,
    backgroundColor: '$crm_content_bg_color',
  },
  textTime: { marginLeft: 4, fontSize: '$font_size_tag', color: '$text_color_sub' },
  textActiveCurPoint: { ...point, color: '$primary_color' },
  textInActiveCurPoint: { ...point, color: '$text_color_sub' },
});
