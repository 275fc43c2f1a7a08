/*
 * Celebrates a completed block with a picture chosen by its type, then leaves through useGoOn for
 * the next card or out of the worksheet.
 */
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { BASIC_BLOCK_COMPLETED_IMG, RECAP_BLOCK_COMPLETED_IMG, TEST_BLOCK_COMPLETED_IMG } from '../../img';
import type { PictureRecord } from '../../img/picture';
import type { TREL_BLOCK_COMPLETED_MODAL } from '../../routes';
import { CompletionCard, Footer, Header, Names } from './comps';
import { useGoOn } from './useGoOn';

/**
 * A type without an entry gets the basic picture.
 */
const PICTURES: Partial<Record<string, PictureRecord>> = {
  RECAP: RECAP_BLOCK_COMPLETED_IMG,
  TESTS: TEST_BLOCK_COMPLETED_IMG,
};

function Block(props: ModalProps<typeof TREL_BLOCK_COMPLETED_MODAL>) {
  // Without sheetData the card still opens, with the basic picture and no names.
  const { chapter_name, block_name, block_type = '' } = props.route.params.sheetData ?? {};
  const goOn = useGoOn(props);
  // The width follows the basic picture whichever one is shown, so it does not change with the
  // type.
  return (
    <CompletionCard
      widthOf={BASIC_BLOCK_COMPLETED_IMG}
      header={<Header img={PICTURES[block_type] ?? BASIC_BLOCK_COMPLETED_IMG} title="BLOCK COMPLETED!" />}
      footer={<Footer onPress={goOn} />}
    >
      <Names chapter={chapter_name} block={block_name} />
    </CompletionCard>
  );
}

export const BlockCompleted = withModal(Block);
