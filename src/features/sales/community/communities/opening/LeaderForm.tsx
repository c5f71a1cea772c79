import { StyleSheet, View } from 'react-native';
import { removeGap } from '#/shell/common/text';
import { Item } from '#/ui/sales/formRows/Item';
import { readTyped } from '#/ui/sales/InputItem/typed';
import { FieldName } from './FieldName';
import { FormLink } from './FormLink';
import type { LeaderFields } from './records';

interface Row {
  field: keyof LeaderFields;
  title: string;
  placeholder?: string;
  keyboardType?: 'phone-pad' | 'number-pad';
  selectTextOnFocus?: boolean;
}

const groups: readonly (readonly Row[])[] = [
  [
    { field: 'person_name', title: '团长姓名' },
    { field: 'phone', title: '手机号', keyboardType: 'phone-pad' },
  ],
  [
    { field: 'id_card', title: '身份证号' },
    { field: 'wx_name', title: '微信号' },
    {
      field: 'wx_num',
      title: '群人数',
      placeholder: '不小于50人',
      keyboardType: 'number-pad',
      selectTextOnFocus: true,
    },
  ],
  [{ field: 'kp_address', title: '居住地址' }],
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
  /** Offers to go on with a leader who is stored already. */
  onChooseKnown?: () => void;
  onChange: (change: Partial<LeaderFields>) => void;
}

/** Asks who could lead a community. */
export const LeaderForm = ({ leader, required, disabled, onChooseKnown, onChange }: Props) => (
  <View style={styles.groups}>
    {groups.map(rows => (
      <View key={rows[0].field}>
        {rows.map(({ field, title, placeholder = '请输入', ...input }, place) => (
          <Item
            key={field}
            editable
            clear={!disabled}
            disabled={disabled}
            showLine={place < rows.length - 1}
            textAlign="left"
            before={<FieldName name={title} required={required.includes(field)} />}
            placeholder={disabled ? '' : placeholder}
            // A phone number shows in groups, and is kept without the blanks between them.
            value={field === 'phone' ? readTyped(leader.phone, 'phone')[0] : leader[field]}
            after={
              field === 'person_name' && onChooseKnown ? (
                <FormLink text="选择已有团长" onPress={onChooseKnown} />
              ) : undefined
            }
            onChangeText={text => onChange({ [field]: read(field, text) })}
            {...input}
          />
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ groups: { gap: 12 } });
