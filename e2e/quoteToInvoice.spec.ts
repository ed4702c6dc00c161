import { idOf } from "../service/core/records";
import { button, expect, moreButton, openScreen, test } from "./walk";

test("a client's last invoice follows what was agreed, less the deposit", async ({
	page,
	business,
}) => {
	// Has an option set with two ways to mow, of which the client has chosen the first.
	const quoteId = idOf("Quote", 46);
	await business.control("update", {
		id: quoteId,
		fields: {
			quoteStatus: "AWAITING_RESPONSE",
			discount: { rate: 10, type: "Percent" },
			deposit: { rate: 25, type: "Percent" },
		},
	});
	await page.goto("/");
	await openScreen(page, `QuoteView ${quoteId}`);
	await button(page, "Approve").click();
	await button(page, "Skip").click();
	await button(page, /^Payment method/).click();
	await page.getByRole("radio", { name: "Cash", exact: true }).click();
	await expect(page.getByText("Select payment method")).toBeHidden();
	await button(page, "Collect Deposit button").click();
	await expect(page.getByText("$276.66 payment collected")).toBeVisible();
	await button(page, "Done").click();

	// No second approval is needed.
	await button(page, "Schedule Job").click();
	await page.getByRole("switch", { name: "Schedule later" }).click();
	await button(page, "Save").click();
	await expect(page).toHaveURL(/JobView/);
	await moreButton(page).click();
	await button(page, "Create Invoice").click();
	// 1160.00 less 10 %, with 6 % tax and without the deposit.
	await expect(page.getByRole("heading", { name: /for\s\$829\.98$/ })).toBeVisible();
	await expect(page.getByText("Billed with invoice #1029").filter({ visible: true })).toBeVisible();
});
