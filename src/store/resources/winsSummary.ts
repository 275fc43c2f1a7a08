import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('REWARD_SUMMARY', ['GET', 'INVALIDATE_ITEM']);

export type StoneCategory = {
  name: string;
  category_id: Id;
  /** `hex` is six digits without "#". */
  last_achieved: { name: string; hex: string; reward_url: string } | null;
  meta: { display_name: string; place_holder_url: string; power: number; total_power: number; cool_facts: string[] };
};

export type Belt = {
  program_id: Id;
  program_name: string;
  achieved: number;
  total: number;
  goals_required_for_next_belt: number | null;
  /** The colour's name; null or empty without a belt. */
  last_achieved: string | null;
};

/** An element or a chip. */
export type Element = {
  name: string;
  count: number;
  meta: {
    display_name: string;
    sub_title?: string;
    reward_url: string;
    /** Colours with "#". */
    theme: {
      hex: string;
      hex_light: string;
      hex_lighter: string;
      theme_image_url?: string;
      theme_type?: string;
      power: number;
      total_power: number;
    };
    content: { key: string; val: string }[];
    cool_facts: string[];
  };
};

export type Coins = { name: string; count: number; locked: boolean };

export type WinsSummary = {
  stones: StoneCategory[];
  belts: Belt[];
  elements: Element[];
  chips: Element[];
  coins: Coins[];
};

export const get = api.get<WinsSummary>((studentId) => main`/students/${studentId}/reward-summary/`, ACTIONS);

export const invalidateItem = (studentId: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { studentId } });
