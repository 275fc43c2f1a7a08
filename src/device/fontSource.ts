import { bundleDirectory } from 'expo-file-system/legacy';
import { platform } from './platform';

/** The folder of the packaged fonts: a page that lies there may read them. An iPhone tells a bare path. */
export const FONT_FOLDER =
  platform.os() === 'ios' ? `file://${encodeURI(bundleDirectory ?? '/')}` : 'file:///android_asset/fonts/';

/** A packaged font for a piece of HTML. */
export const fontSource = (file: string) =>
  `url('${platform.os() === 'ios' ? '' : FONT_FOLDER}${file}.ttf') format('truetype')`;
