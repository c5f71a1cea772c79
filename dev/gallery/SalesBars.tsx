/*
 * Shows title bars, search fields and placeholders of the sales pages in three groups, one
 * component for each. Only the search group has state; the title bars log their presses, and the
 * placeholders are static. Bars that should span the page sit in a view with negative side
 * margins.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { DottedLine, renderDotted } from '#/ui/sales/placeholders/DottedLine';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { LoadingHolder } from '#/ui/sales/placeholders/LoadingHolder';
import { NoDataText } from '#/ui/sales/placeholders/NoDataText';
import { TextHolder } from '#/ui/sales/placeholders/TextHolder';
import { SalesSearchBar } from '#/ui/sales/searchBars/SalesSearchBar';
import { SearchHeader } from '#/ui/sales/searchBars/SearchHeader';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { NavigationBarFrame } from '#/ui/sales/titleBars/NavigationBarFrame';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { Sample } from './Sample';

/**
 * Returns a handler that logs just the given word and drops the press event.
 */
const press = (what: string) => () => console.log(what);

/**
 * Long on purpose of the layout: it is paired with right-hand content of different widths, where
 * title and action compete for room.
 */
const longTitle = '西安市雁塔区小寨东路老陕面馆总店';

function TitleBars() {
  // Gives a function that renders the text, as LeftComponent and RightComponent are passed here,
  // whereas PageHeader's right takes a string or an element. Each call makes a new function, so a
  // re-render of TitleBars would pass new ones.
  const white = (text: string) => () => <Text style={{ fontSize: 14, color: '#FFFFFF' }}>{text}</Text>;
  return (
    <>
      <Sample name="PageHeader">
        <View style={styles.wide}>
          <PageHeader title="商户详情" onBack={press('back')} />
          <PageHeader title={longTitle} right="编辑" onBack={press('back')} />
          <PageHeader
            title={longTitle}
            onBack={press('back')}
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
          <NavigationBar title="优惠券" onBack={press('back')} />
          <NavigationBar
            title={longTitle}
            onBack={press('back')}
            RightComponent={white('历史拜访记录')}
            rightAction={press('right')}
          />
          <NavigationBarFrame LeftComponent={white('取消')} onBack={press('cancel')}>
            <Text style={{ fontSize: 16, color: '#FFFFFF' }}>开具发票</Text>
          </NavigationBarFrame>
        </View>
      </Sample>
    </>
  );
}

function SearchBars() {
  // The first SearchHeader shows this value, so its delete button has to clear the text here. The
  // second one gets no value and no handlers.
  const [text, setText] = useState('小寨');
  // Written by both samples but shown under the second. SearchHeader hands over a native event
  // from which the text is taken, while SalesSearchBar's callbacks go straight to the setter.
  // Typing there therefore replaces what the first field reported.
  const [report, setReport] = useState('—');
  return (
    <>
      <Sample name="SearchHeader">
        <View style={styles.wide}>
          <SearchHeader
            showLeft
            textValue={text}
            hintText="请输入想搜索的关键字"
            onChangeText={setText}
            onSearch={event => setReport(event.nativeEvent.text)}
            onClickDelete={() => setText('')}
            onClickCancel={press('cancel')}
          />
          <SearchHeader hintText="请输入商户名称、编号或电话" maxWidth={DEVICE_WIDTH - 115} />
        </View>
      </Sample>
      <Sample name="SalesSearchBar">
        <View style={styles.wide}>
          <SalesSearchBar placeholder="请输入商品名称" onChange={setReport} onSubmit={setReport} />
        </View>
        <Text style={{ fontSize: 12, color: '$text_color' }}>{report}</Text>
      </Sample>
    </>
  );
}

/**
 * EmptyPlaceholder stands in boxes of fixed height, 150 with a tip and 60 with centerY and no tip.
 * DottedLine is used as an element, but renderDotted is a plain function whose result is placed
 * among the children.
 */
function Placeholders() {
  return (
    <>
      <Sample name="EmptyPlaceholder">
        <View style={{ height: 150 }}>
          <EmptyPlaceholder tip="当前日期暂无购买品类数据" />
        </View>
        <View style={{ height: 60 }}>
          <EmptyPlaceholder centerY />
        </View>
      </Sample>
      <Sample name="LoadingHolder, NoDataText, TextHolder">
        <LoadingHolder isLoading height={60} />
        <NoDataText text="暂无拜访记录" style={{ marginTop: 0 }} />
        <TextHolder title="已加载到底" />
      </Sample>
      <Sample name="DottedLine, renderDotted">
        <DottedLine />
        {renderDotted(9, 12, 0)}
      </Sample>
    </>
  );
}

/** Title bars, search fields and placeholders of the sales pages. */
export default function SalesBars() {
  return (
    <>
      <TitleBars />
      <SearchBars />
      <Placeholders />
    </>
  );
}

/**
 * Declared below the components that use it, which works because they read it when they render,
 * after the module has been evaluated. The margin of -12 widens the view by 12 on both sides.
 */
const styles = StyleSheet.create({ wide: { marginHorizontal: -12, gap: 8 } });
