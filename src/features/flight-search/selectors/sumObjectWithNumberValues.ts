/** Of a record's values, adds up those that are numbers. */
export const sumObjectWithNumberValues = (record: object): number =>
  Object.values(record).reduce<number>(
    (sum, value) => (typeof value === "number" && !Number.isNaN(value) ? sum + value : sum),
    0,
  );
