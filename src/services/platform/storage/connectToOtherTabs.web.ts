/*
 * Passes the written keys between tabs of the same origin; a channel doesn't receive its own
 * messages.
 */
import type * as phone from "./connectToOtherTabs";

export const connectToOtherTabs: typeof phone.connectToOtherTabs = (onTold) => {
  const channel = new BroadcastChannel("stored-state");
  channel.onmessage = ({ data: keys }: MessageEvent<string[]>) => onTold(keys);
  return (keys) => channel.postMessage(keys);
};
