type Entry = [url: string, path: string];

const isEntry = (entry: unknown): entry is Entry =>
  Array.isArray(entry) && typeof entry[0] === 'string' && typeof entry[1] === 'string';

/** Which files are here, by address. A map keeps the order of insertion: the last one is the one used last. */
export class RecentFiles {
  private readonly limit: number;
  private readonly paths = new Map<string, string>();

  constructor(limit: number) {
    this.limit = limit;
  }

  use(url: string): string | null {
    const path = this.paths.get(url);
    if (path === undefined) return null;
    this.paths.delete(url);
    this.paths.set(url, path);
    return path;
  }

  /** Gives the path that had to go for the new one. */
  add(url: string, path: string): string | undefined {
    this.paths.delete(url);
    this.paths.set(url, path);
    const [oldest] = this.paths;
    if (this.paths.size <= this.limit || !oldest) return undefined;
    this.paths.delete(oldest[0]);
    return oldest[1];
  }

  /** The files as text, the one used last first. */
  write(): string {
    return JSON.stringify([...this.paths].reverse());
  }

  /** Takes what `write` gave. A text that can't be read holds no files. */
  read(text: string) {
    try {
      const entries: unknown = JSON.parse(text);
      if (Array.isArray(entries)) for (const [url, path] of entries.filter(isEntry).reverse()) this.add(url, path);
    } catch {}
  }
}
