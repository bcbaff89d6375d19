/*
 * Receives messages in the browser over a stream of server-sent events, which `subscribe` opens at
 * once and replaces three seconds after it has closed for good. The token is the app's own key.
 */
import { getBuildVariable } from "@/common/buildVariables";
import { getOwnToken } from "./getOwnToken";
import type { MessageReceiver } from "./MessageReceiver";

const MILLISECONDS_BEFORE_RETRY = 3_000;

export const deviceMessaging: MessageReceiver = {
  register: async () => {},
  getToken: async () => getOwnToken(),
  subscribe: (onMessage) => {
    let stream: EventSource;
    let retry: ReturnType<typeof setTimeout>;
    const connect = () => {
      stream = new EventSource(getBuildVariable("PUSH_STREAM_URL"));
      stream.onmessage = () => onMessage();
      stream.onerror = () => {
        // Browsers connect anew by themselves, except after an answer that is an error.
        if (stream.readyState === EventSource.CLOSED) {
          retry = setTimeout(connect, MILLISECONDS_BEFORE_RETRY);
        }
      };
    };
    connect();
    return () => {
      // A retry still waiting would open a new stream after the end.
      clearTimeout(retry);
      stream.close();
    };
  },
};
