/*
 * Checks where the app goes when something reaches it from outside: a link, a pushed message, a
 * pressed notice or a change of connection. Events are fed in through simulateEvent, and the
 * result is mostly read from the path in the address bar. Timing matters as much as the target: an
 * event may have to wait for a sign-in or an open form, and must not act again after a later event
 * or a reload.
 */
import type { Page } from "@playwright/test";
import { simulateEvent } from "./phone";
import { logIn } from "./session";
import { expect, openScreen, pressBack, test } from "./walk";

/**
 * Reads the address at this instant without waiting, so callers poll it where a move may still be
 * under way. Characters such as "=" stay encoded, as "%3D".
 */
const currentPath = (page: Page) => new URL(page.url()).pathname;
const notificationCard = (page: Page) => page.getByTestId("notification-card");

test.describe("signed out", () => {
	test.use({ person: null });

	test("a link that starts the app opens its screen once, after the sign-in on the way", async ({
		page,
		business,
	}) => {
		// Encoding keeps the link's own "?" and "=" inside the link parameter, so they aren't read
		// as part of the page's address.
		await page.goto(`/?link=${encodeURIComponent("brisko://JobCreate?t=s3cret")}`);
		await logIn(page, business.email("maya"));
		await expect.poll(() => currentPath(page)).toBe("/HomeTab/JobCreate");

		// Later events, such as changed flags, don't open the link's screen again.
		await openScreen(page, "ManageTeam");
		await business.control("set", { flags: { tips_on_mobile: "on" } });
		for (const isConnected of [false, true]) await simulateEvent(page, "network", { isConnected });
		await simulateEvent(page, "link arrived", "brisko://Unknown");
		await simulateEvent(page, "link arrived", "brisko://Login");
		// Nothing is expected to happen, so the test waits a while first; a wrong move that came
		// late would otherwise be missed.
		await page.waitForTimeout(1500);
		expect(currentPath(page)).toBe("/MoreTab/ManageTeam");
		// A link to a known screen still works after the two that were passed over, which shows
		// that the app had not just stopped listening.
		await simulateEvent(page, "link arrived", "brisko://SmsConversationList");
		await expect.poll(() => currentPath(page)).toBe("/HomeTab/SmsConversationList");
	});
});

test("a pushed message waits until the form is closed, and leads to its quote and back", async ({
	page,
}) => {
	const push = (title: string, encodedId: string) =>
		simulateEvent(page, "push", {
			notification: { title, body: "Harriet Bloom approved it" },
			data: { type: "Client Approved Quote", resource: "quotes", encodedId },
		});
	await page.goto("/");
	await openScreen(page, "TwoFactorAuthenticationSetupView");
	await expect(page.getByText("Mobile phone number")).toBeVisible();
	await push("Quote 1", "MQ==");
	await push("Quote 2", "Mg==");
	// Both messages arrive while the form is open, and neither may cover it. Once it is closed,
	// the card shows the later one.
	await expect(notificationCard(page)).toBeHidden();
	await pressBack(page);
	await expect(notificationCard(page)).toContainText("Quote 2");
	await notificationCard(page).getByRole("button", { name: "View" }).click();
	await expect(notificationCard(page)).toBeHidden();
	expect(currentPath(page)).toBe("/HomeTab/QuoteView/Mg%3D%3D");
	await pressBack(page);
	await expect.poll(() => currentPath(page)).toBe("/HomeTab");

	// The first notice is in the notification centre. Pressing it restarts the app, and acts once.
	await openScreen(page, "Outside World");
	await expect(page.getByRole("button", { name: "Press Quote 1" })).toBeVisible();
	const { id } = await page.evaluate(() =>
		JSON.parse(localStorage.getItem("notices:displayed") ?? "[]").at(0),
	);
	// The wait for the load is set up before the press, or a quick restart could be missed. The
	// restart can also cut off the call that caused it, so that call's failure is ignored.
	await Promise.all([
		page.waitForEvent("load"),
		simulateEvent(page, "notice pressed", { id, isClosed: true }).catch(() => undefined),
	]);
	await expect.poll(() => currentPath(page)).toBe("/HomeTab/QuoteView/MQ%3D%3D");
	await page.getByRole("tab", { name: "More" }).click();
	// A press that was still remembered would open the quote again after this reload, instead of
	// staying on the More tab.
	await page.reload();
	await expect(page.getByRole("tab", { name: "More" })).toBeVisible();
	expect(currentPath(page)).toBe("/MoreTab");
});

test("the offline banner keeps its time on every screen, says what works, and leaves no gap behind", async ({
	page,
}) => {
	await page.clock.install({ time: new Date("2026-05-04T15:12:00Z") });
	await page.goto("/");
	const tabs = page.getByRole("tab", { name: "Schedule" });
	await expect(tabs).toBeVisible();
	const screenTitle = page.getByText("Home").first();
	// Measured before the banner exists and compared at the end, when the test is back on Home; a
	// strip of space left by the banner would move the title down.
	const titlePosition = await screenTitle.boundingBox();
	await simulateEvent(page, "network", { isConnected: false });
	await page.clock.runFor(5000);
	const offlineBanner = page.getByText(/^Offline since/);
	await expect(offlineBanner).toBeVisible();
	const bannerText = await offlineBanner.textContent();
	// A minute passes before each tab, so by Home three have gone by. A banner that took its time
	// from the moment a screen is drawn would show a different text.
	for (const name of ["Timesheet", "More", "Home"]) {
		await page.clock.runFor(60_000);
		await page.getByRole("tab", { name }).click();
		await expect(offlineBanner).toHaveText(String(bannerText));
	}
	await offlineBanner.click();
	await expect(page.getByText("Working offline")).toBeVisible();
	await page.getByRole("button", { name: "Continue" }).click();
	// The page's timers are driven by the installed clock, so time is run forward here to let them
	// fire.
	await page.clock.runFor(1000);
	await simulateEvent(page, "network", { isConnected: true });
	await page.clock.runFor(5000);
	await expect(offlineBanner).toBeHidden();
	expect(await screenTitle.boundingBox()).toEqual(titlePosition);
});

test("a message about an assessment that was deleted says that it isn't there any more", async ({
	page,
}) => {
	await page.goto("/");
	await expect(page.getByRole("tab", { name: "More" })).toBeVisible();
	const data = { resource: "assessment", encodedId: btoa("999999") };
	await simulateEvent(page, "notice from afar", { id: "gone", title: "Assessment", data });
	// The press carries only the id. The resource and its encodedId have to be found from the
	// notice that came in just before.
	await simulateEvent(page, "notice pressed", { id: "gone" });
	await expect(page.getByText("This isn't there any more.")).toBeVisible();
});
