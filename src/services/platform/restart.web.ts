/*
 * Reloads the page, so that all script state is built anew.
 */
import type * as phone from "./restart";

export const restart: typeof phone.restart = () => window.location.reload();
