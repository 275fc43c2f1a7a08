/** Where the page came from; a phone's app comes from nowhere. */
export const pageOrigin = '';
