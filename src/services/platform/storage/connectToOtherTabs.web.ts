import type * as phone from "./connectToOtherTabs";

/** A tab that hasn't answered by then is closed or asleep. */
const TIME_TO_ANSWER = 2000;

type Message = { isGreeting: true } | { isGreeting: false; keys: string[] };

export const connectToOtherTabs: typeof phone.connectToOtherTabs = (onTold) => {
  const channel = new BroadcastChannel("stored-state");
  const send = (message: Message) => channel.postMessage(message);

  let isAlone = false;
  const answered = setTimeout(() => {
    isAlone = true;
  }, TIME_TO_ANSWER);

  channel.onmessage = ({ data: message }: MessageEvent<Message>) => {
    clearTimeout(answered);
    isAlone = false;
    if (message.isGreeting) send({ isGreeting: false, keys: [] });
    else onTold(message.keys);
  };
  send({ isGreeting: true });

  return { tell: (keys) => send({ isGreeting: false, keys }), areAbsent: () => isAlone };
};
