/** What to tell about a failed picker; a cancelled one says nothing. */
export function photoFailure(failure: string, from: 'camera' | 'gallery') {
  if (failure.includes('permission')) return `Unable to access. Please provide ${from} permission and try again.`;
  if (failure.includes('cancelled')) return undefined;
  return failure ? 'Invalid Image Selected. Please Try again.' : 'Error Uploading Image. Please try again.';
}
