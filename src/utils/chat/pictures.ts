import type { ChatBody, QuotedMessage } from './messages';

/** What a message says about an earlier one. */
export function extractQuotedMessageDetails({ quotedMessage }: ChatBody) {
  return {
    repliedMessage: quotedMessage as QuotedMessage | undefined,
    quotedText: quotedMessage?.content?.trim() ?? '',
    quotedImgs: quotedMessage?.files ?? [],
    replyType: quotedMessage?.replyType ?? '',
  };
}

type FileUrlOf = (file: { channel: string; id: string; name: string }) => string;

const picture = (uri: string) => ({ uri, cache: 'force-cache' as const });

/** The client numbers each address that it makes: without the number the phone knows the picture again, for good. */
const lasting = (address: string) => address.replace(/\brequestid=[^&]*&?/, '');

const addresses = new Map<string, string>();
function addressOf(channel: string, { id, name, url }: NonNullable<ChatBody['file']>, getFileUrl: FileUrlOf) {
  if (url) return lasting(url);
  const key = `${channel}/${id}/${name}`;
  const known = addresses.get(key);
  if (known !== undefined) return known;
  const address = lasting(getFileUrl({ channel, id: String(id), name: name ?? '' }));
  // There is none while the client is still on its way.
  if (address) addresses.set(key, address);
  return address;
}

/** The pictures of a message: by address, or a file that the messaging service keeps. */
export function extractImgMsgAttributes(body: ChatBody, getFileUrl: FileUrlOf, channel: string) {
  const { helpType, files, file } = body;
  if (files) {
    const images = files.map(({ uri = '' }) => picture(uri));
    return {
      imageSource: 'server' as const,
      helpType,
      imagesLength: images.length,
      images,
      fileUri: images[0]?.uri ?? '',
    };
  }
  const fileUri = file ? addressOf(channel, file, getFileUrl) : '';
  return { imageSource: 'pubnub' as const, helpType, imagesLength: 0, images: [picture(fileUri)], fileUri };
}
