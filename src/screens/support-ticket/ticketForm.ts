import { photos } from '../../device/photos';
import type { Photo } from '../../device/photos.types';
import type { TicketIssue } from '../../routes/params';

const MIME_TYPES: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  heif: 'image/heif',
};

/** The service goes by the name's ending; the picker's own word counts where there is none. */
export const mimeTypeOf = ({ name, type }: Pick<Photo, 'name' | 'type'>) =>
  MIME_TYPES[name.slice(name.lastIndexOf('.') + 1).toLowerCase()] ?? type;

/** The service reads the parts in this order. */
export async function ticketForm({ category, subcategory }: TicketIssue, description: string, photo?: Photo) {
  const form = new FormData();
  form.append('category', category);
  form.append('sub_category', subcategory);
  form.append('description', description.trim());
  if (photo) form.append('attachments', await photos.part({ ...photo, type: mimeTypeOf(photo) }), photo.name);
  return form;
}
