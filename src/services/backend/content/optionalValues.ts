import { z } from "zod";

/** The service may leave out or empty almost any member. */
export const text = z.string().nullish();

export const listOf = <Item extends z.ZodType>(item: Item) => z.array(item).nullish();
