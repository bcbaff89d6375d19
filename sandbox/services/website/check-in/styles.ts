/**
 * Holds the CSS of the check-in page as a string, which the manage-booking page also puts in front
 * of its own, so a change here shows on both. The rule for empty notices lets the scripts make the
 * red box vanish by clearing its text. The one for [hidden] needs its "!important", as a display
 * set by a class, such as that of .main, would otherwise beat the attribute. In a row the text
 * takes the free width, while checkbox and badge keep their size. Colours such as --sand and --ink
 * are custom properties that the surrounding page has to define.
 */
export const checkInStyles = `
  main { max-width: 560px; }
  h1 { margin-bottom: 20px; }
  .flight { margin-bottom: 12px; padding: 16px; border-radius: 16px; background: var(--sand); }
  .flight > p { display: flex; justify-content: space-between; gap: 12px; margin: 0 0 8px; color: var(--soft); font-size: 14px; }
  .route { display: grid; grid-template-columns: 1fr auto 1fr; gap: 12px; font-size: 14px; line-height: 1.35; overflow-wrap: anywhere; }
  .route > div:last-child { text-align: right; }
  .route strong { display: block; font-size: 24px; line-height: 1.3; letter-spacing: -0.02em; }
  .route small { display: block; color: var(--soft); font-size: 14px; font-weight: 600; letter-spacing: 0; }
  .route svg { margin-top: 10px; }
  form { margin: 0; }
  fieldset { min-width: 0; margin: 0; padding: 0; border: 0; }
  .row { display: flex; align-items: center; gap: 14px; min-height: 64px; padding: 10px 0; border-bottom: 1px solid var(--line); }
  label.row { cursor: pointer; }
  .row > span:not(.badge) { flex: 1; min-width: 0; line-height: 1.35; overflow-wrap: anywhere; }
  .row small { display: block; color: var(--soft); font-size: 14px; }
  input[type=checkbox] { flex: none; width: 24px; height: 24px; margin: 0; accent-color: var(--ink); }
  .badge { flex: none; padding: 3px 10px; border-radius: 12px; color: #1b5e38; background: #e0f2e7; font-size: 13px; font-weight: 600; }
  .field { display: block; margin-top: 16px; font-size: 14px; font-weight: 600; }
  .field input { display: block; width: 100%; height: 48px; margin-top: 6px; padding: 0 14px; border: 1px solid var(--soft); border-radius: 12px; font: inherit; font-size: 16px; font-weight: 400; }
  .main { display: block; width: 100%; min-height: 52px; margin-top: 24px; border: 0; border-radius: 26px; background: var(--sun); white-space: normal; }
  .main:disabled { color: var(--soft); background: var(--line); cursor: default; }
  .notice { margin: 20px 0 0; padding: 12px 16px; border-radius: 12px; background: #fdecea; color: #8c1d18; }
  .notice:empty, [hidden] { display: none !important; }
  .done { text-align: center; }
  .done svg { margin: 12px 0; }
  :focus-visible { outline: 3px solid var(--blue); outline-offset: 2px; }
`;
