import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity, View } from '#/common-components/primitives';
import { NavigationBar, NavigationBarFrame, PageHeader } from '#/common-components/sales/titleBars';
import { Sample } from './Sample';

const press = (what: string) => () => console.log(what);

const longTitle = '西安市雁塔区小寨东路老陕面馆总店';

function TitleBars() {
  const white = (text: string) => () => <Text style={{ fontSize: 14, color: '#FFFFFF' }}>{text}</Text>;
  return (
    <>
      <Sample name="PageHeader">
        <View style={styles.wide}>
          <PageHeader title="商户详情" onPressLeft={press('back')} />
          <PageHeader title={longTitle} right="编辑" onPressLeft={press('back')} />
          <PageHeader
            title={longTitle}
            onPressLeft={press('back')}
            style={{ backgroundColor: '#FFFFFF' }}
            right={
              <TouchableOpacity onPress={press('right')}>
                <Text style={{ fontSize: 14, color: '#3072F6' }}>新增核查记录</Text>
              </TouchableOpacity>
            }
          />
        </View>
      </Sample>
      <Sample name="NavigationBar, NavigationBarFrame">
        <View style={[styles.wide, { backgroundColor: '#1F1F29' }]}>
          <NavigationBar title="优惠券" goBack={press('back')} />
          <NavigationBar
            title={longTitle}
            goBack={press('back')}
            RightComponent={white('历史拜访记录')}
            rightAction={press('right')}
          />
          <NavigationBarFrame LeftComponent={white('取消')} goBack={press('cancel')}>
            <Text style={{ fontSize: 16, color: '#FFFFFF' }}>开具发票</Text>
          </NavigationBarFrame>
        </View>
      </Sample>
    </>
  );
}

/** Bars, fields, placeholders and form rows of the sales pages. */
export default function SalesBars() {
  return <TitleBars />;
}

const styles = StyleSheet.create({ wide: { marginHorizontal: -12, gap: 8 } });
