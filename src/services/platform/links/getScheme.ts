/** The part before the first colon, in lower case; "" when the text isn't an absolute address. */
export const getScheme = (address: string): string => {
  try {
    return new URL(address).protocol.slice(0, -1);
  } catch {
    return "";
  }
};
