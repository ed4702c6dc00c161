/*
 * Checks that the app can be used without seeing or touching it. One test walks through the main
 * screens and collects the visible controls that lack a name; the other follows the focus from the
 * week strip into the rest of the schedule.
 */
import type { Page } from "@playwright/test";
import { expect, openScreen, test } from "./walk";

/** Elements that can be pressed or filled in, but have no name for a screen reader. */
const findNameless = (page: Page) =>
	page.evaluate(() =>
		[
			...document.querySelectorAll<HTMLElement>(
				"[tabindex='0'], a, button, input, select, textarea",
			),
		]
			.filter((element) => element.checkVisibility({ checkVisibilityCSS: true }))
			.filter((element) => !element.closest("[aria-hidden=true], [inert]"))
			.filter((element) => {
				const isField = element.matches("input, select, textarea");
				// What is typed into a field isn't part of its text content, so its placeholder
				// counts instead.
				const words = isField ? element.getAttribute("placeholder") : element.textContent;
				// Blank names count as missing. Only `aria-label` and these words are considered,
				// so a control named by other means, such as an image's alternative text, is
				// reported too.
				return !(element.ariaLabel || words)?.trim();
			})
			.map((element) => element.outerHTML.slice(0, 300)),
	);

test("everything that can be pressed on the main screens has a name", async ({
	page,
	business,
}) => {
	await page.goto("/");
	// The sign is a text that proves the screen has loaded. Without waiting for it, a blank screen
	// would pass.
	const screens: [route: string, record: string | undefined, sign: string | RegExp][] = [
		["HomeTab", undefined, "This week"],
		["SCHEDULETab", undefined, "Maya Okafor"],
		["TimesheetTab", undefined, "Tracked time"],
		["SearchTab", undefined, "Recently active"],
		["SmsConversationList", undefined, "The gate code is 4711"],
		["ClientView", "Client", "Contact details"],
		["VisitView", "Visit", /^Visit for/],
		["JobView", "Job", /^Job #/],
		["QuoteView", "Quote", /^Quote #/],
		["InvoiceView", "Invoice", /^Invoice for/],
		["JobCreate", undefined, "Client info"],
	];
	for (const [route, record, visibleText] of screens) {
		// Routes without a record type get an empty list, so `firstRecord` is undefined and the
		// bare route is opened.
		const [firstRecord] = record ? await business.control("records", { type: record }) : [];
		await openScreen(page, firstRecord ? `${route} ${firstRecord.id}` : route);
		await expect(page.getByText(visibleText).filter({ visible: true }).first()).toBeVisible();
		// Comparing with an empty list makes a failure print the offending markup, next to the
		// route.
		expect(await findNameless(page), route).toEqual([]);
	}
});

test("the keyboard passes a week's days on its way to the day's work", async ({ page }) => {
	await page.goto("/");
	await page.getByRole("tab", { name: "Schedule" }).click();
	const weekStrip = page.getByTestId("MiniWeekFlatList").filter({ visible: true });
	const days = weekStrip.getByRole("button");
	await expect(days).toHaveCount(7);
	await days.last().focus();
	await page.keyboard.press("Tab");
	await expect(weekStrip.locator(":focus")).toHaveCount(0);
	// The focus must have landed on something, not merely have left the strip.
	await expect(page.locator(":focus")).toHaveCount(1);
});
