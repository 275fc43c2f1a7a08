import { FlexView, RemoteImage } from '../../../components';
import type { PictureRecord } from '../../../img/picture';
import { pictures } from '../../../img/pictures';

/** A part for each picture: the list draws those that are in view. */
export const IMAGES = Object.entries<PictureRecord>(pictures).map(([name, picture]) => () => (
  <FlexView key={name} gapX={0.25} alignItems="flex-start">
    <RemoteImage {...picture} />
  </FlexView>
));
