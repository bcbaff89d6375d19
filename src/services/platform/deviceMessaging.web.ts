import { getBuildVariable } from "@/common/buildVariables";
import type * as phone from "./deviceMessaging";
import { createRandomKey } from "./randomness";
import { getStoredText } from "./settings";

const MILLISECONDS_BEFORE_RETRY = 3_000;

export const deviceMessaging: typeof phone.deviceMessaging = {
  register: async () => {},
  /** Nobody delivers push messages here, so the inbox has a key of its own. */
  getToken: async () => getStoredText("deviceMessaging", "token", createRandomKey),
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
      clearTimeout(retry);
      stream.close();
    };
  },
};
