import type { ReactNode } from 'react';
import type { GoodCardData } from '../cards/Good/Good';
import type { GoodTileData } from '../cards/Good/GoodVertical';

export type OptionId = number | string;

/** Services send a flag as a number, a text or not at all. */
type Flag = number | string | boolean | null;

export interface SurveyOption {
  id: OptionId;
  optionName: string;
  /** What is asked of whoever chooses it: "input", "range", "calendar", "camera" or something of the caller's. */
  act?: string;
  optionExt?: {
    whetherRequired?: Flag;
    /** Choosing it takes back every other choice. */
    whetherExclusive?: Flag;
    /** 0 keeps it off the list. */
    whetherDisplay?: Flag;
    maxLength?: number;
    /** In front of a range. */
    rangeDesc?: string;
    placeHolder?: string;
  } | null;
}

export interface SurveyQuestion {
  uniqueKey: string;
  question?: string;
  /** Questions of any other kind aren't drawn. */
  showType: 'radio' | 'checkbox' | 'input' | 'goodsInfo' | (string & {});
  surveyId?: OptionId;
  strategyId?: OptionId;
  tips?: string;
  /** Such as "({q1} contains 3) or ({q1} contains 4) and ({q2} contains 9)", where "or" binds closer. */
  visibleIf?: string;
  questionOptionResponse?: readonly SurveyOption[];
  questionExt?: { maxLength?: number } | null;
  /** What the question is about. */
  goodsInfo?: GoodCardData;
  /** What a "goodsInfo" question offers. */
  aggregation?: readonly GoodTileData[];
}

/** What was entered for a chosen option that asks for more. */
export interface OptionExtAnswer {
  optionId: OptionId;
  act: string;
  whetherRequired: Flag;
  /** Of a range both ends, with a comma between them. */
  actText: string;
}

export interface QuestionAnswer {
  /** Of a "goodsInfo" question, whether each of the goods is chosen. */
  questionOptionIds?: OptionId[] | boolean[];
  surveyId?: OptionId;
  strategyId?: OptionId;
  questionId: string;
  question?: string;
  /** The text of an "input" question; of others what was entered for their options, or an empty text. */
  answerText?: string | OptionExtAnswer[];
  answerExt?: string;
}

/** The answers by the keys of their questions. */
export type AnswerList = Record<string, QuestionAnswer>;

export interface AnswerSheetData {
  questionList: readonly SurveyQuestion[];
  commitText?: string;
  /** On a banner above the questions. */
  questionTips?: string;
  questionTipsImageUrl?: string;
  /** The sheet stays open until `close` is called. */
  onCommitAction?: (answerList: AnswerList, close?: () => void) => void;
  /**
   * An option needs the caller. In a popup `next` closes the sheet; for the date of an option it takes the date's text.
   */
  onItemAction?: (option: SurveyOption, answerList: AnswerList, next: (text?: string) => void) => void;
  /** These draw what an option asks for; `save` keeps what was entered. */
  actionCamera?: (option: SurveyOption, save: (text: string) => void) => ReactNode;
  actionView?: (option: SurveyOption, save: (text: string) => void) => ReactNode;
  /** The name of a question's field that goes with its answer. */
  dynamicQuestionAdditionalInfoKey?: string;
}
