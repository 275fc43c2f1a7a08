/** What each belt is dyed in: cloth, its shaded folds, its lit edges, and the tip. */
export const DYES = {
  White: ['#FFFFFF', '#AEB7CC', '#DCE2F0', '#E8ECF6'],
  Yellow: ['#FFCF56', '#D68100', '#FFF0C2', '#FFF0C2'],
  Orange: ['#FF7E3B', '#B94000', '#FFC2A2', '#FFC2A2'],
  Green: ['#3DD771', '#0E7F43', '#AFE8C2', '#AFE8C2'],
  Purple: ['#A65BD8', '#5C2394', '#DDB8F5', '#DDB8F5'],
  Blue: ['#1EB5F0', '#0A47C2', '#A8E3FB', '#A8E3FB'],
  Brown: ['#A5623B', '#5E2F14', '#D9A27F', '#D9A27F'],
  Red: ['#F8312F', '#A10F22', '#FFA09A', '#FFA09A'],
  Black: ['#3B3A48', '#16151F', '#7B7A90', '#FFBA07'],
} as const;

export type BeltName = keyof typeof DYES;
export type Dye = (typeof DYES)[BeltName];
