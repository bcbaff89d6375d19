import { createRandomUuid } from "./randomness";

test("every id has the form that services expect, and is another one", () => {
  const ids = Array.from({ length: 100 }, createRandomUuid);
  for (const id of ids) {
    expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  }
  expect(new Set(ids).size).toBe(ids.length);
});
