import { StyleSheet, View } from 'react-native';
import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import { toggled } from '#/platform/choice';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import { Form } from '#/ui/sales/Form';
import { visitOperations } from '../operations';
import { pageOfVisit } from '../shared/accompanied';
import { VisitRecordItem } from '../shared/cards/VisitRecordItem';
import { placeFields } from '../shared/form/position';
import { loadVisit } from '../shared/loadVisit';
import type { VisitRecord } from '../shared/records';
import type { VisitLocation } from '../shared/VisitForm';
import { CheckPhotos } from './CheckPhotos';
import { ChoicePills } from './ChoicePills';
import { locateManager } from './locateManager';
import { WhenAndWhere } from './WhenAndWhere';

const { getCheckMenu, saveCheck } = callsOf(visitOperations);

const LEAST_CHARACTERS = 15;
const HINT = '输入核查内容，不少于15个字符';

interface Params {
  visitId: Id;
  isPoi?: boolean;
}

interface State {
  location: VisitLocation;
  /** Ids of stored photos. */
  images: string[];
  /** The values of the chosen answers, of all groups. */
  chosen: Id[];
  text: string;
}

/** A manager checks a salesperson's visit. */
export default class CheckFormPage extends PageBase<Params, State> {
  override state: State = { location: {}, images: [], chosen: [], text: '' };

  private readonly visitId = this.getParam('visitId');
  private readonly visit = new Answer(async () => (await loadVisit(this.visitId)).visitDetail ?? {});
  private readonly menu = new Answer(() => getCheckMenu(), true);

  override componentDidMount() {
    this.checkParams(['visitId'], () => {
      this.keepState(`check of visit ${this.visitId}`, 'images', 'chosen', 'text');
      this.visit.refresh();
      this.menu.refresh();
      this.locate();
    });
  }

  private readonly locate = submitOnce(async () => this.setState({ location: await locateManager() }));

  private readonly save = async () => {
    const { location, images, chosen, text } = this.state;
    if (text.trim().length < LEAST_CHARACTERS) {
      nativeBridge.alert({ msg: HINT });
      return;
    }
    await saveCheck({
      visit_id: this.visitId,
      check_content: chosen,
      check_desc: text,
      check_images: images,
      ...placeFields(location),
    });
    this.finishPage();
  };

  private openVisit(visit: VisitRecord) {
    const { id: visitId, comp_id: companyId } = visit;
    if (!isEmpty(visitId)) this.goPage(pageOfVisit(visit), { visitId, companyId });
  }

  override render() {
    const { location, images, chosen, text } = this.state;
    if (isEmpty(this.visitId)) return null;
    return (
      <FormCardPage
        noBtn={!this.menu.isKnown}
        hasInput={[images, chosen, text].some(input => input.length > 0)}
        onSubmit={this.save}
      >
        <View style={styles.form}>
          {!this.getParam('isPoi') && <StoreTitle info={this.visit.value ?? {}} />}
          <WhenAndWhere address={location.address} onLocate={this.locate} />
          <View style={styles.visit}>
            <AnswerView answer={this.visit} height={100}>
              {visit => <VisitRecordItem showPic info={visit} onPress={() => this.openVisit(visit)} />}
            </AnswerView>
          </View>
          <CheckPhotos value={images} onChange={taken => this.setState({ images: taken })} />
          <AnswerView answer={this.menu}>
            {menu =>
              menu.map(({ check_name, menu: options = [] }) => (
                <ChoicePills
                  key={check_name}
                  title={check_name}
                  choices={options.map(({ value, name }) => ({ value, label: name }))}
                  chosen={chosen}
                  onPress={value => this.setState({ chosen: toggled(chosen, value) })}
                />
              ))
            }
          </AnswerView>
          <Form.TextArea
            showIcon={false}
            value={text}
            maxLength={400}
            placeholder={HINT}
            onGetText={typed => this.setState({ text: typed })}
          />
        </View>
      </FormCardPage>
    );
  }
}

const styles = StyleSheet.create({
  form: { gap: 16, paddingTop: 20, paddingHorizontal: 8 },
  visit: { marginHorizontal: -12 },
});
