import type { Page } from "@playwright/test";
import { expireToken, prepareAnswer, recordTexts, setNetwork, startOffline } from "./phone";
import { fillInLogin, logIn, PASSWORD } from "./session";
import { expect, openScreen, test } from "./walk";

test.use({ person: null });
test.beforeEach(({ business }) => business.control("reset"));

const landingLogInButton = (page: Page) => page.getByTestId("TSL-LandingLogIn-Button");
const submitButton = (page: Page) => page.getByRole("button", { name: "Log In", exact: true });
const appTabs = (page: Page) => page.getByRole("tab");
const alertDialogs = (page: Page) => page.getByRole("alertdialog");

async function signIn(page: Page, email: string) {
	await logIn(page, email);
	await expect(appTabs(page).first()).toBeVisible();
}

const readStorage = (page: Page): Promise<Record<string, string>> =>
	page.evaluate(() => ({ ...localStorage }));

/** Records all that the page shows, however briefly, from its first frame. */
const recordPageTexts = (page: Page) =>
	page.addInitScript(() => {
		const seen = new Set<string>();
		Object.assign(globalThis, { seenTexts: seen });
		const look = () => {
			seen.add(document.getElementById("root")?.textContent ?? "");
			requestAnimationFrame(look);
		};
		look();
	});
const loadPageTexts = (page: Page): Promise<string> =>
	page.evaluate(() => [...(globalThis as unknown as { seenTexts: Set<string> }).seenTexts].join());

test("on a shared phone nothing of the first user is left for the second", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await signIn(page, business.email("maya"));
	for (const tab of await appTabs(page).all()) await tab.click();
	// The last entry that her first minutes store.
	await expect.poll(() => readStorage(page)).toHaveProperty(["brisko:@lastReviewEligibleCheck"]);

	await business.control("fail", {
		operation: "POST /tokens/refresh",
		kind: "status",
		status: 401,
	});
	await expireToken(page);
	await page.reload();
	await expect(landingLogInButton(page)).toBeVisible();
	await page.goBack();
	await expect(page).toHaveURL(/\/Landing$/);
	await business.control("heal");
	const remainingStorage = await readStorage(page);
	expect(JSON.stringify(remainingStorage)).not.toMatch(/maya|okafor|greenfield/i);
	// Ignores whose schedule she saw, which isn't always stored.
	const keys = Object.keys(remainingStorage).filter((key) =>
		/^brisko( secret)?:(?!.*:schedule$)/.test(key),
	);
	expect(keys.sort()).toEqual([
		// A review is asked for once a day, and what was offered once isn't offered again.
		"brisko:@lastReviewEligibleCheck",
		"brisko:@onboarding",
		"brisko:advancedLoggingEnabled",
		"brisko:app locale language key",
		// Which of Home's first tasks the user has done, so that they aren't suggested again.
		expect.stringMatching(/^brisko:dismissed-tryZuDesktop-/),
		expect.stringMatching(/^brisko:hasClickedScheduleSetupTask-/),
		// Whether she is clocked in, under her id.
		expect.stringMatching(/^brisko:localCache:\d+:\d+:TimeSheetClockedInState$/),
		"brisko:pushTopics",
		"brisko:remoteConfig:lastAppVersionSeen",
	]);

	await recordPageTexts(page);
	await page.reload();
	const loadSeenTabs = await recordTexts(page, "[role=tablist]");
	await signIn(page, business.email("ben"));
	await page.waitForTimeout(500);
	expect(await loadSeenTabs()).toHaveLength(1);
	expect(await loadPageTexts(page)).not.toMatch(/maya|okafor/i);
	expect(JSON.parse((await readStorage(page))["brisko:@user"] ?? "")).toMatchObject({
		firstName: "Ben",
		admin: false,
	});
});

