import { View } from 'react-native';
import { removeGap } from '#/shell/common/text';
import { Item } from '#/ui/sales/formRows/Item';
import { readTyped } from '#/ui/sales/InputItem/typed';
import type { LeaderFields } from './records';

const rows: readonly {
  field: keyof LeaderFields;
  title: string;
  placeholder?: string;
  keyboardType?: 'phone-pad' | 'number-pad';
  selectTextOnFocus?: boolean;
}[] = [
  { field: 'person_name', title: '团长姓名' },
  { field: 'phone', title: '手机号', keyboardType: 'phone-pad' },
  { field: 'id_card', title: '身份证号' },
  { field: 'wx_name', title: '微信号' },
  {
    field: 'wx_num',
    title: '群人数',
    placeholder: '不小于50人',
    keyboardType: 'number-pad',
    selectTextOnFocus: true,
  },
  { field: 'kp_address', title: '居住地址' },
];

/** Pasted numbers have blanks in them. */
function read(field: keyof LeaderFields, typed: string) {
  if (field === 'phone') return readTyped(typed, 'phone')[1];
  return field === 'id_card' ? removeGap(typed).slice(0, 18) : typed;
}

interface Props {
  leader: LeaderFields;
  required: readonly (keyof LeaderFields)[];
  disabled?: boolean;
  onChange: (change: Partial<LeaderFields>) => void;
}

/** Asks who could lead a community. */
export const LeaderForm = ({ leader, required, disabled, onChange }: Props) => (
  <View>
    {rows.map(({ field, title, placeholder = '请输入', ...input }) => (
      <Item
        key={field}
        editable
        clear={!disabled}
        disabled={disabled}
        showLine
        title={title}
        must={required.includes(field)}
        placeholder={disabled ? '' : placeholder}
        // A phone number shows in groups, and is kept without the blanks between them.
        value={field === 'phone' ? readTyped(leader.phone, 'phone')[0] : leader[field]}
        onChangeText={text => onChange({ [field]: read(field, text) })}
        {...input}
      />
    ))}
  </View>
);
