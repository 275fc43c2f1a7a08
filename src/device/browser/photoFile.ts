/*
 * Gets a picture as a `File`, chosen by the person or drawn here, and turns it into a `Photo`.
 * `toPhoto` decodes the file, crops it on a canvas if asked, and describes the result. The sample
 * and the crop share the canvas helpers, whose failures reject the caller's promise.
 */
import type { Photo, PhotoOptions } from '../photos.types';

/** The browser's own file dialog; on a phone's browser it offers the camera. */
export const chooseFile = (from: PhotoOptions['from']) =>
  new Promise<File | undefined>((done) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (from === 'camera') input.setAttribute('capture', 'environment');
    // Some browsers forget an input that is on no page, and its answer with it.
    input.hidden = true;
    document.body.append(input);
    // Runs for a choice and for a cancel; after a cancel there is no first file, so the promise
    // gives undefined.
    const end = () => {
      input.remove();
      done(input.files?.[0]);
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    input.click();
  });

/**
 * The canvas reports failure by passing null, which becomes a rejection here.
 */
const toBlob = (canvas: HTMLCanvasElement, type: string, quality?: number) =>
  new Promise<Blob>((done, fail) =>
    canvas.toBlob((blob) => (blob ? done(blob) : fail(new Error('The photo can’t be drawn'))), type, quality),
  );

function canvasOf(width: number, height: number) {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The photo can’t be drawn');
  return { canvas, context };
}

/** A picture for tests and for people without one at hand. */
export async function samplePhoto() {
  const { canvas, context } = canvasOf(800, 600);
  context.fillStyle = '#8ecae6';
  context.fillRect(0, 0, 800, 600);
  context.fillStyle = '#ffb703';
  context.arc(400, 300, 180, 0, 2 * Math.PI);
  context.fill();
  return new File([await toBlob(canvas, 'image/jpeg', 0.8)], 'sample.jpg', { type: 'image/jpeg' });
}

/** The middle of the picture in the wanted size. */
async function cropped(source: ImageBitmap, { width, height }: { width: number; height: number }, quality?: number) {
  const { canvas, context } = canvasOf(width, height);
  // The larger ratio fills the whole target, and what sticks out is cut evenly. For 1000 × 500
  // into 400 × 400 the ratios are 0.4 and 0.8: drawn at 800 × 400 from x = -200, it loses 200 on
  // either side.
  const scale = Math.max(width / source.width, height / source.height);
  const [w, h] = [source.width * scale, source.height * scale];
  context.drawImage(source, (width - w) / 2, (height - h) / 2, w, h);
  return toBlob(canvas, 'image/jpeg', quality ?? 0.8);
}

const base64Of = (blob: Blob) =>
  new Promise<string>((done, fail) => {
    const reader = new FileReader();
    // A data URL has its type in front; what follows the first comma is the bare base64.
    reader.onload = () => done(String(reader.result).replace(/^[^,]*,/, ''));
    reader.onerror = () => fail(reader.error);
    reader.readAsDataURL(blob);
  });

export async function toPhoto(file: File, { crop, quality, base64 }: PhotoOptions): Promise<Photo> {
  // Needed without a crop too, for the width and height. It rejects when the file can't be decoded
  // as a picture.
  const source = await createImageBitmap(file);
  // A crop always gives a JPEG; without one the file goes on as it is, and `quality` plays no
  // part.
  const blob = crop ? await cropped(source, crop, quality) : file;
  return {
    uri: URL.createObjectURL(blob),
    name: file.name,
    fileName: file.name,
    type: blob.type,
    width: crop?.width ?? source.width,
    height: crop?.height ?? source.height,
    size: blob.size,
    base64: base64 ? await base64Of(blob) : undefined,
  };
}
