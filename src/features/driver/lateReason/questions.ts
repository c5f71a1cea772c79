import { isEmpty } from '#/platform/functions';
import type { ServerButtonGrid } from '#/shell/driver/widgets/serverRecords';

export interface ReasonOption {
  key: string;
  name: string;
  value?: string;
  /** "selected" when it is chosen. */
  status?: string;
}

export interface ReasonQuestion {
  key: string;
  name: string;
  /** "textSelect" asks for a choice, anything else for a text. */
  type: string;
  /** The text that the driver typed. */
  value?: string;
  /** "single" allows one option. */
  ifMutiSelect?: string;
  /** What a press on the question mark tells. */
  infomation?: string;
  selectInformation?: ReasonOption[];
}

/** The questionnaire that the service sends. */
export interface ReasonForm {
  titleName?: string;
  notice?: string;
  handleButtons?: ServerButtonGrid;
  questionInformation?: { questions?: ReasonQuestion[]; business?: object };
}

const isSelected = ({ status }: ReasonOption) => status === 'selected';

const withOptions = (
  question: ReasonQuestion,
  statusOf: (option: ReasonOption, place: number) => string | undefined,
) => ({
  ...question,
  selectInformation: question.selectInformation?.map((option, place) => ({
    ...option,
    status: statusOf(option, place),
  })),
});

/** The questions after a press on an option, both given by their places. Those that share a key exclude one another. */
export const choose = (questions: readonly ReasonQuestion[], asked: number, pressed: number) =>
  questions.map((question, place) => {
    if (place === asked) {
      return withOptions(question, (option, optionPlace) => {
        if (optionPlace === pressed) return isSelected(option) ? 'default' : 'selected';
        return question.ifMutiSelect === 'single' ? 'default' : option.status;
      });
    }
    return question.key === questions[asked].key ? withOptions(question, () => 'default') : question;
  });

interface Reason {
  name: string;
  key: string;
  value?: string;
  options?: Omit<ReasonOption, 'status'>[];
}

/** An entry for each chosen option and each typed text. */
export const reasonResult = (questions: readonly ReasonQuestion[]) =>
  questions.flatMap(({ type, name, key, value, selectInformation = [] }): Reason[] => {
    if (type === 'textSelect') {
      return selectInformation.filter(isSelected).map(option => ({
        name,
        key,
        value,
        options: [{ value: option.value, name: option.name, key: option.key }],
      }));
    }
    return type === 'textArea' && !isEmpty(value) ? [{ name, value, key }] : [];
  });
