/*
 * Sorts programs by what their type contains, once for a label and once for the sheet's groups. A
 * missing type falls under the others in both.
 */
import type { TrelProgram } from '../../../store/resources/trelStudentPrograms';

type Typed = Pick<TrelProgram, 'program_type'>;

export function getProgramLabel(program?: Typed): string {
  if (!program) return '';
  const { program_type } = program;
  if (program_type === undefined) return 'Others';
  if (program_type.includes('MATH')) return 'Math';
  return program_type.includes('CODING') ? 'Coding' : '';
}

/**
 * CODING is tested before MATH here, the reverse of getProgramLabel, so MATH_AND_CODING is
 * labelled "Math" but grouped under CODING.
 */
const groupOf = ({ program_type }: Typed) => {
  if (program_type === undefined) return 'OTHERS';
  if (program_type.includes('CODING')) return 'CODING';
  return program_type.includes('MATH') ? 'MATH' : undefined;
};

/** As the sheet offers them. */
export const groupPrograms = <Program extends Typed>(programs: readonly Program[]) =>
  ['MATH', 'CODING', 'OTHERS']
    .map((name) => ({ name, programs: programs.filter((program) => groupOf(program) === name) }))
    .filter((group) => group.programs.length > 0);
