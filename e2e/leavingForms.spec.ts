import type { Page } from "@playwright/test";
import { send } from "./phone";
import { expect, openScreen, test } from "./walk";

const tab = (page: Page, name: string) => page.getByRole("tab", { name }).click();
const question = (page: Page) => page.getByText("Leave this form?");
const answer = async (page: Page, name: "Cancel" | "Leave") => {
	await page.getByRole("button", { name, exact: true }).last().click();
	await expect(question(page)).toBeHidden();
};
const company = (page: Page) => page.getByLabel("Company name").filter({ visible: true });
const type = async (page: Page) => {
	await page.goto("/");
	await tab(page, "More");
	await page.getByRole("button", { name: "Company details", exact: true }).click();
	await company(page).fill("Evergreen Yards");
};

test("a changed form stays in its tab until the user confirms leaving it", async ({ page }) => {
	await type(page);
	await tab(page, "Search");
	await expect(question(page)).toBeVisible();
	await answer(page, "Cancel");
	await expect(company(page)).toHaveValue("Evergreen Yards");
	await tab(page, "More");
	await answer(page, "Cancel");
	await expect(company(page)).toHaveValue("Evergreen Yards");

	// A link opens its screen without a question: nothing gets lost.
	await send(page, "link arrived", "brisko://SmsConversationList");
	await expect(company(page)).toBeHidden();
	await expect(question(page)).toBeHidden();
	await tab(page, "More");
	await expect(company(page)).toHaveValue("Evergreen Yards");

	await tab(page, "Search");
	await answer(page, "Leave");
	await expect(page.getByPlaceholder("Search clients and work")).toBeVisible();
	await tab(page, "More");
	await expect(page.getByRole("button", { name: "Company details", exact: true })).toBeVisible();
});

test("a form that is being saved can be left, and its tab then says that it was saved", async ({
	page,
	business,
}) => {
	await type(page);
	await business.tell("fail", { operation: "AccountEditCompanyDetails", kind: "delay", ms: 3000 });
	await page.getByRole("button", { name: "Save", exact: true }).click();
	await tab(page, "Search");
	await expect(page.getByPlaceholder("Search clients and work")).toBeVisible();
	await tab(page, "More");
	await expect(page.getByText("Company details saved")).toBeVisible();
	await expect(page.getByText("Evergreen Yards").filter({ visible: true })).toBeVisible();
});

test("a link that confirms an address leads to Home, and asks before it takes a form away", async ({
	page,
}) => {
	await page.goto("/");
	await openScreen(page, "TaskCreate");
	await page.getByLabel("Title").last().fill("Order mulch");
	for (const choice of ["Cancel", "Leave"] as const) {
		await expect(page.getByLabel("Title").last()).toHaveValue("Order mulch");
		await send(page, "link arrived", "brisko://VerifyEmail?t=abc");
		await answer(page, choice);
	}
	await expect.poll(() => new URL(page.url()).pathname).toBe("/HomeTab");
});

test.describe("in the layout whose tabs keep their screens", () => {
	test.use({ person: "flora" });

	test("a tab also keeps its open form", async ({ page }) => {
		await type(page);
		await tab(page, "Clients");
		await expect(question(page)).toBeHidden();
		await expect(
			page.getByRole("button", { name: "Show quick create menu" }).filter({ visible: true }),
		).toBeVisible();
		await tab(page, "More");
		await expect(company(page)).toHaveValue("Evergreen Yards");
	});
});
