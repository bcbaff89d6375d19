/** The absolute address of a build setting. On phones the settings hold nothing else. */
export const resolveAddress = (address: string): string => address;
