/**
 * Turns the stroke and fill colours of an animation document grey. `getGreyscaleJSON` makes a deep
 * copy, then sends the top layers and those of each asset through `modifyLayerColors`, which
 * passes each paint it finds to `greyPaint`. Parts of an unexpected shape are skipped, not
 * reported.
 */
type Json = Record<string, unknown>;
type Color = [number, number, number, number];

const list = (value: unknown) => (Array.isArray(value) ? value : []);
const isRecord = (value: unknown): value is Json => typeof value === 'object' && value !== null;
/**
 * Exactly four numbers make a colour; this is what tells a constant colour from a list of
 * keyframes.
 */
const isColor = (value: unknown): value is Color =>
  Array.isArray(value) && value.length === 4 && value.every((part) => typeof part === 'number' && !Number.isNaN(part));

/**
 * A plain mean, with alpha kept: [0.9, 0.3, 0.3, 0.5] becomes [0.5, 0.5, 0.5, 0.5].
 */
function grey([red, green, blue, alpha]: Color): Color {
  const mean = (red + green + blue) / 3;
  return [mean, mean, mean, alpha];
}

function greyPaint(paint: Json) {
  const color = paint.c;
  if (!isRecord(color) || !Array.isArray(color.k)) return;
  if (isColor(color.k)) {
    color.k = grey(color.k);
    return;
  }
  // Here `k` is taken as keyframes, each with a start and an end colour. A frame without them,
  // such as `{ t: 9 }`, stays as it is.
  for (const frame of color.k.filter(isRecord))
    for (const end of ['s', 'e']) {
      const value = frame[end];
      if (isColor(value)) frame[end] = grey(value);
    }
}

/** Changes the strokes and fills that stand directly in a layer's groups, in place. */
export function modifyLayerColors(layers: unknown[]) {
  for (const layer of layers.filter(isRecord))
    for (const group of list(layer.shapes).filter((shape) => isRecord(shape) && shape.ty === 'gr'))
      for (const paint of list(group.it).filter((item) => isRecord(item) && (item.ty === 'st' || item.ty === 'fl')))
        greyPaint(paint);
}

/** A grey copy of an animation; the original may be on screen in its colours. */
export function getGreyscaleJSON<Document extends object>(document: Document): Document {
  // The copy must be deep, since the next steps write into nested paints.
  const copy = JSON.parse(JSON.stringify(document));
  modifyLayerColors(list(copy.layers));
  for (const asset of list(copy.assets).filter(isRecord)) modifyLayerColors(list(asset.layers));
  return copy;
}
