/*
 * Turns the group that a log's achievement refers to into cards, each with a title, an icon and
 * the data for the modal. The belt is looked at on its own and comes first; of goal, chapter and
 * project at most one follows, so the result holds none, one or two cards.
 */
import type { TimelineData, TimelineLog } from '../../../store/resources/records/timeline';
import { getIcon, ProgramFilters } from '../icons/iconMap';
import type { TimelineAchievement } from './types';

/** What a log has brought: a belt may come with something else. An achievement that nobody describes is left out. */
export function achievementToFineDataArr(
  id: string,
  log: TimelineLog,
  known: Partial<TimelineData>,
  achievedOn: string,
) {
  const group = known.group_data?.[id];
  if (!group) return [];
  // A program that isn't known still gives usable texts: the name falls back to 'Maths', and so
  // does the filter, which also replaces an empty string.
  const { name: programName = 'Maths', program_filter } = known.programs_data?.[String(log.program_id)] ?? {};
  const filter = program_filter || ProgramFilters.MATHS;
  const { completed_goals_count: completedGoalsCount, total_goals_count: totalGoalsCount } = group;
  // The part that every kind of achievement hands to the modal.
  const base = { achievedOn, subject: filter };
  const found: TimelineAchievement[] = [];

  // The flag alone isn't enough, because the belt's name is read from the data. For "Blue" the
  // title is "BLUE BELT ACHIEVED!" and the icon is looked up as "BlueBelt", so the type must keep
  // its capital letter.
  if (group.belt_unlocked && group.belt_data) {
    const currentBelt = group.belt_data.current.type;
    // The first belt has none before it, and white stands in.
    const previousBelt = group.belt_data.previous?.type ?? 'White';
    const counts = { completedGoalsCount, totalGoalsCount };
    found.push({
      title: `${currentBelt.toUpperCase()} BELT ACHIEVED!`,
      subTitle: programName,
      mainIcon: getIcon(`${currentBelt}Belt`),
      filter,
      data: { ...base, achievementType: 'BELT', currentBelt, previousBelt, programName, ...counts, text: group.text },
    });
  }
  const { chapter_name, student_work_url: studentWorkUrl } = group;
  // A goal counts only when it was mastered. If either condition fails, the card type is still
  // compared with the other two kinds below.
  if (group.block_type === 'GOAL' && group.card_type === 'MASTERY') {
    // The first name that isn't empty wins, so the subtitle is never blank.
    const goalName = group.name || group.block_name || 'Goal';
    found.push({
      title: 'GOAL MASTERED!',
      subTitle: goalName,
      mainIcon: getIcon('goalMastered'),
      filter,
      data: {
        ...base,
        achievementType: 'GOAL',
        goalName,
        blockDescription: group.block_description,
        completedGoalsCount,
        totalGoalsCount,
        chapterName: chapter_name,
      },
    });
  } else if (group.card_type === 'CHAPTER')
    found.push({
      title: 'CHAPTER COMPLETED!',
      subTitle: chapter_name ?? '',
      mainIcon: getIcon('chapterCompleted'),
      filter,
      data: {
        ...base,
        achievementType: 'CHAPTER',
        chapterName: `${group.chapter_position || 1}. ${chapter_name ?? ''}`,
        chapterGoals: group.chapter_goals,
        studentWorkUrl,
      },
    });
  else if (group.card_type === 'ZEPHRA_APP')
    found.push({
      title: 'NEW PROJECT CREATED!',
      subTitle: chapter_name || 'Project',
      mainIcon: getIcon('projectCreated'),
      filter,
      data: {
        ...base,
        achievementType: 'PROJECT_CREATED',
        chapterName: chapter_name,
        worksheetDescription: group.worksheet_description,
        studentWorkUrl,
      },
    });
  // Empty when the group holds neither a belt nor one of the three kinds.
  return found;
}
