/*
 * Holds two fixed teacher profiles under the keys `Priya` and `Tom`. Both have the same fields,
 * and where Tom has nothing to tell, the value is an empty string or an empty list rather than
 * null or a missing key, so code that reads one can read the other. The object is built once when
 * the module loads, so a change made to it in place is seen by whoever imports it.
 */
import { HERE } from '../core/origins.ts';

const says = (content: string, by: string, loc: string) => ({ content, by, loc });

/** Who gives free classes: one with all that a profile can hold, one with next to nothing. */
export const demoTeachers = {
  Priya: {
    teacher: { first_name: 'Priya ', last_name: 'Nair', gender: 'FEMALE' },
    profile_pic_url: `${HERE}/pic/teacher-priya.png`,
    no_of_classes: 1240,
    quote: 'Every child can, just not on the same day.',
    expertise: 'Mental maths, and children who say that they hate maths',
    about_me:
      'I studied physics in Kochi and came to teaching by accident: my neighbour’s son wouldn’t talk to his tutor, but he talked to me. That was eleven years ago. I still begin each first class with a riddle, because nobody is afraid of a riddle. When I’m not in class I bake bread, mostly with too little salt.',
    testimonials: [
      says('He asks when Priya comes. He never asked when his tutor comes.', 'Hannah Brook', 'Leeds'),
      says('She noticed in ten minutes what we had missed for a year.', 'Omar Aziz', 'Bristol'),
      says('Patient, funny, and very clear.', 'Julia Weber', 'York'),
      says('My daughter teaches me now.', 'Peter Lang', 'Exeter'),
      says('Worth every early evening.', 'Ruth Cole', 'Norwich'),
    ],
  },
  Tom: {
    teacher: { first_name: 'Tom', last_name: 'Hill', gender: 'MALE' },
    profile_pic_url: '',
    no_of_classes: 1,
    quote: '',
    expertise: '',
    about_me: '',
    testimonials: [],
  },
};
