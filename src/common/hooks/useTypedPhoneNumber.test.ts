/*
 * Types phone numbers into the hook key by key, first with every answer shown before the next key,
 * then with keys that run ahead of the answers.
 */
import { renderHook } from "@testing-library/react-native";
import { useTypedPhoneNumber } from "./useTypedPhoneNumber";

const erase = "<";

it.each([
  ["0043 660", "+43 660"],
  ["0049151", "+49151"],
  ["0151", "+49151"],
  ["(0151) 2", "+49151 2"],
  ["(0043) 660", "+43 660"],
  ["+49 (0)151", "+49 (0)151"],
  ["49151", "+49151"],
  ["+490", "+490"],
  ["0<90", "+490"],
  ["0<<<0043", "+43"],
])("typed key by key, %p becomes %p", async (keys, expected) => {
  // Each case needs its own hook, which remembers between keys whether the number began with a
  // zero.
  const { result } = await renderHook(useTypedPhoneNumber);
  // Every key is added to the last answer: "0" becomes "+49", the next "0" makes "+490", which
  // turns into "+".
  const shown = [...keys].reduce(
    (text, key) => result.current(key === erase ? text.slice(0, -1) : text + key),
    "",
  );
  expect(shown).toBe(expected);
});

/** A phone drops the answer to a text that has changed in the meantime. */
it.each([1, 2, 3, 4])("typed %p keys ahead, 0043 still becomes +43", async (keysPerAnswer) => {
  for (const keys of ["0043660123", "(0043)660123"]) {
    const { result } = await renderHook(useTypedPhoneNumber);
    let shown = "";
    let stored = "";
    [...keys].forEach((key, index) => {
      shown += key;
      stored = result.current(shown);
      // Until this point the next key is added to the raw text, not to the answer.
      if ((index + 1) % keysPerAnswer === 0) shown = stored;
    });
    // A bracket that stays behind is no digit.
    expect(stored.replace(")", "")).toBe("+43660123");
  }
});
