/*
 * Tests which pages WebPage lets load, when its view holds the credential and which messages it
 * passes on, with a fake in place of the native view. The fake keeps its latest props and a spy
 * for injected scripts in one shared object. After rendering, the tests call those props as the
 * library would, then look at the answer, the new props or the script.
 */
import { act, render } from "@testing-library/react-native";
import { createRef } from "react";
import { Linking } from "react-native";
import type { WebViewProps } from "react-native-webview";
import { WebPage } from "./WebPage";
import type { WebPageHandle, WebPageProps } from "./WebPageProps";

const mockView = { props: {} as WebViewProps, injectJavaScript: jest.fn() };
jest.mock("react-native-webview", () => {
  const { useImperativeHandle } = jest.requireActual("react");
  return {
    WebView: ({ ref, ...props }: WebViewProps & { ref: React.Ref<unknown> }) => {
      // Replaced at every render, so handlers have to be read from here anew after each step; one
      // kept from before could belong to an outdated render.
      mockView.props = props;
      // The ref offers just this one method, and every render hands out the same spy.
      useImperativeHandle(ref, () => ({ injectJavaScript: mockView.injectJavaScript }));
      return null;
    },
  };
});

const OWN = "https://www.skarvo.example/eu";
const FOREIGN = "https://elsewhere.example/";
const credential = { username: "app", password: "secret" };
/**
 * Carries only the fields that a test names; the cast covers the rest of the library's event type.
 */
const event = <Event,>(nativeEvent: object) => ({ nativeEvent }) as Event;

const show = async (props?: Partial<WebPageProps>) => {
  const onMessage = jest.fn();
  await render(
    <WebPage
      uri={OWN}
      ownDomains={["skarvo.example"]}
      credential={credential}
      onMessage={onMessage}
      onStateChange={() => {}}
      renderFailure={() => <></>}
      {...props}
    />,
  );
  return onMessage;
};

const ask = async (url: string, isTopFrame = true) => {
  let answer: boolean | undefined;
  // Lets a render that the answer sets off finish, so that the next line of a test already sees
  // the new props.
  await act(async () => {
    const request = { url, isTopFrame } as Parameters<
      NonNullable<WebViewProps["onShouldStartLoadWithRequest"]>
    >[0];
    answer = mockView.props.onShouldStartLoadWithRequest?.(request);
  });
  return answer;
};

// The spy is made once for the whole module. Without this, calls of earlier tests would spoil the
// counts and the look at the first call.
beforeEach(() => mockView.injectJavaScript.mockClear());

test("a foreign page is only asked for once the credential has been taken away", async () => {
  await show();
  expect(mockView.props.basicAuthCredential).toEqual(credential);
  expect(await ask(`${OWN}/faq`)).toBe(true);
  // Only the top frame decides: a foreign frame inside the page may load at once.
  expect(await ask(FOREIGN, false)).toBe(true);

  // The first request is refused, the credential leaves the props, and the address goes into an
  // injected script. When the same address is asked for again, it may load.
  expect(await ask(FOREIGN)).toBe(false);
  expect(mockView.props.basicAuthCredential).toBeUndefined();
  expect(mockView.injectJavaScript).toHaveBeenCalledTimes(1);
  expect(mockView.injectJavaScript.mock.calls[0][0]).toContain(JSON.stringify(FOREIGN));
  expect(await ask(FOREIGN)).toBe(true);

  // The way back to an own page needs no such detour, and the credential returns with it.
  expect(await ask(OWN)).toBe(true);
  expect(mockView.props.basicAuthCredential).toEqual(credential);
});

test("a foreign first page never gets the credential; without one no page has to wait", async () => {
  await show({ uri: FOREIGN });
  expect(mockView.props.basicAuthCredential).toBeUndefined();

  await show({ credential: undefined });
  expect(await ask(FOREIGN)).toBe(true);
});

test("a message counts only when its sender and the page around it are own", async () => {
  const onMessage = await show();
  const send = (url: string, data: string) => mockView.props.onMessage?.(event({ url, data }));
  const arriveAt = (url: string) => mockView.props.onNavigationStateChange?.({ url } as never);

  // Sender and surrounding page are varied separately. The second message has a foreign sender,
  // the third is foreign in both, and the fourth has an own sender in a foreign page, so dropping
  // either check would let one through.
  send("https://www.skarvo.example", "own");
  send(FOREIGN, "foreign frame in an own page");
  arriveAt(FOREIGN);
  send(FOREIGN, "foreign");
  send(OWN, "own frame in a foreign page");
  arriveAt(OWN);
  send(OWN, "own again");
  expect(onMessage.mock.calls).toEqual([["own"], ["own again"]]);
});

test("a page counts as loaded once its progress is complete, and progress is no new page", async () => {
  const onStateChange = jest.fn();
  const onProgress = jest.fn();
  await show({ onStateChange, onProgress });
  for (const progress of [0.1, 0.8, 1]) {
    mockView.props.onLoadProgress?.(event({ url: OWN, progress }));
  }
  expect(onProgress.mock.calls.map(([{ loading }]) => loading)).toEqual([true, true, false]);
  expect(onStateChange).not.toHaveBeenCalled();
});

test("the library doesn't get to log the address of a page that fails", async () => {
  await show();
  // Only the presence of a handler matters here, not what it does.
  expect(mockView.props.onError).toBeDefined();
});

test("later scripts are guarded like the others, and telephone links leave the page", async () => {
  // Replaced so that the test opens no real link; it resolves because openURL gives a promise.
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const ref = createRef<WebPageHandle>();
  await show({ ref });

  ref.current?.injectJavaScript("answer(true)");
  // The guard has to return before the caller's script, so the pattern allows nothing but white
  // space between the two.
  expect(mockView.injectJavaScript.mock.calls[0][0]).toMatch(
    /if \(!isOwn\) return;\s*answer\(true\)/,
  );
  // False keeps the view from loading the address, which goes to the system instead.
  expect(await ask("tel:+4969000000")).toBe(false);
  expect(openURL).toHaveBeenCalledWith("tel:+4969000000");
});
