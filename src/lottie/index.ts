/*
 * Builds one record per animation from a single factory, pairing the address of its JSON file with
 * the width and height listed in ANIMATION_SIZES. The sizes are read while the module loads, but
 * the address is left to a getter that calls remoteFile. Since remoteFile keeps the addresses it
 * has made, repeated reads cost a map lookup instead of another hash.
 */
import { remoteFile } from '../img/remoteFile';
import { ANIMATION_SIZES, type AnimationName } from './sizes';

/**
 * A reader sees `url` as a plain string, though the records made here compute it when it is read.
 * Spreading a record reads the getter too, and the copy then holds the finished string.
 */
export type AnimationRecord = { url: string; originalWidth: number; originalHeight: number };

/**
 * The name serves twice, as the key into ANIMATION_SIZES and as the file name without its ending.
 * A name with no entry there would throw on the `[0]` while this module loads, so the size has to
 * be listed before a constant is added below.
 */
const animation = (name: AnimationName): Readonly<AnimationRecord> => ({
  // As a getter it keeps the import cheap: no file name is hashed for an animation that nobody
  // shows.
  get url() {
    // For 'love_star' the file asked for is 'love_star.json', and the address ends in its hash,
    // two underscores and that file name.
    return remoteFile(`${name}.json`);
  },
  originalWidth: ANIMATION_SIZES[name][0],
  originalHeight: ANIMATION_SIZES[name][1],
});

export const ELECTIVE_BRAIN_LOTTIE = animation('elective_brain');
export const ELECTIVE_CERTIFICATE_LOTTIE = animation('elective_certificate');
export const LEARN_OFFERING_SCHOOL_MATH_LOTTIE = animation('learn_offering_school_math');
export const LOVE_STAR_LOTTIE = animation('love_star');
export const MASTERY_OVER_COMPLETION_LOTTIE = animation('mastery_over_completion');
export const MATH_VISUAL_AREA_OF_CIRCLE_LOTTIE = animation('math_visual_area_of_circle');
export const MATH_VISUAL_AREA_OF_CYLINDER_LOTTIE = animation('math_visual_area_of_cylinder');
export const MATH_VISUAL_COUNTING_NUMBERS_LOTTIE = animation('math_visual_counting_numbers');
export const MATH_VISUAL_DIVISION_AS_EQUAL_SHARING_LOTTIE = animation('math_visual_division_as_equal_sharing');
export const MATH_VISUAL_EQUIVALENT_FRACTIONS_LOTTIE = animation('math_visual_equivalent_fractions');
export const MATH_VISUAL_FACTORS_LOTTIE = animation('math_visual_factors');
export const MATH_VISUAL_FRACTION_OF_FRACTIONS_LOTTIE = animation('math_visual_fraction_of_fractions');
export const MATH_VISUAL_IDENTITY_LOTTIE = animation('math_visual_identity');
export const MATH_VISUAL_MULTIPLY_IS_COMMUTATIVE_LOTTIE = animation('math_visual_multiply_is_commutative');
export const MATH_VISUAL_POLYGON_ANGLE_LOTTIE = animation('math_visual_polygon_angle');
export const MATH_VISUAL_SEMICIRCLE_ANGLE_LOTTIE = animation('math_visual_semicircle_angle');
export const MATH_VISUAL_SERIES_LOTTIE = animation('math_visual_series');
export const NUMDOJO_COINS_FALL_LOTTIE = animation('numdojo_coins_fall');
export const NUMDOJO_SPACE_STATION_LOTTIE = animation('numdojo_space_station');
export const ORANGE_GLOW_FAN_LOTTIE = animation('orange_glow_fan');
export const POP_CONFETTI_LOTTIE = animation('pop_confetti');
export const PROGRESS_BURST_LOTTIE = animation('progress_burst');
export const REWARD_BELT_LOTTIE = animation('reward_belt');
export const ROCKET_STATION_LAUNCH_LOTTIE = animation('rocket_station_launch');
export const SAD_STAR_LOTTIE = animation('sad_star');
export const TEACHING_METHOD_TOV_DONT_TELL_LOTTIE = animation('teaching_method_tov_dont_tell');
export const TEACHING_METHOD_DO_OVER_WATCH_LOTTIE = animation('teaching_method_do_over_watch');
export const TEACHING_METHOD_MASTERY_OVER_COMPLETION_LOTTIE = animation('teaching_method_mastery_over_completion');
export const TEACHING_METHOD_REAL_OVER_ABSTRACT_LOTTIE = animation('teaching_method_real_over_abstract');
export const TEACHING_METHOD_WHY_OVER_WHAT_LOTTIE = animation('teaching_method_why_over_what');
