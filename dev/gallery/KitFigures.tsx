/*
 * Shows the quota widgets filled with fixed records. Module constants feed the grids and strips
 * directly, except for the DGridQuotas variants, which take each record wrapped as { quota }. One
 * pass over the layouts draws the same records in each of them, and the sales variants at the end
 * reuse the data of the common ones. Where a press handler is given it is console.log, and no
 * state is kept.
 */
import { GridAttentionQuotas } from '#/ui/common/quotas/AttentionQuotas';
import { DGridQuotas, type QuotaShowType } from '#/ui/common/quotas/DGridQuotas';
import type { Quota } from '#/ui/common/quotas/QuotaCell';
import { GridQuotas, Quotas } from '#/ui/common/quotas/Quotas';
import type { QuotaData } from '#/ui/common/quotas/QuotaTile';
import { GridStoreQuotas } from '#/ui/common/quotas/StoreQuotas';
import * as sales from '#/ui/sales/quotas';
import { Sample } from './Sample';

/**
 * Between them the records have current as text, as a number and not at all, and the second has no
 * total, so each layout meets the incomplete cases too.
 */
const quotas: Quota[] = [
  { name: '已送商户', current: '12', total: 120, unit: '家', action_type: 'page' },
  { name: '应收现金', current: '1,208.50', unit: '元', current_color: '$warning_color' },
  { name: '待还空筐', total: 45, unit: '个' },
  { name: '今日里程', current: 86.5, total: 160, unit: '公里', progress_color: '$waiting_color' },
];
/**
 * Each entry becomes one sample and also its React key, so no entry may repeat. The declared type
 * makes a misspelt layout fail to compile.
 */
const showTypes: QuotaShowType[] = ['horizontal', 'vertical_1', 'vertical_2', 'progress'];

/**
 * Order matters to the shorter strip, which takes slice(0, 3): those three have a trend, the last
 * two have none. The third gives contrast_desc in place of contrast_cycle and contrast_type.
 */
const figures: QuotaData[] = [
  {
    name: '本月下单金额(元)',
    format: '12.86万',
    trend: 1,
    contrast_format: '+12.5%',
    contrast_cycle: 3,
    contrast_type: 1,
    jump_type: 'Page',
  },
  { name: '下单天数', format: '18', trend: -1, contrast_format: '-2', contrast_cycle: 2, contrast_type: 2 },
  { name: '客单价(元)', format: '386.20', trend: 1, contrast_format: '+8.10', contrast_desc: '较昨日' },
  { name: '售后率', format: '2.1%', style: { color: '$warning_color' } },
  { name: '品类数', format: '9' },
];

/**
 * Has no declared type, so its fields are checked only where it is passed to GridStoreQuotas.
 */
const income = [
  { name: '本月收入', value: '6,280.00', color: '#3072F6', jump_type: 'Page' },
  { name: '配送', value: '5,120.00', color: '#30C790' },
  { name: '奖励', value: '1,160.00', color: '#FF9600' },
  { name: '准时率', value: '98.6%' },
];
/**
 * The last entry leaves out value, unlike the two before it.
 */
const attention = [
  { name: '今日未下单', sub_label: '常购商户', value: 12, jump_type: 'Page' },
  { name: '即将流失', value: 3, jump_type: 'Page' },
  { name: '拜访计划', jump_type: 'Page' },
];

/** Figures that services send, in grids and strips. */
export default function KitFigures() {
  // Layouts whose name starts with 'vertical' get 4 columns, so the four quotas fill one row;
  // 'horizontal' and 'progress' get 2, which makes two rows of two.
  return (
    <>
      {showTypes.map(showType => (
        <Sample key={showType} name={`DGridQuotas: ${showType}`}>
          <DGridQuotas
            data={quotas.map(quota => ({ quota }))}
            showType={showType}
            columns={showType.startsWith('vertical') ? 4 : 2}
            onQuotaPress={console.log}
          />
        </Sample>
      ))}
      <Sample name="Quotas">
        <Quotas data={figures} onPress={console.log} />
        <Quotas data={figures.slice(0, 3)} />
      </Sample>
      <Sample name="GridQuotas">
        <GridQuotas data={figures} onPress={console.log} />
      </Sample>
      <Sample name="GridStoreQuotas">
        <GridStoreQuotas data={income} onPress={console.log} />
      </Sample>
      <Sample name="GridAttentionQuotas">
        <GridAttentionQuotas data={attention} onPress={console.log} />
      </Sample>
      <Sample name="Sales: DGridQuotas, GridAttentionQuotas">
        <sales.DGridQuotas data={quotas.map(quota => ({ quota }))} columns={2} />
        <sales.GridAttentionQuotas data={attention} />
      </Sample>
    </>
  );
}
