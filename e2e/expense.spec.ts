import type { Page } from "@playwright/test";
import { chooseFiles, createPhoto } from "./chooseFiles";
import { setNetwork } from "./phone";
import { logIn } from "./session";
import { type Business, button, expect, openScreen, test } from "./walk";

const visible = { visible: true };

const expectDraftToContain = (page: Page, text: string) =>
	expect
		.poll(() =>
			page.evaluate(() =>
				Object.entries(localStorage)
					.filter(([key]) => key.endsWith(":ExpenseCreate"))
					.join(),
			),
		)
		.toContain(text);

const findExpenses = async (business: Business, wantedTitle: string) =>
	(await business.control("records", { type: "Expense" })).filter(
		({ title }: { title: string }) => title === wantedTitle,
	);

test("on a bad connection an expense keeps its job and its receipt, and is created once", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, "ExpenseCreate");
	await page.getByRole("textbox", { name: "Title" }).fill("Edging stones");
	await page.getByRole("textbox", { name: "Total" }).fill("180");
	await button(page, "Linked job").click();
	await button(page, /Harriet Bloom/).click();
	await expect(page.getByText("Select Job").filter(visible)).toHaveCount(0);
	await expectDraftToContain(page, "Harriet Bloom");

	await page.reload();
	await openScreen(page, "ExpenseCreate");
	await expect(button(page, /Harriet Bloom/)).toBeVisible();
	await expect(page.getByRole("textbox", { name: "Total" })).toHaveValue("180");

	const photo = await createPhoto(page, "Receipt.jpg");
	const uploadFailure = {
		operation: "POST /uploads/:business",
		kind: "status",
		status: 403,
		times: 1,
	};
	await business.control("fail", uploadFailure);
	await button(page, "Attach receipt").click();
	await chooseFiles(button(page, /^Choose photos/), photo);
	const warning = page.getByText(/^Receipt upload failed/);
	await expect(warning).toBeVisible();
	await button(page, "Try again").click();
	await expect(warning).toHaveCount(0);

	await business.control("fail", { operation: "ExpenseCreate", kind: "dropAfter", times: 1 });
	await button(page, "Save").click();
	await expect(page.getByText(/^This expense may already be saved/)).toBeVisible();
	await button(page, "Save").click();
	await expect(button(page, "Save Again")).toBeVisible();
	await button(page, "Cancel").click();

	const [expense, ...others] = await findExpenses(business, "Edging stones");
	expect(others).toEqual([]);
	expect(expense).toMatchObject({ total: 180, receipt: { contentType: "image/jpeg" } });
});

test("an expense that was begun without a network is there again after a logout", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, "ExpenseCreate");
	await setNetwork(page, false);
	const title = page.getByRole("textbox", { name: "Title" });
	await title.fill("Edging stones");
	await expectDraftToContain(page, "Edging stones");
	await button(page, "Close").click();
	await button(page, "Leave").click();

	await setNetwork(page, true);
	await page.getByRole("tab", { name: "More" }).click();
	await button(page, "Logout").click();
	await button(page, "Logout").click();
	await logIn(page, business.email("maya"));
	await expect(page.getByRole("tab", { name: "More" })).toBeVisible();
	await openScreen(page, "ExpenseCreate");
	await expect(title).toHaveValue("Edging stones");
});
