import { Keyboard } from 'react-native';
import type { PageNavigation } from '#/platform/navigation';
import { CStyleSheet, Text } from '../primitives';
import { alert, confirmAction } from './ModalAlertView';

interface Question {
  title?: string;
  yes?: string;
  no?: string;
  insists?: boolean;
  page?: PageNavigation;
}

/**
 * Asks a question with two buttons; without a title it is one itself. Whoever leaves it unanswered has said no,
 * unless it `insists` on an answer. What is asked about a single `page` is so with the end of that.
 */
export async function confirm(
  question: string,
  { title = '提示', yes = '确定', no = '取消', insists = false, page }: Question = {},
) {
  // The field that was typed into last would keep it open under the question.
  Keyboard.dismiss();
  const pressed = await alert(
    <Text style={styles.title}>{title || question}</Text>,
    title && <Text style={styles.question}>{question}</Text>,
    [{ text: no }, { ...confirmAction, text: yes }],
    { insists },
    page,
  );
  return pressed === yes;
}

const styles = CStyleSheet.create({
  title: {
    marginHorizontal: 16,
    fontSize: 20,
    fontWeight: 'bold',
    color: '$text_color',
    textAlign: 'center',
  },
  question: { fontSize: 16, lineHeight: 24, color: '$text_color', textAlign: 'center' },
});
