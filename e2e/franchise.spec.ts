import type { Page } from "@playwright/test";
import { setNetwork } from "./phone";
import { controlRequest } from "./session";
import { button, expect, test } from "./walk";

test.use({ person: "tom" });

const openTab = (page: Page, name: string) => page.getByRole("tab", { name }).click();
const chooseFranchise = async (page: Page, name: string) => {
	await openTab(page, "More");
	await page.getByRole("button", { name: "Switch franchise" }).click();
	await page.getByRole("button", { name }).first().click();
};

/** Queued writes are sent first; that fails, and the user switches anyway. */
async function switchDespiteWaitingWrites(page: Page) {
	await expect(page.getByText(/is sent first:\nClock In, /)).toBeVisible();
	await page.getByRole("button", { name: "Switch", exact: true }).click();
	await expect(page.getByText(/waits on this phone until/)).toBeVisible({ timeout: 20_000 });
	await page.getByRole("button", { name: "Switch", exact: true }).click();
}

test("a failed switch changes nothing in the old business, and unsent hours reach the one they belong to", async ({
	page,
	business,
}) => {
	const branchId = `branch-meridian-${business.email("").split(/[+@]/)[1]}`;
	const controlBranch = (action: string, details: object) =>
		controlRequest(`/control/${action}`, { business: branchId, ...details });
	await page.goto("/");
	await openTab(page, "Timesheet");
	await setNetwork(page, true, "ClockIn");
	await page.getByRole("button", { name: "Clock In" }).filter({ visible: true }).click();
	await expect(page.getByText("Not sent yet")).toBeVisible();

	await controlBranch("fail", { operation: "account", kind: "status", status: 500, times: 2 });
	await chooseFranchise(page, "Greenfield Treasure Valley");
	await switchDespiteWaitingWrites(page);
	await expect(page.getByText("Error switching franchises, please try again.")).toBeVisible();
	await expect(page.getByText("Currently in Greenfield Lawn & Garden")).toBeVisible();

	await page.getByRole("button", { name: "Greenfield Treasure Valley" }).first().click();
	await switchDespiteWaitingWrites(page);
	await expect(page.getByText("You're now in Greenfield Treasure Valley")).toBeVisible();
	await expect(page.getByText(/Meridian, Idaho/)).toBeVisible();
	await page.getByRole("button", { name: "OK" }).click();
	await openTab(page, "Search");
	await expect(page.getByText("Abigail Stone")).toBeVisible();
	await openTab(page, "Timesheet");
	await expect(page.getByText("No time entries for today")).toBeVisible();
	await setNetwork(page, true);

	await openTab(page, "More");
	await page.getByRole("button", { name: "Switch franchise" }).click();
	await expect(
		page.getByRole("button", { name: /Treasure Valley, .*Meridian, Idaho/ }),
	).toHaveCount(1);
	await page.getByRole("button", { name: "Greenfield Lawn & Garden" }).first().click();
	await openTab(page, "Timesheet");
	await expect(page.getByText("Stop Timer")).toBeVisible();
	await expect
		.poll(() => business.control("log", { operation: "ClockIn" }), { timeout: 40_000 })
		.toHaveLength(1);
	expect(await controlBranch("log", { operation: "ClockIn" })).toEqual([]);
});

test("a switch that the end of the app or a dead connection interrupts leaves the user in the old business", async ({
	page,
	business,
}) => {
	const branchId = `branch-meridian-${business.email("").split(/[+@]/)[1]}`;
	const stallRequests = (name: string, operation: string) =>
		controlRequest("/control/fail", { business: name, operation, kind: "delay", ms: 60_000 });
	const businessId = business.email("").split(/[+@]/)[1] as string;
	await page.goto("/");
	for (const [name, operation] of [
		[businessId, "POST /tokens/get_alias_token"],
		[branchId, "account"],
	] as const) {
		await stallRequests(name, operation);
		await chooseFranchise(page, "Greenfield Treasure Valley");
		await expect(page.getByLabel("Loading").first()).toBeVisible();
		await page.waitForTimeout(500);
		await page.goto("/");
		await openTab(page, "Search");
		await expect(button(page, /^Harriet Bloom/)).toBeVisible();
		await controlRequest("/control/heal", { business: name });
	}
	await stallRequests(branchId, "user");
	await chooseFranchise(page, "Greenfield Treasure Valley");
	await expect(page.getByText("Error switching franchises, please try again.")).toBeVisible({
		timeout: 25_000,
	});
	await expect(page.getByText("Currently in Greenfield Lawn & Garden")).toBeVisible();
});
