import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ChoiceCard, type ChoiceOption } from '#/features/sales/blocks/choice/ChoiceCard';
import { FieldCard } from '#/features/sales/blocks/formRows/FieldCard';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import type { AnyPage } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { Form } from '#/ui/sales/Form';
import type { ChosenMerchant } from './chooseMerchant';
import { DuplicateMerchant } from './DuplicateMerchant';

interface Props<Option> {
  page: AnyPage;
  /** Whom the page asks about. */
  companyId: Id;
  title: string;
  heading: string;
  /** As they are, or what loads them. */
  options: readonly Option[] | (() => Promise<readonly Option[]>);
  /** The value of the option that asks which merchant this one doubles. */
  duplicate: number;
  /** That of the option which has to be put into words, and how these are asked for. */
  other: number;
  question: string;
  hint?: string;
  maxLength: number;
  /** Gets the merchant and the words only with the option that asks for them. */
  onSubmit: (option: Option, merchant: ChosenMerchant | undefined, text: string) => Promise<unknown>;
}

/** A page that asks how a merchant's business stands, or what is wrong with him. */
export function StatusForm<Option extends ChoiceOption<number | string>>(props: Props<Option>) {
  const { page, companyId, maxLength } = props;
  const [given, load] = typeof props.options === 'function' ? [[], props.options] : [props.options];
  const [chosen, choose] = useState<Option>();
  const [merchant, setMerchant] = useState<ChosenMerchant>();
  const [text, setText] = useState('');
  const isDuplicate = Number(chosen?.value) === props.duplicate;
  const isOther = Number(chosen?.value) === props.other;
  return (
    <FormPage<readonly Option[]>
      load={load}
      title={props.title}
      hasInput={Boolean(merchant) || !isEmpty(text)}
      isComplete={Boolean(chosen) && (!isDuplicate || Boolean(merchant)) && (!isOther || !isEmpty(text))}
      onSubmit={async () =>
        chosen && props.onSubmit(chosen, isDuplicate ? merchant : undefined, isOther ? text : '')
      }
    >
      {(options = given) => (
        <>
          <ChoiceCard<Option['value']>
            heading={props.heading}
            options={options}
            chosen={chosen ? [chosen.value] : []}
            onChange={([next]) => choose(options.find(({ value }) => value === next))}
          />
          {isDuplicate && (
            <DuplicateMerchant page={page} companyId={companyId} merchant={merchant} onChoose={setMerchant} />
          )}
          {isOther && (
            <FieldCard title={props.question}>
              {props.hint && <Text style={styles.hint}>{props.hint}</Text>}
              <Form.TextArea
                value={text}
                maxLength={maxLength}
                placeholder={`请输入不超过${maxLength}字内容`}
                showIcon={false}
                onGetText={setText}
              />
            </FieldCard>
          )}
        </>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({ hint: { marginBottom: 12, fontSize: 12, color: colors.grey } });
