/*
 * Fetches a text bundle from the sandbox in two languages, then shows that a malformed answer
 * reaches the caller as it came.
 */
import { connectSandbox } from "../testing/connectSandbox";
import { optimizelyApiClient } from "./optimizelyApiClient";

const params = { bundle: "MOBILE" };

test("asks for the bundle in a language and takes whatever answer comes", async () => {
  const sandbox = await connectSandbox();
  const getBundle = (language: string) =>
    optimizelyApiClient.getApilocalizationbundlesBundle({
      params,
      headers: { "Accept-Language": language },
    });

  expect(JSON.stringify(await getBundle("de-DE"))).toContain('"close":"Schließen"');
  expect(JSON.stringify(await getBundle("en-US"))).toContain('"close":"Close"');
  const [request] = await sandbox.takeRequests();
  // The call names no format, so this one comes from the endpoint's default.
  expect(request).toMatchObject({
    path: "/content/api/localization/bundles/MOBILE",
    query: { format: "jsl10n" },
  });

  // A string where groups belong fits neither declared shape, yet the call resolves.
  await sandbox.scriptAnswers({ path: "/content", body: { MOBILE: "broken" } });
  await expect(getBundle("en-US")).resolves.toEqual({ MOBILE: "broken" });
});
