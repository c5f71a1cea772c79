/*
 * Shows the input components of the sales kit, first working together in a visit form and then one
 * by one. Fields are mostly controlled: their value lives in React state and comes back through
 * the change handler. The form derives the state of its button from its fields on each render, so
 * no separate validation step has to run. Submitting shows a toast and neither sends nor clears
 * anything.
 */
import { useState } from 'react';
import { Text, View } from '#/ui/common/primitives';
import { theme } from '#/ui/common/theme/plainTheme';
import { Picker } from '#/ui/common/wheels';
import { withLeftBar } from '#/ui/common/wheels/withLeftBar';
import { Button } from '#/ui/sales/Button';
import { Card } from '#/ui/sales/Card';
import { Checkbox } from '#/ui/sales/Checkbox';
import { checkable } from '#/ui/sales/Checkbox/checkable';
import { InputItem } from '#/ui/sales/InputItem';
import { List } from '#/ui/sales/List';
import { Switch } from '#/ui/sales/Switch';
import { SearchBar } from '#/ui/sales/searchBars/SearchBar';
import { Tab } from '#/ui/sales/Tab';
import { Toast } from '#/ui/sales/Toast';
import { Sample } from './Sample';

/**
 * The list row is used on its own here, as the trigger of the date picker and as the frame around
 * each switch.
 */
const { Item } = List;
/**
 * Each text is label, value and key at once, so the texts must differ. The form compares against
 * 收款 to disable that option, so renaming it here alone would enable it.
 */
const reasons = ['常规拜访', '投诉处理', '新品推荐', '收款'];
/**
 * Months count from 0, so 11 is December: loaded in 2030, this is 31 December 2031. It is computed
 * once at load and does not move if the app stays open into a new year.
 */
const nextYear = new Date(new Date().getFullYear() + 1, 11, 31);
const days = ['周一', '周二', '周三', '周四'];

/**
 * The wrappers nest: `checkable` is applied to the card and `withLeftBar` to the result, so one
 * element takes `name`, `checked` and `barColor` together. Composing at module level keeps the
 * component type stable; doing it during a render would remount the card each time.
 */
const TaskCard = withLeftBar(
  checkable(({ name }: { name: string }) => (
    <View style={{ padding: 12, backgroundColor: theme.$fill_body }}>
      <Text>{name}</Text>
    </View>
  )),
);

/** A visit that a salesperson reports; its button wakes when nothing is missing. */
function VisitForm() {
  const [reason, setReason] = useState('');
  const [name, setName] = useState('');
  // `text` is what the field displays and gets back as its value; `digits` is what the length
  // check counts. Both come from the same change event and are stored as one object so that they
  // cannot drift apart.
  const [phone, setPhone] = useState({ text: '', digits: '' });
  // Optional, and therefore absent from `isComplete`.
  const [card, setCard] = useState('');
  // Undefined until a date is confirmed in the picker, which also makes the row show 请选择.
  const [day, setDay] = useState<Date>();
  // The chain yields the first falsy operand or the date, not a strict boolean, so it is used only
  // through `!`. Ten digits give false and keep the button disabled. A name made of spaces is a
  // non-empty string and counts as filled in.
  const isComplete = reason && name && phone.digits.length === 11 && day;
  return (
    <Card>
      <Card.Header title="请选择拜访原因" />
      <Card.Body style={{ paddingBottom: 12 }}>
        <Checkbox value={reason} onChange={setReason}>
          {reasons.map(text => (
            <Checkbox.Item key={text} label={text} value={text} disabled={text === '收款'} />
          ))}
        </Checkbox>
      </Card.Body>
      <InputItem value={name} onChange={setName} placeholder="请输入联系人姓名" clear>
        联系人
      </InputItem>
      <InputItem
        type="phone"
        value={phone.text}
        onChange={(text, digits) => setPhone({ text, digits })}
        placeholder="请输入手机号"
        extra="获取验证码"
        clear
      >
        手机号
      </InputItem>
      <InputItem type="bankCard" maxLength={19} value={card} onChange={setCard} placeholder="选填" clear>
        银行卡号
      </InputItem>
      <Picker.DatePicker mode="date" value={day} maxDate={nextYear} onOk={setDay}>
        <Item arrow="right" extra={day ? day.toLocaleDateString('zh-CN') : '请选择'}>
          下次拜访
        </Item>
      </Picker.DatePicker>
      <Button type="primary" size="large" disabled={!isComplete} onPress={() => Toast.success('提交成功')}>
        提交
      </Button>
    </Card>
  );
}

/** Fields and buttons of the sales kit, alone and in a form. */
export default function SalesInputs() {
  // With `multiple`, the value is a list of texts rather than one text as in the form.
  const [chosen, setChosen] = useState(['周一']);
  const [isOn, setOn] = useState(true);
  const [isChecked, setChecked] = useState(true);
  // Set on submit, not while typing. Before the first search the expression below yields '', which
  // is harmless because it sits inside a Text.
  const [searched, setSearched] = useState('');
  // The remark field is given `defaultValue`, so it holds its own text and this page never learns
  // of edits. The card's `checked` and the last switch are constants and do not react to taps.
  return (
    <>
      <Sample name="Card, Checkbox, InputItem, Picker, Button">
        <VisitForm />
      </Sample>
      <Sample name="Checkbox: multiple">
        <Checkbox multiple value={chosen} onChange={setChosen}>
          {days.map(text => (
            <Checkbox.Item key={text} label={text} value={text} />
          ))}
        </Checkbox>
      </Sample>
      <Sample name="checkable">
        <TaskCard name="本周新品推广：东北珍珠米" barColor="important" checked checkedType="important" />
      </Sample>
      <Sample name="InputItem">
        <InputItem value="老张家常菜馆" editable={false} arrow="right" onPress={() => Toast.show('选择商户')}>
          所属商户
        </InputItem>
        <InputItem value="" editable={false} placeholder="请选择城市" arrow="right">
          城市
        </InputItem>
        <InputItem value="21010219800101" error labelNumber={5}>
          身份证号码
        </InputItem>
        <InputItem multiline defaultValue="东门卸货，电话联系后再进场。节假日期间只在上午九点以前收货" last>
          备注
        </InputItem>
      </Sample>
      <Sample name="SearchBar">
        <SearchBar placeholder="搜索商户" onSubmit={setSearched} />
        <Text>{searched && `搜索了“${searched}”`}</Text>
      </Sample>
      <Sample name="Switch">
        <Item extra={<Switch checked={isOn} onChange={setOn} />}>到店提醒</Item>
        <Item extra={<Switch checked={isChecked} onChange={setChecked} color={theme.$global_success} />}>
          只看我的商户
        </Item>
        <Item extra={<Switch checked disabled />}>定位（由系统决定）</Item>
      </Sample>
      <Sample name="Tab">
        <Tab items={[{ label: '全部' }, { label: '已完成' }, { label: '未完成' }]} />
      </Sample>
      <Sample name="Button">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center' }}>
          <Button type="important" width={96}>
            删除
          </Button>
          <Button type="primary" size="small" width={72}>
            签到
          </Button>
          <Button width={72}>取消</Button>
          <Button
            type="primary"
            disabled
            disabledStyle={{ backgroundColor: theme.$global_base_3 }}
            width={72}
          >
            已提交
          </Button>
        </View>
      </Sample>
    </>
  );
}
