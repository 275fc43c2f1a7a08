/** The records by the lower-cased text of one of their fields; of two with the same text the later stays. */
export const arrToObj = <T extends object>(records: readonly T[], field: keyof T): Record<string, T> =>
  Object.fromEntries(
    records.flatMap((record) => {
      const key = record[field];
      return typeof key === 'string' ? [[key.toLowerCase(), { ...record }]] : [];
    }),
  );

export const getIdLabelArray = <T>(values: readonly T[]) => values.map((value) => ({ id: value, label: value }));
