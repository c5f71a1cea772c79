/*
 * Keeps what drivers know about delivering to a merchant and lets them change it field by field.
 * The entries and the log of changes live in the closure of the default export. getFiledValue is
 * the one handler that writes: it updates an entry and logs the change, and the list, the form and
 * the history read the result. Entries aren't kept per merchant; companyId only picks the title
 * and goes into the links.
 */
import dayjs from 'dayjs';
import { operations } from '#/features/driver/experience/operations';
import type { PortraitChange, PortraitField } from '#/features/driver/experience/records';
import config from '#config';
import { linkTo } from '#dev/samples/links';
import { merchantOf } from '#dev/samples/merchants';
import { answersTo, Refusal } from '../sample';

export const sampleParams = {
  ViewDriverExperience: { companyId: '1001' },
  ViewDriverExperienceModify: { companyId: '1001', field: 'door' },
};

/**
 * Values are positions counted from 0, so reordering labels changes what a submitted number means.
 */
const options = (...labels: string[]) => labels.map((label, value) => ({ label, value }));

/**
 * Adds to the form's field what the list needs: the group it stands under, its name and its
 * present content.
 */
interface Known extends PortraitField {
  group: string;
  name: string;
  content?: string;
  imageList?: string[];
}

/**
 * A function, because entries are changed in place; a shared object would carry edits into the
 * next call of the default export.
 */
const firstKnown = (): Record<string, Known> => ({
  contact: { group: '收货', name: '收货人', type: 'textInput', content: '老张，早上6点以后在店' },
  habit: { group: '收货', name: '收货习惯', type: 'textArea' },
  place: {
    group: '收货',
    name: '放货位置',
    type: 'textSelectTwo',
    content: '店内-后厨',
    selectInformation: [
      { label: '店内', value: 'in', children: options('后厨', '前台') },
      { label: '店外', value: 'out', children: options('门口', '保安室') },
    ],
  },
  parking: {
    group: '停车',
    name: '停车难度',
    type: 'textSelectOne',
    selectInformation: options('容易', '一般', '困难'),
  },
  door: {
    group: '停车',
    name: '门头照片',
    type: 'image',
    imageList: [`${config.IMG_PREFIX}/store_1001.png`],
  },
});

export default () => {
  const known = firstKnown();
  const changes: PortraitChange[] = [];

  /** The words behind the values of a choice. */
  const wordsOf = ({ selectInformation }: Known, content: string) => {
    // Free text has no choices and passes through unchanged.
    if (!selectInformation) return content;
    // A choice arrives as values joined by commas: in,1 becomes 店内-前台. For parking, 2 has no
    // second part and becomes 困难.
    const [first, second] = content.split(',');
    // Compared as text, since the values made by options are numbers.
    const chosen = selectInformation.find(({ value }) => String(value) === first);
    const below = chosen?.children?.find(({ value }) => String(value) === second);
    return [chosen?.label, below?.label].filter(Boolean).join('-');
  };

  return answersTo(operations, {
    getExperienceList: ({ companyId }) => ({
      titleName: merchantOf(companyId)?.name,
      taskList: [
        ...['收货', '停车'].map(title => ({
          title,
          informationList: Object.entries(known)
            .filter(([, { group }]) => group === title)
            .map(([field, { name, type, content, imageList }]) => ({
              type: type === 'image' ? 'image' : 'text',
              name,
              content,
              imageList,
              ...linkTo(`ViewDriverExperienceModify?companyId=${companyId}&field=${field}`),
            })),
        })),
        {
          title: '其他',
          informationList: [
            {
              type: 'text',
              name: '修改记录',
              content: `${changes.length}条`,
              ...linkTo('ViewDriverExperienceHistory'),
            },
          ],
        },
      ],
    }),

    // An unknown field gives a title without a name and no form data, instead of an error.
    getExperienceModify: ({ field }) => ({
      titleName: `修改${known[field]?.name ?? ''}`,
      changeInformation: known[field],
    }),

    getFiledValue: ({ field, modifyContent, imageList, longitude }) => {
      const entry = known[field];
      // A missing longitude is refused just like an unknown field.
      if (!entry || !longitude) throw new Refusal('提交失败，请重新进入页面');
      const content = wordsOf(entry, modifyContent);
      // Both fields are overwritten even when one is undefined, so sending pictures without text
      // clears the content. Choices are stored as words, as in the starting entries.
      Object.assign(entry, { content, imageList });
      // Put at the front, so the history shows the latest change first.
      changes.unshift({
        name: entry.name,
        status: '已生效',
        statusColor: '#0DAF52',
        deliveryTime: dayjs().format('YYYY-MM-DD HH:mm'),
        content,
        imageList,
      });
    },

    getExperienceHistory: () => ({ taskList: changes }),
  });
};
