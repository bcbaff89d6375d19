/*
 * Tells the welcome entry by its id, -1; undefined gives false.
 */
import type { InboxEntry } from "../InboxEntry";

const WELCOME_MESSAGE_ID = -1;

export const isWelcomeMessage = (entry?: InboxEntry): boolean => entry?.id === WELCOME_MESSAGE_ID;