test("an expired token doesn't sign the user out offline, and is renewed once", async ({
	page,
	context,
	business,
}) => {
	await page.goto("/");
	await signIn(page, business.email("ben"));
	const tabNamesBefore = await appTabs(page).allTextContents();
	await expireToken(page);
	await page.close();

	const restartedPage = await context.newPage();
	await startOffline(restartedPage);
	await context.route(`${process.env.SERVICE}/**`, (route) => route.abort());
	await recordPageTexts(restartedPage);
	await restartedPage.goto("/");
	await expect(appTabs(restartedPage)).toHaveText(tabNamesBefore);
	expect(await loadPageTexts(restartedPage)).not.toMatch("Sign Up Free");

	await setNetwork(restartedPage, true);
	await openScreen(restartedPage, "ManageTeam");
	await expect(restartedPage.getByText("Dana Whitehorse")).toBeVisible();
	expect(await business.control("log", { operation: "POST /tokens/refresh" })).toHaveLength(1);
	await expect(appTabs(restartedPage)).toHaveText(tabNamesBefore);
});

test("two presses on a slow login send one request, and a refused login keeps what was typed", async ({
	page,
	business,
}) => {
	const loadLoginAttempts = () => business.control("log", { operation: "POST /tokens" });
	await page.goto("/");
	await landingLogInButton(page).click();
	await business.control("fail", { operation: "*", kind: "delay", ms: 1000 });
	await fillInLogin(page, business.email("flora"), "wrong ");
	await submitButton(page).dblclick();
	await expect(page.getByText("Invalid username or password.")).toBeVisible();
	expect(await loadLoginAttempts()).toHaveLength(1);

	await expect(page.getByTestId("LoginEmail")).toHaveValue(business.email("flora"));
	await page.getByTestId("LoginPassword").fill(PASSWORD);
	const loadSeenTabs = await recordTexts(page, "[role=tablist]");
	await page.getByTestId("LoginPassword").press("Enter");
	await expect(page.getByText("Invalid username or password.")).toBeHidden();
	await expect(appTabs(page).first()).toBeVisible({ timeout: 15_000 });
	await expect(alertDialogs(page)).toHaveCount(0);
	expect(await loadLoginAttempts()).toHaveLength(2);
	await page.waitForTimeout(2500);
	expect(await loadSeenTabs()).toEqual(["QuotesScheduleJobsInvoicesClientsMore"]);
});

test.describe("a login says what is wrong after", () => {
	const refusals = [
		{
			fault: { kind: "status", status: 403, body: { message: "This account is blocked" } },
			text: "This account is blocked",
		},
		{
			fault: { kind: "status", status: 500 },
			text: "Something went wrong. Please try again later.",
		},
		{ fault: { kind: "dropBefore" }, text: "Something went wrong. Please try again later." },
		{
			fault: { kind: "answer", body: {} },
			text: "An error has occurred, please try again later",
		},
		{
			operation: "FlagsAndExperiments",
			fault: { kind: "status", status: 500 },
			text: "An error has occurred, please try again later",
		},
		{
			operation: "account",
			fault: { kind: "status", status: 500 },
			text: "An error has occurred, please try again later",
		},
	];
	for (const { operation = "POST /tokens", fault, text } of refusals)
		test(`${operation} ${JSON.stringify(fault)}`, async ({ page, business }) => {
			await page.goto("/");
			await landingLogInButton(page).click();
			// A query is sent once more before its failure shows.
			const times = operation.startsWith("POST") ? 1 : 2;
			await business.control("fail", { operation, ...fault, times });
			await fillInLogin(page, business.email("maya"));
			await submitButton(page).click();
			await expect(page.getByText(text)).toBeVisible();
			await expect(page.getByTestId("LoginPassword")).toHaveValue(PASSWORD);
			expect(JSON.stringify(await readStorage(page))).not.toMatch(/maya|secret:@/i);
			await submitButton(page).click();
			await expect(appTabs(page).first()).toBeVisible();
		});
});

