/*
 * Lets the service fail at the start and checks that the app recovers without the user's help.
 * `failFirstRequests` steps between page and service before the first load, and the test then
 * visits the tabs listed for each person and waits for a text that shows the tab has its data.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./walk";

/** The service fails the first requests of each operation: one more than the app retries silently. */
async function failFirstRequests(page: Page) {
	const failures = new Map<string, number>();
	// The 503 carries an allow-origin header because the browser would otherwise hide the status
	// from the app and report a network error.
	await page.route(`${process.env.SERVICE}/api/graphql`, (route) => {
		// The body may be one operation or a batch of them; `flat` makes a list of either.
		const operations = [route.request().postDataJSON()].flat();
		// The counts 0, 1 and 2 fail and the fourth request passes. Mutations are counted but
		// don't fail by themselves, though a batch with one failing query fails as a whole.
		const isFailing = ({ operationName, query }: { operationName: string; query: string }) => {
			const count = failures.get(operationName) ?? 0;
			failures.set(operationName, count + 1);
			return count < 3 && query.trimStart().startsWith("query");
		};
		// Counts each operation, even after one that fails.
		return operations.map(isFailing).includes(true)
			? route.fulfill({ status: 503, headers: { "access-control-allow-origin": "*" } })
			: route.continue();
	});
}

const people = [
	{
		person: "maya",
		tabs: {
			Home: "Business health",
			Schedule: "Crew meeting",
			Timesheet: "Clock In",
			Search: "Recently active",
			More: "Payments",
		},
	},
	{ person: "ben", tabs: { Home: "Clock In", Schedule: "Crew meeting", More: "Profile" } },
	{
		person: "flora",
		tabs: { Quotes: "Playground sod", Jobs: "Weekly lawn care", Clients: "Peter Novak" },
	},
	{ person: "pete", tabs: { Home: "Collect payment", Clients: "Peter Novak" } },
];

for (const { person, tabs } of people)
	test.describe(person, () => {
		test.use({ person });

		test("after a bad start each tab loads by itself", async ({ page }) => {
			await failFirstRequests(page);
			await page.goto("/");
			// Meanwhile no half-loaded app shows.
			await expect(page.getByText(/^Something went wrong/)).toBeVisible();
			// With the tabs absent, nobody can walk into screens whose data hasn't come.
			await expect(page.getByRole("tab")).toHaveCount(0);
			for (const [tab, text] of Object.entries(tabs)) {
				await page.getByRole("tab", { name: tab, exact: true }).click();
				const tabContent = page.getByText(text).filter({ visible: true });
				// The queries of a tab first sent here have their own failures still ahead, hence
				// the long wait.
				await expect(tabContent.first()).toBeVisible({ timeout: 20_000 });
				const errorText = page.getByText(/went wrong|unexpected error|could not|can't be/i);
				await expect(errorText.filter({ visible: true })).toHaveCount(0);
			}
		});
	});
