/*
 * Shows the base kit's input controls in their main variants, most of them live. The controls take
 * their value from props, so small wrappers such as Field, Search and Count hold it in state and
 * feed each change back. Boxes and Radios do the same for groups, where the group owns the
 * selection and the children only carry names. The library's Field is imported as TextInput
 * because the local wrapper takes over its name.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/ui/base/Button';
import { Checkbox } from '#/ui/base/Choice/Checkbox';
import { CheckboxGroup } from '#/ui/base/Choice/CheckboxGroup';
import { Radio } from '#/ui/base/Choice/Radio';
import { RadioGroup } from '#/ui/base/Choice/RadioGroup';
import { Field as TextInput, type FieldProps as TextInputProps } from '#/ui/base/Field/Field';
import { Icon } from '#/ui/base/icons/Icon';
import { SearchBar, type SearchBarProps } from '#/ui/base/SearchBar';
import { Stepper, type StepperProps } from '#/ui/base/Stepper';
import { Switch, type SwitchProps } from '#/ui/base/Switch';
import { Text } from '#/ui/common/primitives';
import { Sample } from './Sample';

/**
 * The incoming value is renamed to start because it only seeds the state; passing a different one
 * later has no effect. A missing value becomes an empty string, so the input is controlled from
 * the first render.
 */
function Field({ value: start = '', ...props }: TextInputProps) {
  const [value, setValue] = useState(start);
  // value and onChange come after the spread so that they win: an onChange passed by a caller
  // would be replaced by the state setter.
  return <TextInput {...props} value={value} onChange={setValue} />;
}

function Search({ value: start = '', ...props }: SearchBarProps) {
  const [value, setValue] = useState(start);
  return <SearchBar {...props} value={value} onChange={setValue} />;
}

/**
 * Unlike the text wrappers this one has no default, so `<Count />` hands the Stepper an undefined
 * value until its first change.
 */
function Count({ value: start, ...props }: StepperProps) {
  const [value, setValue] = useState(start);
  return <Stepper {...props} value={value} onChange={setValue} />;
}

/**
 * Checks that a number typed just before pressing the button is the one submitted: the press
 * copies whatever count the latest render holds, so the Stepper must have reported its change by
 * then.
 */
function Order() {
  const [count, setCount] = useState(1);
  // Stays undefined until the first press. The label compares with undefined instead of testing
  // truthiness, so a submitted 0 would still show as submitted. It is a snapshot: submit 4, step
  // on to 5, and the label keeps saying 4.
  const [sent, setSent] = useState<number>();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      <Stepper value={count} onChange={setCount} />
      <Button size="sm" onPress={() => setSent(count)}>
        提交
      </Button>
      <Label text={sent === undefined ? '输入后立即提交' : `已提交 ${sent}`} />
    </View>
  );
}

const Row = ({ children }: { children: React.ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 }}>{children}</View>
);

const Label = ({ text }: { text: string }) => (
  <Text style={{ marginHorizontal: 6, color: '$text_color' }}>{text}</Text>
);

function Boxes() {
  // The group's value is the list of ticked names, matched to each Checkbox by its name prop, so
  // the box named here starts out ticked.
  const [names, setNames] = useState(['番茄']);
  return (
    <CheckboxGroup value={names} onChange={setNames} style={{ gap: 8 }}>
      {['番茄', '黄瓜', '土豆'].map(name => (
        <Checkbox key={name} name={name} disabled={name === '土豆'}>
          <Label text={name} />
        </Checkbox>
      ))}
    </CheckboxGroup>
  );
}

function Radios({ iconType }: { iconType: 'check_fill' | 'check_outlined' }) {
  // A single name rather than a list, since one choice replaces another. Each Radios instance has
  // its own state, so the two icon styles can be set independently.
  const [name, setName] = useState('上午');
  return (
    <RadioGroup value={name} onChange={setName} iconType={iconType} iconSize={20} style={{ gap: 8 }}>
      {['上午', '下午', '晚上'].map(time => (
        <Radio key={time} name={time} disabled={time === '晚上'}>
          <Label text={time} />
        </Radio>
      ))}
    </RadioGroup>
  );
}

/**
 * Covers the four combinations of status and disabled. The JSON of each entry is its React key, so
 * the entries must differ.
 */
const switches: SwitchProps[] = [{}, { status: true }, { disabled: true }, { status: true, disabled: true }];

export default function Inputs() {
  // A few controls are used without a wrapper, such as the disabled ticked Checkbox and the
  // Switches, and get no change handler from here. renderMinus receives a disabled flag and greys
  // its icon accordingly, while renderPlus ignores its arguments and stays black.
  return (
    <>
      <Sample name="TextInput">
        <View>
          <Field title="收货人" require placeholder="请输入姓名" />
          <Field title="联系电话" subTitle="送货前联系" keyboardType="phone-pad" value="13800000000" />
          <Field title="密码" type="password" value="secret" icon="icon_user_outlined" />
          <Field title="金额" require="right" textAlign="right" renderSuffix={() => <Label text="元" />} />
          <Field title="车牌号" value="沪A123" error errorText="车牌号格式不正确" />
          <Field title="门店名称" value="老王餐馆" disabled />
          <Field title="地址" mutiline value="浦东新区张江路三百号二楼，从东门进入后左转" />
          <Field title="商品" direction="column" inputIcon="icon_search_outlined" />
          <Field
            title="备注"
            type="textarea"
            require
            maxLength={200}
            inputHeight={72}
            errorText="请至少输入十个字"
          />
        </View>
      </Sample>
      <Sample name="SearchBar">
        <View style={{ gap: 8 }}>
          <Search />
          <Search inputAlign="center" />
          <Search value="番茄" clearable showRightTextButton />
          <Search
            leftSlot={<Icon icon="icon_left_outlined" size={20} style={{ marginRight: 8 }} />}
            rightSlot={<Icon icon="icon_camera_outlined" size={20} style={{ marginLeft: 8 }} />}
          />
        </View>
      </Sample>
      <Sample name="Stepper">
        <Order />
        <Row>
          <Count value={5} />
          <Count value={0} />
          <Count value={5} disabled />
          <Count />
          <Count value={0.5} step={0.1} decimalLength={2} borderRadius={12} noInputBorder />
          <Count value={5} noButtonBorder />
          <Count
            value={5}
            renderMinus={disabled => (
              <Icon icon="icon_minus_outlined" size={24} color={disabled ? '#ccc' : '#000'} />
            )}
            renderPlus={() => <Icon icon="icon_plus_outlined" size={24} color="#000" />}
          />
        </Row>
      </Sample>
      <Sample name="Checkbox">
        <Row>
          <Boxes />
          <Checkbox value disabled position="right">
            <Label text="已选" />
          </Checkbox>
          <Checkbox iconSize={24} />
        </Row>
      </Sample>
      <Sample name="Radio">
        <Row>
          <Radios iconType="check_fill" />
          <Radios iconType="check_outlined" />
        </Row>
      </Sample>
      <Sample name="Switch">
        <Row>
          {switches.map(props => (
            <Switch key={JSON.stringify(props)} {...props} />
          ))}
          <Switch size={20} status />
        </Row>
      </Sample>
    </>
  );
}
