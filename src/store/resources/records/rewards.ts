import { type Accepted, flag, id, list, must, number, part, record, text } from '../../../utils/accept';

// What a child can win.

export const stoneCategory = record({
  name: text,
  category_id: must(id),
  /** `hex` is six digits without "#". */
  last_achieved: record({ name: text, hex: text, reward_url: text }),
  meta: part(
    record({
      display_name: text,
      place_holder_url: text,
      power: number,
      total_power: number,
      cool_facts: list(text),
    }),
  ),
});
export type StoneCategory = Accepted<typeof stoneCategory>;

export const beltSummary = record({
  program_id: id,
  program_name: text,
  achieved: number,
  total: number,
  goals_required_for_next_belt: number,
  /** The colour's name; empty without a belt. */
  last_achieved: text,
});
export type BeltSummary = Accepted<typeof beltSummary>;

/** An element or a chip. */
export const reward = record({
  name: text,
  count: number,
  meta: part(
    record({
      display_name: text,
      sub_title: text,
      reward_url: text,
      /** Colours with "#". */
      theme: part(
        record({
          hex: text,
          hex_light: text,
          hex_lighter: text,
          theme_image_url: text,
          theme_type: text,
          power: number,
          total_power: number,
        }),
      ),
      content: list(record({ key: must(text), val: text })),
      cool_facts: list(text),
    }),
  ),
});
export type ElementReward = Accepted<typeof reward>;

export const coinBalance = record({ name: must(text), count: number, locked: flag });
