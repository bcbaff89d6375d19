/**
 * Styles for the browser's dialogs, all under the class `app-dialog`, which `showDialog` sets. The
 * box leaves at least 48 pixels of the window free in both directions: a window 360 wide gives it
 * 312 rather than 320. Longer content scrolls inside it, and `pre-line` keeps the line breaks of a
 * message.
 */
export const dialogStyles = `
  .app-dialog {
    box-sizing: border-box;
    width: min(320px, calc(100vw - 48px));
    max-height: calc(100dvh - 48px);
    padding: 24px 24px 12px;
    border: 0;
    border-radius: 16px;
    color: #111;
    background: #fff;
    font-size: 14px;
    line-height: 1.4;
    font-synthesis: none;
    overflow: auto;
  }
  .app-dialog::backdrop { background: rgb(0 0 0 / 50%); }
  .app-dialog h2 { margin: 0 0 12px; font: bold 20px/1.3 var(--bold-font); }
  .app-dialog p { margin: 0; white-space: pre-line; overflow-wrap: break-word; }
  .app-dialog div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 16px; }
  .app-dialog button {
    min-width: 48px;
    min-height: 48px;
    padding: 0 12px;
    border: 0;
    border-radius: 8px;
    color: #006bac;
    background: none;
    font: bold 14px/1.4 var(--bold-font);
    cursor: pointer;
  }
  .app-dialog button:active { background: #ebe9e3; }
  .app-dialog button.destructive { color: #e01d14; }
`;
