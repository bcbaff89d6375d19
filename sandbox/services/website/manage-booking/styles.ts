/** On top of the check-in page's. */
export const manageBookingStyles = `
  h1 { margin-bottom: 4px; }
  .number { margin-bottom: 20px; color: var(--soft); }
  section { margin-bottom: 36px; }
  .hint { color: var(--soft); font-size: 14px; }
  .traveller { padding: 14px 0 16px; border-bottom: 1px solid var(--line); overflow-wrap: anywhere; }
  .traveller p { margin: 0; color: var(--soft); font-size: 14px; }
  .traveller p:first-child { display: flex; align-items: center; justify-content: space-between; gap: 12px; color: var(--ink); font-size: 16px; }
  .choices { display: grid; grid-template-columns: repeat(3, 1fr); gap: 8px; margin-top: 12px; }
  .choices button { min-height: 44px; padding: 0 8px; border-color: var(--line); border-radius: 22px; font-size: 15px; }
  dialog { width: 100%; max-width: 560px; max-height: 85%; margin: auto auto 0; padding: 0 20px 24px; border: 0; border-radius: 20px 20px 0 0; color: var(--ink); overscroll-behavior: contain; }
  dialog::backdrop { background: rgb(0 0 0 / 45%); }
  dialog header { display: block; position: sticky; top: 0; z-index: 1; margin: 0 -20px 16px; padding: 18px 64px 12px 20px; background: #fff; }
  dialog h2 { margin: 0; }
  dialog .who { margin: 0; color: var(--soft); font-size: 14px; overflow-wrap: anywhere; }
  dialog .close { position: absolute; top: 10px; right: 10px; width: 44px; min-height: 44px; padding: 0; border: 0; font-size: 28px; font-weight: 400; line-height: 1; }
  dialog .notice { margin: 0 0 16px; scroll-margin-top: 160px; }
  [aria-busy] .cabin, [aria-busy] .offers { opacity: 0.4; }
  .offers button { display: flex; align-items: center; justify-content: space-between; gap: 12px; width: 100%; min-height: 60px; padding: 8px 0; border: 0; border-bottom: 1px solid var(--line); border-radius: 0; text-align: left; white-space: normal; }
  .offers button::after { content: "+" / ""; color: var(--blue); font-size: 26px; font-weight: 400; line-height: 1; }
  .offers small { display: block; color: var(--soft); font-size: 14px; font-weight: 400; }
  .legend { display: flex; gap: 20px; margin: 12px 0; color: var(--soft); font-size: 14px; }
  .legend span { display: flex; align-items: center; gap: 6px; }
  .legend i { width: 18px; height: 18px; border: 1.5px solid var(--blue); border-radius: 5px; }
  .legend .own, .cabin .own { border-color: var(--sun); color: var(--ink); background: var(--sun); }
  .legend .taken { border-color: var(--line); background: var(--line); }
  .seats { display: grid; grid-template-columns: repeat(7, 1fr); gap: 6px; align-items: center; margin: 0 0 6px; color: var(--soft); font-size: 13px; text-align: center; }
  header .seats { margin: 0 -44px 0 0; }
  .cabin button { width: 100%; min-height: 44px; padding: 0; border: 1.5px solid var(--blue); border-radius: 10px; font-size: 13px; }
  .cabin button:disabled:not(.own) { border-color: var(--line); color: var(--soft); background: var(--line); }
  .cabin button:disabled { cursor: default; }
  .toast { position: fixed; inset: auto 0 24px; z-index: 2; width: fit-content; margin: 0 auto; padding: 12px 20px; border-radius: 24px; color: #fff; background: var(--ink); }
  .toast:empty { display: none; }
`;
