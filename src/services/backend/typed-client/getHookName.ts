/**
 * Makes an alias into a hook's name: `getBasket` gives `useGetBasket`.
 */
export type HookName<Alias extends string> = `use${Capitalize<Alias>}`;

export function getHookName<Alias extends string>(alias: Alias): HookName<Alias> {
  return `use${alias.charAt(0).toUpperCase()}${alias.slice(1)}` as HookName<Alias>;
}
