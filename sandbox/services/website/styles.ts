/**
 * Gives the website's pages their look as one string of plain CSS, with nothing substituted into
 * it, so a backtick or a dollar sign before a brace would break it. Later rules refine earlier
 * ones: links are blue until the logo and the navigation recolour them. With border-box sizing,
 * the main column's 720 pixels less twice 20 of padding leave 680, which is the footer's inner
 * width, so both line up; change them together. The consent box floats fixed over the bottom edge.
 * Its own flex display would beat the browser's rule for the hidden attribute, so without the last
 * rule it could not be hidden.
 */
export const styles = `
  * { box-sizing: border-box; }
  :root { --ink: #111; --soft: #504d48; --line: #dad7d0; --sand: #f5f3ef; --blue: #006bac; --sun: #f8ac00; }
  body { margin: 0; color: var(--ink); background: #fff; font: 16px/1.55 system-ui, sans-serif; }
  a { color: var(--blue); text-underline-offset: 3px; }
  header { display: flex; align-items: center; gap: 20px; padding: 14px 20px; border-bottom: 1px solid var(--line); }
  .logo { display: flex; align-items: center; gap: 8px; color: var(--ink); font-size: 20px; font-weight: 800; letter-spacing: -0.02em; text-decoration: none; }
  nav { display: flex; gap: 18px; overflow-x: auto; scrollbar-width: none; font-size: 14px; }
  nav a { color: var(--soft); text-decoration: none; white-space: nowrap; }
  .picture { height: 200px; background: var(--sand) center 60% / cover; }
  main { max-width: 720px; margin: 0 auto; padding: 28px 20px 40px; }
  h1 { margin: 0 0 12px; font-size: 30px; line-height: 1.15; letter-spacing: -0.02em; }
  h2 { margin: 32px 0 8px; font-size: 19px; line-height: 1.3; }
  p { margin: 0 0 8px; }
  .lead { color: var(--soft); font-size: 18px; }
  ul { margin: 0; padding-left: 20px; }
  li { margin: 6px 0; }
  li::marker { color: var(--sun); }
  details { border-bottom: 1px solid var(--line); }
  summary { padding: 14px 0; font-weight: 600; cursor: pointer; }
  details p { padding-bottom: 14px; color: var(--soft); }
  table { width: 100%; margin-top: 24px; border-collapse: collapse; }
  td { padding: 12px 0; border-bottom: 1px solid var(--line); }
  td:last-child { font-weight: 600; text-align: right; }
  footer { padding: 24px 20px 32px; background: var(--sand); font-size: 14px; }
  footer > div { display: flex; flex-wrap: wrap; align-items: center; gap: 10px 18px; max-width: 680px; margin: 0 auto 16px; }
  button { min-height: 40px; padding: 0 18px; border: 1px solid var(--ink); border-radius: 20px; color: var(--ink); background: #fff; font: inherit; font-weight: 600; white-space: nowrap; cursor: pointer; }
  .consent { position: fixed; inset: auto 12px 12px; display: flex; align-items: center; gap: 16px; padding: 16px; border-radius: 16px; background: #fff; box-shadow: 0 4px 24px rgb(0 0 0 / 22%); font-size: 14px; }
  .consent[hidden] { display: none; }
`;
