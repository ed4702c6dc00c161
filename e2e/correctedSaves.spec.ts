import {
	buttonOrTab,
	type EditForm,
	editForms,
	findRecords,
	type Row,
	showRecord,
} from "./editForms";
import { expect, test } from "./walk";

/** What is changed, the form's route, the operation, the field's label, and how to read its value from the record. */
const cases: [string, string, string, string, (record: Row) => number][] = [
	[
		"an invoice line's price",
		"InvoiceEditLineItemUpsert",
		"InvoiceEditLineItems",
		"Unit price",
		(lineItemButton) => lineItemButton.unitPrice,
	],
	[
		"a time entry",
		"TimeSheetEdit",
		"TimeSheetEntryEdit",
		"Duration, hours",
		(entry) => entry.finalDuration / 3600,
	],
	[
		"a quote's deposit",
		"QuoteDepositEdit",
		"QuoteEdit",
		"Required deposit",
		(quote) => quote.deposit?.rate,
	],
];

for (const [changedValue, route, operation, field, readValue] of cases)
	test(`${changedValue} is what was typed last, though an earlier save arrives late`, async ({
		page,
		business,
	}) => {
		const form = editForms[route] as EditForm;
		await page.clock.install();
		const { shown: shownRecord, id } = await findRecords(business, form);
		const loadStoredValue = async () => readValue(await business.control("records", { id }));
		const inputField = page.getByRole("textbox", { name: field }).filter({ visible: true }).last();
		const saveButton = buttonOrTab(page, form.saveButton);
		const [formOpener = "", ...buttonsBefore] = form.pressToOpen.toReversed();
		await page.goto("/");
		await showRecord(page, form, shownRecord);
		// If the schedule is still moving, Playwright scrolls to its target and leaves the right week.
		await page.waitForTimeout(500);
		for (const name of buttonsBefore) await buttonOrTab(page, name).click();
		// 7 is corrected to 4; then 6 is reverted to the stored 4.
		for (const [wrong, right] of [
			[7, 4],
			[6, 4],
		]) {
			await buttonOrTab(page, formOpener).click();
			await inputField.fill(String(wrong));
			const fault = { operation, kind: "dropDuring", ms: 200, takes: 2000, times: 1 };
			await business.control("fail", fault);
			await saveButton.click();
			await expect(page.getByText("We couldn't confirm whether this was saved")).toBeVisible();
			await inputField.fill(String(right));
			await saveButton.click();
			await expect.poll(loadStoredValue).toBe(wrong);
			await expect(page.getByText("Checking whether it went through…")).toBeVisible();
			await page.clock.fastForward(30_000);
			await expect(saveButton).toBeHidden();
			expect(await loadStoredValue()).toBe(right);
		}
	});

test("after a lost answer a line has its new price, which can still be reverted", async ({
	page,
	business,
}) => {
	const form = editForms.InvoiceEditLineItemUpsert as EditForm;
	await page.clock.install();
	const { shown: shownRecord, id } = await findRecords(business, form);
	const [lineItemButton = ""] = form.pressToOpen;
	const saveButton = buttonOrTab(page, form.saveButton);
	const loseAndLeave = async (price: string) => {
		await buttonOrTab(page, lineItemButton).click();
		const fault = { kind: "dropDuring", ms: 200, takes: 3000, times: 1 };
		await business.control("fail", { operation: "InvoiceEditLineItems", ...fault });
		await page.getByRole("textbox", { name: "Unit price" }).filter({ visible: true }).fill(price);
		await saveButton.click();
		await expect(page.getByText("We couldn't confirm whether this was saved")).toBeVisible();
		await buttonOrTab(page, "Close").click();
		await page.getByRole("button", { name: "Leave", exact: true }).click();
		await expect(saveButton).toBeHidden();
	};
	const loadStoredValue = async () => (await business.control("records", { id })).unitPrice;
	const priceBefore = await loadStoredValue();
	await page.goto("/");
	await showRecord(page, form, shownRecord);
	await loseAndLeave("95");
	await buttonOrTab(page, lineItemButton).click();
	await saveButton.click();
	await expect.poll(loadStoredValue).toBe(95);
	await page.clock.fastForward(30_000);
	await expect(saveButton).toBeHidden();
	expect(await loadStoredValue()).toBe(priceBefore);

	await loseAndLeave("777");
	await expect.poll(loadStoredValue).toBe(777);
	await page.clock.fastForward(30_000);
	await expect(buttonOrTab(page, /^Hedge trimming.*\$777/)).toBeVisible();
});

test("a switch that was lost with its invoice's form isn't sent to the next invoice", async ({
	page,
	business,
}) => {
	const form = editForms.InvoiceEditPaymentSettings as EditForm;
	const { shown: shownRecord } = await findRecords(business, form);
	const invoices: Row[] = await business.control("records", { type: "Invoice" });
	const nextInvoice = invoices.find(
		({ id, invoiceStatus }) => id !== shownRecord.id && invoiceStatus !== "PAID",
	);
	const turnOff = async (invoice: Row, name: string) => {
		await showRecord(page, form, invoice);
		await buttonOrTab(page, "Invoice payment settings").click();
		await page.getByRole("switch", { name }).click();
		await buttonOrTab(page, form.saveButton).click();
	};
	await page.goto("/");
	const fault = { operation: "InvoiceEditPaymentSettings", kind: "dropBefore", times: 1 };
	await business.control("fail", fault);
	await turnOff(shownRecord, "Accept card payments");
	await expect(page.getByText("We couldn't confirm whether this was saved")).toBeVisible();
	await buttonOrTab(page, "Close").click();
	await page.getByRole("button", { name: "Leave", exact: true }).click();

	await turnOff(nextInvoice, "Accept partial payments");
	await expect(buttonOrTab(page, form.saveButton)).toBeHidden();
	const { paymentSettings } = await business.control("records", { id: nextInvoice?.id });
	expect(paymentSettings).toMatchObject({
		allowPartialPayments: false,
		allowPortelloCreditCardPayments: true,
	});
});
