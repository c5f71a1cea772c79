import { isEmpty } from '#/platform/functions';
import { fontNamed } from '#/platform/ui/fontNamed';
import { Progress } from '../Progress';
import { CStyleSheet, Text, View } from '../primitives';
import { useStyles } from '../theme/Provider';
import { PageArrow, QuotaBox, type QuotaCellProps, tinted } from './QuotaCell';

/** A figure over a bar that shows how much of its total it has reached. */
export function ProgressQuota(props: QuotaCellProps) {
  const { quota } = props;
  const { name, current, total, progress_color } = quota;
  const styles = useStyles(progressQuotaStyles, props.styles);
  return (
    <QuotaBox {...props} style={[styles.outBox, props.style]}>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      <View style={styles.currentBox}>
        <Text style={[styles.current, tinted(quota.current_color), quota.current_style]}>{current}</Text>
        <PageArrow quota={quota} />
      </View>
      {!isEmpty(total) && (
        <View style={styles.progressBox}>
          <Progress
            total={total}
            data={{
              value: Number(current) || 0,
              style: { height: 6, backgroundColor: progress_color || '$primary_color' },
            }}
            style={styles.progress}
          />
          <Text style={[styles.total, tinted(quota.total_color), quota.total_style]}>{total}</Text>
        </View>
      )}
    </QuotaBox>
  );
}

const font = { fontFamily: fontNamed('DIN'), fontWeight: 'bold' } as const;

const progressQuotaStyles = CStyleSheet.create({
  outBox: { flex: 1, justifyContent: 'center', paddingVertical: 8, paddingLeft: 16, paddingRight: 26 },
  name: { fontSize: '$font_size_hint', color: '$text_color_secondary' },
  currentBox: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  current: { ...font, fontSize: 20, lineHeight: 24, color: '$text_color' },
  progressBox: { flexDirection: 'row', alignItems: 'center' },
  progress: { flex: 1, height: 6, borderRadius: 4, overflow: 'hidden', backgroundColor: '$page_bg_color' },
  total: { ...font, marginLeft: 4, fontSize: '$font_size_hint', color: '$text_color_sub' },
});
