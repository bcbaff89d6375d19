/** On top of the check-in page's. */
export const bookingStyles = `
  section { margin-top: 32px; }
  .hint { color: var(--soft); font-size: 14px; }
  .traveller { padding: 12px 0 20px; border-bottom: 1px solid var(--line); }
  .traveller legend { padding: 16px 0 0; font-weight: 600; }
  .field select { display: block; width: 100%; height: 48px; margin-top: 6px; padding: 0 10px; border: 1px solid var(--soft); border-radius: 12px; background: #fff; font: inherit; font-size: 16px; font-weight: 400; }
  input[type=radio] { flex: none; width: 24px; height: 24px; margin: 0; accent-color: var(--ink); }
  tr:last-child td { border-bottom: 0; font-size: 18px; font-weight: 700; }
  .number { margin: 0 0 24px; font-size: 18px; }
  .number b { display: block; font-size: 32px; letter-spacing: 0.04em; }
  a.main { display: flex; align-items: center; justify-content: center; padding: 8px 18px; color: var(--ink); font-weight: 600; text-align: center; text-decoration: none; }
`;
