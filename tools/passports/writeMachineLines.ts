/**
 * Builds the lines that machines read at the foot of a passport (two of 44 marks) and on a card
 * (three of 30) from a person's details. Fields are filled up with "<" before their check digits
 * are taken, and a last digit covers several fields together with their own digits.
 */
export interface Person {
  lastName: string;
  firstName: string;
  country: string;
  number: string;
  /** All dates as "yyMMdd". */
  birth: string;
  sex: "F" | "M" | "<";
  expiry: string;
}

const WEIGHTS = [7, 3, 1];

/** "<" counts as zero, letters from ten on. */
const getCheckDigit = (text: string) =>
  [...text.replaceAll("<", "0")].reduce(
    (sum, mark, index) => sum + Number.parseInt(mark, 36) * (WEIGHTS[index % 3] ?? 0),
    0,
  ) % 10;

/**
 * "840317" gives 56 + 12 + 0 + 21 + 3 + 7 = 99 and so becomes "8403179".
 */
const checked = (text: string) => text + getCheckDigit(text);

const writeName = ({ lastName, firstName }: Person) =>
  `${lastName}<<${firstName}`.replaceAll(/[ -]/g, "<");

export const writePassportLines = (person: Person) => {
  const number = checked(person.number.padEnd(9, "<"));
  const birth = checked(person.birth);
  // The fourteen "<" are an empty field, whose check digit is 0.
  const rest = `${checked(person.expiry)}${"<".repeat(14)}0`;
  const country = person.country.padEnd(3, "<");
  return [
    `P<${country}${writeName(person)}`.padEnd(44, "<").slice(0, 44),
    `${number}${country}${birth}${person.sex}${rest}${getCheckDigit(number + birth + rest)}`,
  ];
};

export const writeCardLines = (person: Person) => {
  const country = person.country.padEnd(3, "<");
  // The filler belongs to the sum too: it shifts the weights of the dates that follow.
  const first = `${checked(person.number.padEnd(9, "<"))}${"<".repeat(15)}`;
  const [birth, expiry] = [checked(person.birth), checked(person.expiry)];
  return [
    `I<${country}${first}`,
    `${birth}${person.sex}${expiry}${country}${"<".repeat(11)}${getCheckDigit(first + birth + expiry)}`,
    writeName(person).padEnd(30, "<").slice(0, 30),
  ];
};
