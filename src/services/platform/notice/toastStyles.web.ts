/**
 * Lays toasts out in a fixed strip near the bottom edge that lets taps through, and moves them in
 * and out. The fade of 0.2s lasts as long as the 200 ms after which showNotice removes a message,
 * so change both together.
 */
export const toastStyles = `
  .app-toasts {
    position: fixed;
    inset: auto 0 calc(88px + env(safe-area-inset-bottom));
    display: flex;
    justify-content: center;
    width: auto;
    margin: 0;
    padding: 0 24px;
    border: 0;
    background: none;
    overflow: visible;
    pointer-events: none;
  }
  .app-toasts p {
    box-sizing: border-box;
    max-width: 480px;
    margin: 0;
    padding: 14px 20px;
    border-radius: 24px;
    color: #fff;
    background: #202020;
    box-shadow: 0 4px 16px rgb(0 0 0 / 24%);
    font-size: 14px;
    line-height: 1.4;
    overflow-wrap: anywhere;
    animation: app-toast-in 0.2s ease-out;
  }
  .app-toasts p.leaving { opacity: 0; transition: opacity 0.2s; }
  @keyframes app-toast-in { from { opacity: 0; transform: translateY(12px); } }
  @media (prefers-reduced-motion: reduce) { .app-toasts p { animation: none; } }
`;
