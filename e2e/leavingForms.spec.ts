/*
 * Browser tests for leaving a form whose input isn't saved yet. They change the company name in
 * the More tab, or the title of a new task, then try to go elsewhere by a tab or a link. They
 * check whether the question comes up and what the form holds afterwards. The helpers at the top
 * are the shared route: changeCompanyName opens and fills the form, openTab tries to leave it, and
 * answerLeaveQuestion settles the question before the next step.
 */
import type { Page } from "@playwright/test";
import { simulateEvent } from "./phone";
import { expect, openScreen, test } from "./walk";

const openTab = (page: Page, name: string) => page.getByRole("tab", { name }).click();
const leaveQuestion = (page: Page) => page.getByText("Leave this form?");
/**
 * Waits until the question has gone, so that the next step doesn't act while it is still on
 * display. last() takes the last match in the document, in case the screen beneath has a button of
 * the same name.
 */
const answerLeaveQuestion = async (page: Page, name: "Cancel" | "Leave") => {
	await page.getByRole("button", { name, exact: true }).last().click();
	await expect(leaveQuestion(page)).toBeHidden();
};
/**
 * A screen can stay in the document while another tab shows, hence the filter. With it, toBeHidden
 * means that no such field is on display.
 */
const companyNameField = (page: Page) => page.getByLabel("Company name").filter({ visible: true });
const changeCompanyName = async (page: Page) => {
	await page.goto("/");
	await openTab(page, "More");
	await page.getByRole("button", { name: "Company details", exact: true }).click();
	await companyNameField(page).fill("Evergreen Yards");
};

test("a changed form stays in its tab until the user confirms leaving it", async ({ page }) => {
	await changeCompanyName(page);
	await openTab(page, "Search");
	await expect(leaveQuestion(page)).toBeVisible();
	await answerLeaveQuestion(page, "Cancel");
	await expect(companyNameField(page)).toHaveValue("Evergreen Yards");
	// Pressing the form's own tab counts as leaving it too, so the question has to come up here as
	// well.
	await openTab(page, "More");
	await answerLeaveQuestion(page, "Cancel");
	await expect(companyNameField(page)).toHaveValue("Evergreen Yards");

	// A link opens its screen without a question: nothing gets lost.
	await simulateEvent(page, "link arrived", "brisko://SmsConversationList");
	await expect(companyNameField(page)).toBeHidden();
	await expect(leaveQuestion(page)).toBeHidden();
	await openTab(page, "More");
	await expect(companyNameField(page)).toHaveValue("Evergreen Yards");

	await openTab(page, "Search");
	await answerLeaveQuestion(page, "Leave");
	await expect(page.getByPlaceholder("Search clients and work")).toBeVisible();
	await openTab(page, "More");
	await expect(page.getByRole("button", { name: "Company details", exact: true })).toBeVisible();
});

test("a form that is being saved can be left, and its tab then says that it was saved", async ({
	page,
	business,
}) => {
	await changeCompanyName(page);
	// Keeps the save unfinished for three seconds, so that the press on Search falls in between.
	// Without the delay, the save could be over before the form is left.
	await business.control("fail", {
		operation: "AccountEditCompanyDetails",
		kind: "delay",
		ms: 3000,
	});
	await page.getByRole("button", { name: "Save", exact: true }).click();
	await openTab(page, "Search");
	await expect(page.getByPlaceholder("Search clients and work")).toBeVisible();
	await openTab(page, "More");
	await expect(page.getByText("Company details saved")).toBeVisible();
	await expect(page.getByText("Evergreen Yards").filter({ visible: true })).toBeVisible();
});

test("a link that confirms an address leads to Home, and asks before it takes a form away", async ({
	page,
}) => {
	await page.goto("/");
	await openScreen(page, "TaskCreate");
	await page.getByLabel("Title").last().fill("Order mulch");
	// Cancel has to come first: the second round starts by checking the title, which proves that
	// Cancel kept the form. Leave then lets the link through to Home.
	for (const choice of ["Cancel", "Leave"] as const) {
		await expect(page.getByLabel("Title").last()).toHaveValue("Order mulch");
		await simulateEvent(page, "link arrived", "brisko://VerifyEmail?t=abc");
		await answerLeaveQuestion(page, choice);
	}
	await expect.poll(() => new URL(page.url()).pathname).toBe("/HomeTab");
});

test.describe("in the layout whose tabs keep their screens", () => {
	test.use({ person: "flora" });

	test("a tab also keeps its open form", async ({ page }) => {
		await changeCompanyName(page);
		await openTab(page, "Clients");
		await expect(leaveQuestion(page)).toBeHidden();
		// A missing question would also fit a press that did nothing. This button shows that the
		// press has taken effect.
		await expect(
			page.getByRole("button", { name: "Show quick create menu" }).filter({ visible: true }),
		).toBeVisible();
		await openTab(page, "More");
		await expect(companyNameField(page)).toHaveValue("Evergreen Yards");
	});
});
