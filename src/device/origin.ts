/** "https://host:port" of an address, or "" of one without a host. A phone's `URL` leaves this out. */
export const originOf = (url: string) => /^[a-z][a-z\d+.-]*:\/\/[^/?#\\]+/i.exec(url)?.[0].toLowerCase() ?? '';
