/*
 * Lays out Button and Loading in their variants so that they can be compared by eye. Small tables
 * of types, states, sizes and colours are mapped into buttons, and cases that fit no table are
 * written out by hand. Nothing here holds state, so a loading or disabled button stays that way.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button, type ButtonProps } from '#/ui/base/Button';
import { Loading } from '#/ui/base/Loading';
import { Sample } from './Sample';

const press = () => console.log('pressed');

/**
 * Wraps onto further lines, so a sample can take more buttons without overflowing its width.
 */
const Wrapped = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 }}>{children}</View>
);

const types: ButtonProps['type'][] = ['primary', 'secondary', 'forbidden', 'secondary_forbidden'];
/**
 * Each entry is spread after type and onPress, so a prop set here would win over those two. The
 * first prop name is also the React key, giving "", "icon", "loading" and "disabled"; a new state
 * must therefore begin with a prop no other entry begins with.
 */
const states: ButtonProps[] = [{}, { icon: 'icon_check_outlined' }, { loading: true }, { disabled: true }];
const sizes: ButtonProps['size'][] = ['lg', 'md', 'sm'];
/**
 * One entry for each shape of colour shown: a single string, an array and an object with a
 * direction. They are keyed by their JSON text, since an object used directly as a key would
 * become "[object Object]".
 */
const grounds: ButtonProps['color'][] = [
  '#FF9600',
  ['#FF9600', '#F45E33'],
  { colors: ['#55A6EB', '#15BB5C', '#0B7A3B'], direction: 'column' },
];

/**
 * The first loop crosses four types with four states, which makes 16 buttons in four samples.
 */
export default function Buttons() {
  return (
    <>
      {types.map(type => (
        <Sample key={type} name={`Button ${type}`}>
          <Wrapped>
            {states.map(state => (
              <Button key={Object.keys(state)[0] ?? ''} type={type} onPress={press} {...state}>
                确认取货
              </Button>
            ))}
          </Wrapped>
        </Sample>
      ))}
      <Sample name="Button lg, md, sm">
        <Wrapped>
          {sizes.map(size => (
            <Button key={size} size={size} icon="icon_check_outlined" onPress={press}>
              提交
            </Button>
          ))}
          <Button size="sm" loading>
            提交
          </Button>
        </Wrapped>
      </Sample>
      <Sample name="Button radius, flexable, width, long text, icon alone">
        <Wrapped>
          <Button radius={4} onPress={press}>
            圆角四
          </Button>
          <Button flexable onPress={press}>
            自适应宽度的按钮
          </Button>
          <Button width={100} icon="icon_check_outlined" onPress={press}>
            放不下的文字
          </Button>
          <Button flexable icon="icon_check_outlined" onPress={press} />
        </Wrapped>
      </Sample>
      <Sample name="Button color">
        <Wrapped>
          {grounds.map(color => (
            <Button key={JSON.stringify(color)} color={color} icon="icon_check_outlined" onPress={press}>
              抢单
            </Button>
          ))}
          <Button color={['#FF9600', '#F45E33']} disabled>
            抢单
          </Button>
        </Wrapped>
      </Sample>
      <Sample name="Loading">
        <Wrapped>
          <Loading size={16} indicatorWidth={1} />
          <Loading />
          <Loading size={48} />
          <Loading size={48} indicatorWidth={4} foregroundColor="#FF9600" backgroundColor="#FFF3E0" />
          <Loading animating={false} />
        </Wrapped>
      </Sample>
    </>
  );
}
