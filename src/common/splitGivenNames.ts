/** Forms have one field for all given names, services two. */
export const splitGivenNames = (givenNames = "") => {
  const [firstName = "", ...others] = givenNames.split(" ");
  return { firstName, middleNames: others.join(" ") };
};
