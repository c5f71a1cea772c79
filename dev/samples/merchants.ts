/** Sample merchants, as drivers meet them on the round that each belongs to. */
export const merchants = [
  { name: '老张川菜馆', address: '北京市朝阳区望京西路12号', phone: '13900020001', round: '朝阳一线' },
  {
    name: '好又多烧烤（中关村店）',
    address: '北京市海淀区中关村南大街6号1层',
    phone: '13900020002',
    round: '海淀二线',
  },
  {
    name: '北京金鼎轩餐饮管理有限公司朝阳大悦城购物中心店（地下一层美食广场北侧入口）',
    address: '北京市朝阳区朝阳北路101号朝阳大悦城购物中心地下一层美食广场B1-27号',
    phone: '13900020003',
    round: '朝阳一线',
  },
  { name: '胖婶包子铺', address: '北京市丰台区方庄路8号', phone: '13900020004', round: '丰台三线' },
  { name: '蜀香园火锅', address: '北京市朝阳区广渠路36号院3号楼', phone: '13900020005', round: '朝阳一线' },
  {
    name: '兰州牛肉面（劲松店）',
    address: '北京市朝阳区劲松三区301号',
    phone: '13900020006',
    round: '通州早配',
  },
  { name: '东北饺子王', address: '北京市丰台区蒲黄榆路19号', phone: '13900020007', round: '丰台三线' },
  { name: '湘里人家', address: '北京市东城区东四北大街141号', phone: '13900020008', round: '海淀二线' },
  { name: '小渔村海鲜排档', address: '北京市通州区新华西街58号', phone: '13900020009', round: '通州早配' },
  { name: '阿婆私房菜', address: '北京市西城区护国寺街7号', phone: '13900020010', round: '海淀二线' },
  { name: '四季春早餐店', address: '北京市朝阳区双井东里12号', phone: '13900020011', round: '通州早配' },
  { name: '清真老马家涮肉', address: '北京市西城区牛街15号', phone: '13900020012', round: '丰台三线' },
];

/**
 * A merchant has no id of its own: its place in the list gives one, so putting a merchant in
 * before others or reordering them changes ids.
 */
const FIRST_ID = 1001;
/**
 * The fourth merchant, 胖婶包子铺, is at index 3 and gets 1004. An unknown name gives index -1 and so
 * 1000, which `merchantOf` finds nobody for. Of two merchants with one name, the first would be
 * found.
 */
export const companyIdOf = (merchant: string) =>
  FIRST_ID + merchants.findIndex(({ name }) => name === merchant);
/**
 * Undoes `companyIdOf`. The id may also be a string: '1004' leads to index 3. One outside the
 * list, or no number at all, gives undefined.
 */
export const merchantOf = (companyId: unknown): (typeof merchants)[number] | undefined =>
  merchants[Number(companyId) - FIRST_ID];