test("two tabs that renew their token at once both stay signed in, and follow a change of person", async ({
	page,
	context,
	business,
}) => {
	await page.goto("/");
	await signIn(page, business.email("maya"));
	const otherTab = await context.newPage();
	await otherTab.goto("/");
	await expireToken(page);
	await Promise.all([page.reload(), otherTab.reload()]);
	for (const tab of [page, otherTab]) {
		// The browser renders a background tab once a second.
		await tab.bringToFront();
		await openScreen(tab, "ManageTeam");
		await expect(tab.getByText("Dana Whitehorse")).toBeVisible();
	}

	await business.control("fail", {
		operation: "POST /tokens/refresh",
		kind: "status",
		status: 401,
	});
	await page.bringToFront();
	// Each tab stores the renewed token a second later.
	await page.waitForTimeout(1000);
	await expireToken(page);
	await page.reload();
	await expect(landingLogInButton(page)).toBeVisible();
	await expect(landingLogInButton(otherTab)).toBeVisible();
	await business.control("heal");
	await signIn(page, business.email("ben"));
	await expect(appTabs(otherTab).first()).toBeVisible();
	await expect(appTabs(otherTab)).toHaveText(await appTabs(page).allTextContents());
});

test.describe("the identity provider", () => {
	const WHO_SIGNS_IN = "who signs in at the identity provider?";
	const enableIdentityProvider = (page: Page, ...switches: string[]) =>
		page.addInitScript((names) => {
			for (const name of names) localStorage.setItem(`developer settings:${name}`, "true");
		}, switches);

	test("shows no error when cancelled, and without a browser the app's own form opens once", async ({
		page,
	}) => {
		await enableIdentityProvider(page, "AUTH0_ENABLED");
		await page.goto("/");
		await landingLogInButton(page).click();
		await page.getByRole("button", { name: "Cancel" }).click();
		await expect(page.getByRole("button", { name: "Sign Up Free" })).toBeEnabled();
		await expect(alertDialogs(page)).toHaveCount(0);

		await prepareAnswer(page, WHO_SIGNS_IN, "No Browser");
		await landingLogInButton(page).click();
		await expect(page.getByTestId("LoginEmail")).toBeVisible();
		await page.getByTestId("headerBackButton").click();
		await expect(landingLogInButton(page)).toBeVisible();
		await page.waitForTimeout(500);
		await expect(page.getByTestId("LoginEmail")).toBeHidden();
	});

	test("provides the tokens for the whole session, until it refuses to renew them", async ({
		page,
		business,
	}) => {
		await enableIdentityProvider(page, "AUTH0_ENABLED", "AUTH0_TOKENS_ENABLED");
		await page.goto("/");
		await prepareAnswer(page, WHO_SIGNS_IN, { login: business.email("maya"), password: PASSWORD });
		await landingLogInButton(page).click();
		await expect(appTabs(page).first()).toBeVisible();
		await page.reload();
		await openScreen(page, "ManageTeam");
		await expect(page.getByText("Dana Whitehorse")).toBeVisible();

		await prepareAnswer(page, "does the identity provider renew the sign-in?", false);
		await openScreen(page, "VisitView 1");
		await expect(landingLogInButton(page)).toBeVisible();
		expect(JSON.stringify(await readStorage(page))).not.toMatch(/maya|identity:credentials/i);
	});
});

test("signing in with Google can be cancelled, can fail, and works", async ({ page, business }) => {
	const chooseGoogleAccount = (account?: string) =>
		prepareAnswer(page, "which Google account?", account);
	const googleButton = page.getByRole("button", { name: "Log In With Google" });
	await page.goto("/");
	await landingLogInButton(page).click();
	await page.getByTestId("LoginEmail").fill("half typed");

	await chooseGoogleAccount(undefined);
	await googleButton.click();
	await expect(page.getByText("Log In With Google Failed")).toHaveCount(0);
	await chooseGoogleAccount("error");
	await googleButton.click();
	await expect(page.getByText("Log In With Google Failed. Please try again later.")).toBeVisible();
	await expect(page.getByTestId("LoginEmail")).toHaveValue("half typed");

	const [person] = (await business.control("records", { type: "User" })).filter(
		({ email }: { email: { raw: string } }) => email.raw === business.email("maya"),
	);
	const googleId = Buffer.from(business.email("maya")).toString("hex");
	await business.control("update", { id: person.id, fields: { googleId } });
	await chooseGoogleAccount(business.email("maya"));
	await googleButton.click();
	await expect(appTabs(page).first()).toBeVisible();
});
