interface Named {
  firstName: string;
  lastName: string;
}

export const getPassengerName = ({ firstName, lastName }: Named): string =>
  `${firstName} ${lastName}`;

/** Whether two full names, joined in the same way, are the same person's. */
export const isSameName = (a: string, b: string): boolean => a.toLowerCase() === b.toLowerCase();
