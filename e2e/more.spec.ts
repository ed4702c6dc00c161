/*
 * Checks the entries of the More tab: the team list, the company and profile forms, the logout and
 * the push preferences. `openMore` leads to an entry from any screen that shows the tab bar, so
 * the tests can chain several entries without loading the app again. A reload is used where a
 * value must come from what was saved and not from the running app.
 */
import type { Page } from "@playwright/test";
import { expect, pressBack, test } from "./walk";

const openMore = async (page: Page, entry: string) => {
	await page.getByRole("tab", { name: "More" }).click();
	// `exact` keeps an entry from matching a longer button name that contains it.
	await page.getByRole("button", { name: entry, exact: true }).click();
};

test("a new member from the phone's contacts is in the list, with the number typed last", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openMore(page, "Manage team");
	await page.getByRole("button", { name: "Add new user" }).click();
	await page.getByText("Add From Contacts").click();
	await expect(page.getByLabel("Full name")).toHaveValue("Rosa Villanueva Prieto");
	// One request to create the user loses its connection. If the app's repeat added a second
	// member, the count of 1 at the end would fail.
	await business.control("fail", { operation: "UserCreate", kind: "dropAfter", times: 1 });
	await page.getByText("Send Invitation").click();

	await page.getByText("Rosa Villanueva Prieto").click();
	await page.getByLabel("Mobile phone number").fill("208 555 0142");
	await page.getByText("Save User").click();
	await expect(page.getByText("User saved")).toBeVisible();
	await expect(page.getByText("Rosa Villanueva Prieto")).toHaveCount(1);
});

test("new names show everywhere, and a dead connection doesn't delay a logout", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openMore(page, "Company details");
	await page.getByLabel("Company name").fill("Evergreen Yards");
	await page.getByRole("button", { name: "Save", exact: true }).click();
	await expect(page.getByText("Company details saved")).toBeVisible();
	await expect(page.getByText("Evergreen Yards")).toBeVisible();

	await openMore(page, "Profile");
	await page.getByLabel("Full name").fill("Amara Okafor");
	await page.getByText("Save Profile").click();
	await expect(page.getByText("Profile saved")).toBeVisible();
	await page.getByRole("tab", { name: "Home" }).click();
	// Matches the first name after a comma, whatever greeting stands before it.
	await expect(page.getByText(/, Amara/)).toBeVisible();

	// Has no `times`, so it stays in force for each later request. A logout that waited for an
	// answer would take a minute, far beyond the 8 seconds allowed below.
	await business.control("fail", { operation: "*", kind: "delay", ms: 60_000 });
	await openMore(page, "Logout");
	// The menu entry has the same name as the button that confirms, so the later one on the page
	// is taken.
	await page.getByRole("button", { name: "Logout", exact: true }).last().click();
	await expect(page.getByText("Log In")).toBeVisible({ timeout: 8000 });
});

test("a kind of push that was switched off is off after a restart, and no other", async ({
	page,
}) => {
	await page.goto("/");
	await openMore(page, "Preferences");
	const kind = (name: string) => page.getByRole("switch", { name });
	// An odd number of quick taps ends on the opposite of the start: on, off, on, off. An answer
	// to an earlier tap that arrives late must not turn the switch back.
	for (let tap = 0; tap < 3; tap++) await kind("Client message").click();
	await expect(kind("Client message")).not.toBeChecked();
	await pressBack(page);
	await page.reload();
	await openMore(page, "Preferences");
	// Without this check, a bug that switched off every kind would go unnoticed.
	await expect(kind("New request")).toBeChecked();
	await expect(kind("Client message")).not.toBeChecked();
});
