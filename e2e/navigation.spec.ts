/*
 * Checks which screen, tab and address the app shows after a tab press, a Back, a reload or a
 * screen opened from outside through `openScreen`. The address is the main evidence, and
 * `aria-selected` tells which tab is active. Later steps depend on the history that earlier ones
 * built up, so their order within a test can't be changed. The loop at the end makes one test for
 * each person, who differ in the tabs they get.
 */
import type { Page } from "@playwright/test";
import { button, expect, openScreen, pressBack, test } from "./walk";

const findTab = (page: Page, name: string) => page.getByRole("tab", { name });

test("a new visit shows at once, and each Back shows the screen before it", async ({ page }) => {
	// Turns the first space into a slash, so "VisitView 1" must end the address as "/VisitView/1".
	// The `$` keeps visit 12 from passing for visit 1.
	const expectScreen = (screen: string) =>
		expect(page).toHaveURL(new RegExp(`/${screen.replace(" ", "/")}$`));
	await page.goto("/");
	await findTab(page, "Schedule").click();
	for (const screen of ["VisitView 1", "JobView 7", "VisitView 2", "VisitCreate 7"]) {
		await openScreen(page, screen);
		await expectScreen(screen);
	}
	// Opens a visit as the app does after saving a new one.
	await openScreen(page, "VisitView 3");
	// The saved visit takes the place of the form "VisitCreate 7". That is why the Backs below go
	// straight to "VisitView 2" and the form is not among them.
	await expectScreen("SCHEDULETab/VisitView 3");
	for (const screen of ["VisitView 2", "JobView 7", "VisitView 1"]) {
		await pressBack(page);
		await expectScreen(screen);
	}
	// After three Backs, one visit is left above the tab. The history must survive the reload, or
	// the next Back would have nowhere to go.
	await page.reload();
	await expectScreen("VisitView 1");
	await pressBack(page);
	await expect(page).toHaveURL(/\/SCHEDULETab$/);
});

test("a tab opens on its first screen, once, also when a push opened another of its screens", async ({
	page,
}) => {
	await page.goto("/");
	await findTab(page, "More").click();
	await openScreen(page, "MoneyManagementCardDetails 5");
	await findTab(page, "Home").click();
	await findTab(page, "More").click();
	// The second press must change nothing: no further screen may be put on top, which a visible
	// back button would reveal.
	await findTab(page, "More").click();
	await expect(page).toHaveURL(/\/MoreTab$/);
	await expect(page.getByTestId("headerBackButton").filter({ visible: true })).toHaveCount(0);

	await findTab(page, "Schedule").click();
	await openScreen(page, "TodaysAppointments");
	await expect(page).toHaveURL(/TodaysAppointments/);
	// The screen was opened while Schedule was active, yet Back leads to Home, since it counts as
	// one of Home's screens.
	await pressBack(page);
	await expect(findTab(page, "Home")).toHaveAttribute("aria-selected", "true");
	await expect(page).toHaveURL(/\/HomeTab$/);
});

test("a conversation opens without the tab bar, and Back leads to the tab before it", async ({
	page,
}) => {
	await page.goto("/");
	await findTab(page, "Schedule").click();
	await openScreen(page, "SmsConversation 4");
	await expect(page).toHaveURL(/SmsConversation/);
	await expect(findTab(page, "Home")).toBeHidden();
	await pressBack(page);
	await expect(findTab(page, "Schedule")).toHaveAttribute("aria-selected", "true");
	await expect(page).toHaveURL(/\/SCHEDULETab$/);
});

test("the list that Home asks for stays as it is after a form, until another tab is opened", async ({
	page,
}) => {
	const filteredListTitle = page.getByText("Recently active, “Requires Invoicing”");
	await page.goto("/");
	await page.getByText(/jobs to invoice$/).click();
	await expect(filteredListTitle).toBeVisible();
	await openScreen(page, "TaskCreate");
	await button(page, "Close").click();
	// Makes sure that the form is gone before the list is checked.
	await expect(page.getByLabel("Title")).toBeHidden();
	await expect(filteredListTitle).toBeVisible();
	await findTab(page, "Home").click();
	await findTab(page, "Search").click();
	// `exact` is needed because the filtered title begins with the same words and would match too.
	await expect(page.getByText("Recently active", { exact: true })).toBeVisible();
});

test("a screen that crashes says so, and the rest goes on", async ({ page, business }) => {
	// The answer is well formed, but its user has null for the name, email and phone. Drawing that
	// user is what makes the screen crash.
	const nodes = [{ __typename: "User", id: "MQ==", name: null, email: null, phone: null }];
	const body = { data: { users: { __typename: "UserConnection", nodes } } };
	await business.control("fail", { operation: "usersList", kind: "answer", body });
	await page.goto("/");
	await openScreen(page, "ManageTeam");
	await expect(page.getByText("Something went wrong")).toBeVisible();
	await page.getByRole("button", { name: "Back to Home" }).click();
	await expect(findTab(page, "Home")).toHaveAttribute("aria-selected", "true");
	await expect(page.getByText("Something went wrong")).toBeHidden();
	await findTab(page, "More").click();
	await expect(page).toHaveURL(/\/MoreTab$/);
});

for (const { person, names } of [
	{ person: "ben", names: ["Home", "Schedule", "Timesheet", "More"] },
	{ person: "flora", names: ["Quotes", "Schedule", "Jobs", "Invoices", "Clients", "More"] },
	{ person: "pete", names: ["Home", "Clients", "Payments"] },
]) {
	test.describe(() => {
		// `test.use` holds for its whole describe block, so each person needs a block of their
		// own.
		test.use({ person });

		test(`${person} has their own tabs, also from the first frame of a start without a network`, async ({
			page,
		}) => {
			const loadTabNames = () =>
				page.getByRole("tab").evaluateAll((tabs) => tabs.map((findTab) => findTab.ariaLabel));
			await page.goto("/");
			// This first start with a network has to finish, because the start below can only draw
			// its tabs from what the app kept.
			await expect.poll(loadTabNames).toEqual(names);

			// Only requests to the API fail. The app's own files still load, so the page can
			// start.
			await page.route(/\/api\//, (route) => route.abort());
			// Runs before the page's own scripts at the next load, so it sees the tab bar from its
			// first frame.
			await page.addInitScript(() => {
				const seen = new Set<string>();
				Object.assign(globalThis, { seen });
				const look = () => {
					const tabs = [...document.querySelectorAll("[role=tab]")].map(
						(findTab) => findTab.ariaLabel,
					);
					// Frames without tabs are left out. The others are kept as one string per
					// distinct tab bar, such as "Home,Clients,Payments" for pete.
					if (tabs.length) seen.add(tabs.join());
					requestAnimationFrame(look);
				};
				look();
			});
			await page.reload();
			await expect.poll(loadTabNames).toEqual(names);
			const seen = await page.evaluate(() => [
				...(globalThis as unknown as { seen: Set<string> }).seen,
			]);
			// Exactly one entry means that no other set of tabs was shown, not even for a single
			// frame.
			expect(seen).toEqual([names.join()]);
		});
	});
}
