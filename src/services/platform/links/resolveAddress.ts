/** A build setting as an absolute address, which it has to be on phones already. */
export const resolveAddress = (address: string): string => address;
