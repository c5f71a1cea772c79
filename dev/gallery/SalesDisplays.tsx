/*
 * Lays out the building blocks of a details page with fixed content, and keeps no state. Samples
 * of one block differ in the props that change its layout, such as long text, a missing side or an
 * element in place of a string. Colours come straight from the plain theme object where a style
 * needs a value. The sales Number is imported as Figure so that it does not hide the global
 * Number.
 */
import { Arrow } from '#/ui/common/Arrow';
import { Text, View } from '#/ui/common/primitives';
import { theme } from '#/ui/common/theme/plainTheme';
import { Alert } from '#/ui/sales/Alert';
import { Card } from '#/ui/sales/Card';
import { List } from '#/ui/sales/List';
import { Number as Figure } from '#/ui/sales/Number';
import { WhiteSpace, WingBlank } from '#/ui/sales/spacing';
import { Tag } from '#/ui/sales/Tag';
import { Timeline } from '#/ui/sales/Timeline';
import { Header } from '#/ui/sales/titleBars/Header';
import { Sample } from './Sample';

/**
 * Item hangs on List and Brief on Item. They are unpacked once at load, which keeps the markup
 * below short.
 */
const { Item } = List;
const { Brief } = Item;
/**
 * Each string is both the type and the React key of its Tag, so the entries must be different.
 */
const tags = ['primary', 'primary-reverse', 'important', 'important-reverse', 'message'];
/**
 * Newest first, so activeIndex 0 marks the latest step. The left side is time and day, the right
 * side a title and a detail. The last step leaves the detail out to show a row without one.
 */
const steps = [
  { left: ['14:20', '今天'], right: ['拜访完成', '老板确认明天补货，大米和食用油各两件'] },
  { left: ['09:05', '今天'], right: ['到店签到', '南京北街206号'] },
  { left: ['18:30', '12月20日'], right: ['安排拜访'] },
];

/** What details pages of the sales apps are made of. */
export default function SalesDisplays() {
  // The list rows cover a short value, a value too long for one line, an element with a thumb, and
  // wrapping text beside two figures. The figures cover the three cases of up: absent, true and
  // false. They also take both numbers and a string, and 8.333 is given with bits set to 2. The
  // directions are marked as const because Arrow would otherwise receive a plain string in place
  // of the four literal names.
  return (
    <>
      <Sample name="Header">
        <Header title="商户详情" right="编辑" />
        <Header title="和平区老张家常菜馆（南京北街店）" left="返回" statusBar={false}>
          <Alert type="important" msg="该商户已连续7天未下单" />
        </Header>
      </Sample>
      <Sample name="List">
        <List renderHeader="商户信息">
          <Item extra="老张家常菜馆" arrow="right" onPress={() => {}}>
            门店
          </Item>
          <Item extra="沈阳市和平区南京北街206号附近的农贸市场二楼" arrow="right" arrowSize="small">
            门店地址
          </Item>
          <Item
            thumb="/gateway/images/1.0.0/icon/shop@2x.png"
            autoHeight={[12]}
            extra={<Tag text="已认证" type="primary-reverse" />}
          >
            张建国
            <Brief>最近下单 12月21日，共 3 件</Brief>
          </Item>
          <Item
            wrap
            autoHeight={[12]}
            border={false}
            extra={
              <Text>
                <Text>下单 12 次</Text>
                <Text>退货 1 次</Text>
              </Text>
            }
          >
            一段没有地方放的长说明会换到第二行，不会盖住右边的数字
          </Item>
        </List>
      </Sample>
      <Sample name="Card">
        <Card>
          <Card.Header title="赔偿信息" extra="查看规则" />
          <Card.Body>
            <Text>破损大米一袋，按进价赔偿</Text>
          </Card.Body>
        </Card>
        <Card full styles={{ headerContent: { color: theme.$global_important } }}>
          <Card.Header title="费用明细" extra={<Figure value={128.5} />} />
          <Card.Body>
            <Alert msg="报销总计不能超过应收总计1.5倍或30元" />
          </Card.Body>
        </Card>
      </Sample>
      <Sample name="Alert">
        <Alert type="error" title="提醒事项" msg={'请当面核对商品数量\n签字后不再补发'} />
      </Sample>
      <Sample name="Number">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 8 }}>
          <Figure value={123456.7} />
          <Figure value={36} up />
          <Figure value={8.333} bits={2} up={false} />
          <Figure value="1208.50" />
        </View>
      </Sample>
      <Sample name="Tag">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {tags.map(type => (
            <Tag key={type} type={type} text="新商户" />
          ))}
          <Tag text="大米 5 件" size={14} closeable />
        </View>
      </Sample>
      <Sample name="Timeline">
        <Timeline rows={steps} activeIndex={0} />
      </Sample>
      <Sample name="WhiteSpace, WingBlank, Arrow">
        <WhiteSpace style={{ backgroundColor: theme.$fill_body }} />
        <WingBlank>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
            {(['left', 'top', 'bottom', 'right'] as const).map(direction => (
              <Arrow key={direction} size={14} weight={2} direction={direction} />
            ))}
          </View>
        </WingBlank>
      </Sample>
    </>
  );
}
