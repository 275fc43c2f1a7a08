const PAUSE = 1000;

/** On a phone all files are part of the app. In a browser one may take until there is a network again. */
export const insist = <File>(fetchFile: () => Promise<File>): Promise<File> =>
  fetchFile().catch(() => new Promise((wait) => setTimeout(wait, PAUSE)).then(() => insist(fetchFile)));
