/*
 * Follows one piece of work from quote to deposit, job, invoice and payment, and compares the sums
 * on the screens with sums worked out here. Amounts are read from the page's visible text, while
 * the expected ones are rounded to cents at each step. Each stage builds on the record that the
 * stage before it has saved, so the order of the steps is fixed. The ids of new records come from
 * the service, as the last record of their type.
 */
import type { Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import { button, expect, openScreen, test } from "./walk";

/** Each label has its amount beside it or right below. */
async function expectSums(page: Page, screen: string, expectedSums: Record<string, number>) {
	await openScreen(page, screen);
	const loadAmounts = async () => {
		// Empty lines are dropped, so an amount below its label is the next line even if there is
		// a gap between them.
		const lines = (await page.locator("body").innerText()).split("\n").filter(Boolean);
		return Object.fromEntries(
			Object.keys(expectedSums).map((label) => {
				// For example, "-$1,234.50" becomes "-1234.50" and then -1234.5.
				const amount = lines[lines.indexOf(label) + 1] ?? "";
				return [label, Number(amount.replace(/[$,]/g, ""))];
			}),
		);
	};
	// The text is read anew at each poll, because amounts can arrive after the screen has opened.
	await expect.poll(loadAmounts, screen).toEqual(expectedSums);
}

/**
 * Adding 0 turns -0 into 0, which toEqual tells apart: -0.001 gives "-0.00", then -0, then 0.
 */
const roundToCents = (amount: number) => Number(amount.toFixed(2)) + 0;

test("each screen has the same sums as a calculator, from the typed lines to the last payment", async ({
	page,
	business,
}) => {
	test.slow();
	const clientId = idOf("Client", "Ingrid Sørensen");
	const untaxedProductId = idOf("ProductOrService", "Snow clearing");
	// Set before the app starts, so that only the lawn mowing is taxed.
	await business.control("update", { id: untaxedProductId, fields: { taxable: false } });
	await page.goto("/");
	await openScreen(page, "QuoteCreate");
	await button(page, "Select Existing Client").click();
	await page.getByPlaceholder("Search clients").fill("Ingrid");
	await button(page, /Ingrid/).click();
	await page.getByLabel("Job title").fill("Winter");
	await button(page, "Line items").click();
	// Price first, then quantity. The third decimal of 12.345 shows whether rounding happens on
	// the line's amount or already on the price.
	const typedLineItems = { "Lawn mowing": ["12.345", "2.5"], "Snow clearing": ["199.99", "3"] };
	for (const name of Object.keys(typedLineItems))
		await page.getByText(name, { exact: true }).click();
	await button(page, "Add to Quote").click();
	for (const [name, [price = "", quantity = ""]] of Object.entries(typedLineItems)) {
		await page.getByText(name, { exact: true }).filter({ visible: true }).click();
		await page.getByLabel("Unit price").fill(price);
		await page.getByLabel("Quantity").fill(quantity);
		await button(page, "Save").click();
		// The editor has to be closed before the next line can be opened.
		await expect(page.getByText("Edit line item")).toBeHidden();
	}
	// The button's name contains the current amount, so this also shows that there is no discount
	// yet.
	await button(page, "Discount, $0.00").click();
	await page.getByTestId("discountAmountInput").fill("7.5");
	await button(page, "Save Discount").click();
	await button(page, "Required deposit, $0.00").click();
	await page.getByRole("textbox", { name: "Required deposit" }).fill("25");
	await button(page, "Save Deposit").click();
	await expect(page.getByText("Save Deposit")).toBeHidden();
	await button(page, "Save").click();
	await expect(page).toHaveURL(/QuoteView/);
	const { id: quoteId } = (await business.control("records", { type: "Quote" })).at(-1);

	// 2.5 × 12.345 is 30.8625, so 30.86; 3 × 199.99 is 599.97. Together they make 630.83.
	const [taxedAmount, untaxedAmount] = [roundToCents(2.5 * 12.345), roundToCents(3 * 199.99)];
	const workTotal = roundToCents(taxedAmount + untaxedAmount);
	// 7.5% of 630.83 is 47.31. As the untaxed 599.97 absorbs all of it, tax stays at 6% of 30.86,
	// which is 1.85, and the total is 585.37.
	const discount = roundToCents(workTotal * 0.075);
	// The discount reduces the untaxed work first, which exceeds it.
	const total = roundToCents(workTotal - discount + roundToCents(taxedAmount * 0.06));
	// A quarter of 585.37 is 146.34.
	const deposit = roundToCents(total * 0.25);
	const quoteSums = { Subtotal: workTotal, "Discount (7.50%)": -discount, Total: total };
	await expectSums(page, `QuoteView ${quoteId}`, { ...quoteSums, "Required deposit": deposit });

	await button(page, /^Approve/).click();
	await button(page, "Skip").click();
	await button(page, /^Payment method/).click();
	await page.getByRole("radio", { name: "Cash", exact: true }).click();
	await button(page, "Collect Deposit button").click();
	await button(page, "Done").click();
	// Nothing is billed yet, so the deposit counts as credit and the balance is -146.34.
	await expectSums(page, `ClientView ${clientId}`, { "Client balance": -deposit });

	await openScreen(page, `QuoteView ${quoteId}`);
	await button(page, "Schedule Job").click();
	await page.getByRole("switch", { name: "Schedule later" }).click();
	await button(page, "Save").click();
	await expect(page).toHaveURL(/JobView/);
	await page
		.getByRole("button", { name: "More", exact: true })
		.filter({ visible: true })
		.first()
		.click();
	await button(page, "Create Invoice").click();
	await expect(page).toHaveURL(/InvoiceView/);
	const { id: invoiceId } = (await business.control("records", { type: "Invoice" })).at(-1);
	const amountDue = roundToCents(total - deposit);
	// The invoice takes the deposit off the subtotal: 630.83 - 146.34 = 484.49. Less the discount
	// of 47.31 and with 1.85 tax, that is the 439.03 due.
	const invoiceSums = {
		...quoteSums,
		Subtotal: roundToCents(workTotal - deposit),
		Total: amountDue,
	};
	await expectSums(page, `InvoiceView ${invoiceId}`, {
		...invoiceSums,
		"Invoice balance": amountDue,
	});

	await button(page, "Collect Payment").click();
	// The digit in the pattern makes the click wait until the button shows an amount.
	await button(page, /^Payment amount .*\d/).click();
	await page.getByLabel("Payment amount value input").fill("100");
	await button(page, "Save Amount").click();
	await button(page, /^Payment method/).click();
	await page.getByRole("radio", { name: "Cash", exact: true }).click();
	await button(page, "Collect Payment button").click();
	await button(page, "Done").click();
	await business.control("update", { id: invoiceId, fields: { sentAt: new Date().toISOString() } });
	// 439.03 - 100 = 339.03. The invoice's total stays at 439.03, and only its balance falls.
	const remainingAmount = roundToCents(amountDue - 100);
	await expectSums(page, `InvoiceView ${invoiceId}`, {
		...invoiceSums,
		"Invoice balance": remainingAmount,
	});
	// The deposit is already part of the invoice's total, so it isn't taken off the client's
	// balance a second time.
	await expectSums(page, `ClientView ${clientId}`, { "Client balance": remainingAmount });
});
