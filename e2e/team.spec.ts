/*
 * Lets the team query fail, then heals the service and expects the names after a reload.
 */
import { expect, openScreen, test } from "./walk";

test("the owner sees the team once the service has recovered", async ({ page, business }) => {
	await page.goto("/");
	await business.control("fail", { operation: "usersList", kind: "status", status: 500 });
	await openScreen(page, "ManageTeam");
	await expect(page.getByRole("heading", { name: "Manage team" })).toBeVisible();
	// The heading is awaited first, so the name isn't missing merely because the screen hasn't
	// opened.
	await expect(page.getByText("Dana Whitehorse")).toBeHidden();

	await business.control("heal");
	await page.reload();
	await openScreen(page, "ManageTeam");
	await expect(page.getByText("Dana Whitehorse")).toBeVisible();
});
