/*
 * Celebrates a mastered goal under the names of its chapter and block, then leads on through
 * useGoOn.
 */
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { GOAL_MASTERED_IMG } from '../../img';
import type { TREL_GOAL_COMPLETED_MODAL } from '../../routes';
import { CompletionCard, Footer, Header, Names } from './comps';
import { useGoOn } from './useGoOn';

function Goal(props: ModalProps<typeof TREL_GOAL_COMPLETED_MODAL>) {
  // May be undefined: both names are then missing, while picture, title and button remain.
  const { sheetData } = props.route.params;
  // Takes the navigation, the route and closeModal from the props.
  const goOn = useGoOn(props);
  return (
    <CompletionCard
      widthOf={GOAL_MASTERED_IMG}
      header={<Header img={GOAL_MASTERED_IMG} title="GOAL MASTERED!" titleColor="#ff6a13" />}
      footer={<Footer onPress={goOn} />}
    >
      <Names chapter={sheetData?.chapter_name} block={sheetData?.block_name} />
    </CompletionCard>
  );
}

export const GoalCompleted = withModal(Goal);
