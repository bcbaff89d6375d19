export const DEFAULT_OPACITY = 1;
export const ACTIVE_OPACITY = 0.5;

/** How far the touch area of a small pressable reaches beyond what is drawn. */
export const DEFAULT_HITSLOP = { top: 5, bottom: 5, left: 5, right: 5 };
