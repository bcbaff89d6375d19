interface Named {
  firstName: string;
  lastName: string;
}

export const getPassengerName = ({ firstName, lastName }: Named): string =>
  `${firstName} ${lastName}`;

/** Whether two names as `getPassengerName` writes them are the same person's. */
export const isSameName = (a: string, b: string): boolean => a.toLowerCase() === b.toLowerCase();
