import { Keyboard, StyleSheet, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import type { Answers } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { Form } from '#/ui/sales/Form';

/** By the route that asks for it. */
const texts: Record<string, { title: string; placeholder: string }> = {
  ViewStoreName: { title: '商户名称', placeholder: '请输入门店名称，不可包含特殊字符' },
  ViewStoreMainCate: { title: '主营菜品', placeholder: '请输入主营菜品。如“油泼面、麻辣香锅”等”' },
};

/** Asks for a short text about a store. */
export default class TypedTextPage extends PageBase<Answers<string>, { text: string }> {
  override state = { text: '' };

  /** It has a single line, which the return key ends. */
  private readonly type = (typed: string) => {
    if (typed.includes('\n')) Keyboard.dismiss();
    this.setState({ text: typed.replaceAll('\n', '') });
  };

  override render() {
    const { text } = this.state;
    const { title, placeholder } = texts[this.props.navigation.state.routeName];
    return (
      <FormPage
        title={title}
        submitText="完成"
        hasInput={text !== ''}
        isComplete={text !== ''}
        onSubmit={async () => this.handBack(text)}
      >
        <View style={styles.text}>
          <Form.TextArea
            value={text}
            maxLength={30}
            countUnit="个字符"
            placeholder={placeholder}
            showIcon={false}
            onGetText={this.type}
          />
        </View>
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({ text: { padding: 16, backgroundColor: colors.white } });
