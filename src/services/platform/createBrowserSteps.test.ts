/*
 * Plays presses of the browser's buttons against a small imitation of its history and a model app
 * that is just a number of open screens. Most checks compare the app's depth with the history's
 * index, which should agree once all journeys have ended.
 */
import { createBrowserSteps } from "./createBrowserSteps.web";

/** A browser's history, whose journeys end later, as real ones do. */
const createBrowser = () => {
  // The first entry has no step, as on a freshly loaded page, and is read as position 0.
  const entries: { step?: number }[] = [{}];
  let index = 0;
  let onPopState = () => {};
  const history = {
    get state() {
      return entries[index];
    },
    pushState: (state: object) => {
      // Pushing drops the entries ahead, as browsers do.
      entries.splice(index + 1, Number.POSITIVE_INFINITY, state);
      index += 1;
    },
    go: (delta: number) => {
      // The delay makes popstate arrive after go has returned, so the code has to wait for it.
      setTimeout(() => {
        // A journey beyond either end does nothing and sends no popstate.
        if (!entries[index + delta]) return;
        index += delta;
        onPopState();
      });
    },
  };
  const press = (delta: number) => {
    history.go(delta);
    jest.runAllTimers();
  };
  return {
    window: {
      history,
      addEventListener: (_: string, listener: () => void) => {
        // Keeps the latest listener only, so a second startApp replaces the first, like a reload.
        onPopState = listener;
      },
    } as unknown as Window,
    press,
    getIndex: () => index,
  };
};

/** An app with as many screens above the first as `depth` says. */
const startApp = (browser: ReturnType<typeof createBrowser>) => {
  const app = { depth: 0, isGuarded: false, onRefused: () => {}, open: (_: number) => {} };
  const steps = createBrowserSteps(browser.window);
  steps.setScreens({
    countSteps: () => app.depth,
    goBack: () => {
      if (app.isGuarded) app.onRefused();
      else app.depth -= 1;
    },
  });
  app.open = (depth) => {
    app.depth = depth;
    steps.update();
    jest.runAllTimers();
  };
  return { app, steps };
};

beforeEach(() => jest.useFakeTimers());

test("every press goes back one screen, and the last one leaves the app", () => {
  const browser = createBrowser();
  const { app } = startApp(browser);
  app.open(3);
  browser.press(-1);
  expect([app.depth, browser.getIndex()]).toEqual([2, 2]);

  app.open(0);
  expect(browser.getIndex()).toBe(0);
  app.open(1);
  browser.press(-1);
  expect([app.depth, browser.getIndex()]).toEqual([0, 0]);
});

test("one press is one step even when the browser skips entries; forward leads nowhere", () => {
  const browser = createBrowser();
  const { app } = startApp(browser);
  app.open(3);
  // The browser lands on 1, but one screen closes, from 3 to 2, so the code travels forward to 2.
  browser.press(-2);
  expect([app.depth, browser.getIndex()]).toEqual([2, 2]);
  // Entry 3 still exists; the app has only two steps, so the code goes back to 2.
  browser.press(1);
  expect([app.depth, browser.getIndex()]).toEqual([2, 2]);
});

test("a refused step stays possible, and the question about it takes the next press", () => {
  const browser = createBrowser();
  const { app, steps } = startApp(browser);
  const question: { onBack: () => void } = { onBack: () => steps.removeLayer(question) };
  app.onRefused = () => steps.addLayer(question);
  app.open(1);
  app.isGuarded = true;

  // A refused press returns to 1 and adds an entry for the question, giving 2; the next press
  // closes the question and stays at 1.
  for (const expectedIndex of [2, 1, 2, 1]) {
    browser.press(-1);
    expect([app.depth, browser.getIndex()]).toEqual([1, expectedIndex]);
  }
  app.isGuarded = false;
  browser.press(-1);
  expect([app.depth, browser.getIndex()]).toEqual([0, 0]);
});

test("after a reload the steps of the screens that were open are gone", () => {
  const browser = createBrowser();
  startApp(browser).app.open(2);
  // The new start finds step 2 in the history but no screens, and so travels back by two.
  startApp(browser);
  jest.runAllTimers();
  expect(browser.getIndex()).toBe(0);
});
