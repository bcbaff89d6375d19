/*
 * Requests the website's pages straight from a sandbox, without a port, and checks their status,
 * links, language and password protection. The helper makes a new sandbox for each request,
 * whereas the last test keeps one, since its PATCH must reach the same instance as the requests
 * after it.
 */
import { createSandbox } from "../../createSandbox";
import { pageAddresses } from "./pageAddresses";

const open = async (path: string, headers?: Record<string, string>) => {
  const response = await createSandbox().request(path, { headers });
  return { status: response.status, text: await response.text() };
};

/**
 * The table is nested by page and language; flattened, it gives one test for each address.
 */
const addresses = Object.values(pageAddresses).flatMap((byLanguage) => Object.values(byLanguage));

test.each(addresses)("%s is there, and so is every page it links to", async (address) => {
  const { status, text } = await open(`/website${address}`);
  expect(status).toBe(200);

  // Only paths from the root count, so external links and fragments are left out.
  const links = [...text.matchAll(/href="(\/[^"]+)"/g)].map(([, link]) => String(link));
  // Without this, a page with no links would pass the next check on an empty list.
  expect(links.length).toBeGreaterThan(5);
  // Links that a page repeats are opened once.
  const answers = await Promise.all([...new Set(links)].map((link) => open(link)));
  expect(answers.filter((answer) => answer.status !== 200)).toEqual([]);
});

test("an unknown page says so in the language of its address", async () => {
  expect(await open("/website/de/nirgendwo")).toMatchObject({
    status: 404,
    text: expect.stringContaining('lang="de"'),
  });
  for (const market of ["us", "en"]) {
    const { text } = await open(`/website/${market}/help-contact/faq.jsp`);
    expect(text).toContain("Help and contact");
  }
  expect((await open("/website/en/check-in")).status).toBe(200);
});

test("credentials in the configuration close the website to everybody else", async () => {
  const sandbox = createSandbox();
  const body = JSON.stringify({ basic_auth_user: "app", basic_auth_password: "secret" });
  await sandbox.request("/sandbox/config", { method: "PATCH", body });

  const statusWith = async (headers?: Record<string, string>) =>
    (await sandbox.request("/website/eu", { headers })).status;
  expect(await statusWith()).toBe(401);
  expect(await statusWith({ Authorization: `Basic ${btoa("app:wrong")}` })).toBe(401);
  expect(await statusWith({ Authorization: `Basic ${btoa("app:secret")}` })).toBe(200);
});
