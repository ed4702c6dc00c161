import type { Page } from "@playwright/test";
import { expect, test } from "./walk";

const clock = (page: Page) => page.getByRole("button", { name: /^Clock (In|Out)$/ });

test("clocked in offline, the app is killed and comes back online: one entry, with the time of the press", async ({
	page,
	context,
	business,
}) => {
	await page.goto("/");
	await page.getByRole("tab", { name: "Timesheet" }).click();
	await expect(clock(page)).toHaveText("Clock In");
	await context.setOffline(true);
	const before = new Date().toISOString();
	await clock(page).click();
	const after = new Date().toISOString();
	await expect(clock(page)).toHaveText("Clock Out");
	await expect(page.getByLabel("Active Timer Indicator", { exact: true })).toBeVisible();
	await expect(page.getByText("Not sent yet")).toBeVisible();
	await page.screenshot({ path: "/tmp/w/offline/clocked-in.png" });

	await page.close();
	await context.setOffline(false);
	const restarted = await context.newPage();
	await restarted.goto("/");
	await restarted.getByRole("tab", { name: "Timesheet" }).click();
	await expect(clock(restarted)).toHaveText("Clock Out");
	const entries = async () =>
		(await business.tell("records", { type: "TimeSheetEntry" })).filter(
			(entry: { startAt: string }) => entry.startAt >= before,
		);
	await expect.poll(entries, { timeout: 15_000 }).toHaveLength(1);
	const [entry] = await entries();
	expect(entry.startAt <= after).toBe(true);
	await expect(restarted.getByTestId("runningClock")).toBeVisible();
	await restarted.screenshot({ path: "/tmp/w/offline/restarted.png" });
});
