import { button, type EditForm, editForms, findRecords, type Row, showRecord } from "./editForms";
import { expect, test } from "./walk";

/** What is changed, the form's route, the operation, the field's label, and how to read its value from the record. */
const cases: [string, string, string, string, (record: Row) => number][] = [
	[
		"an invoice line's price",
		"InvoiceEditLineItemUpsert",
		"InvoiceEditLineItems",
		"Unit price",
		(line) => line.unitPrice,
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

for (const [what, route, operation, field, read] of cases)
	test(`${what} is what was typed last, though an earlier save arrives late`, async ({
		page,
		business,
	}) => {
		const form = editForms[route] as EditForm;
		await page.clock.install();
		const { shown, id } = await findRecords(business, form);
		const stored = async () => read(await business.tell("records", { id }));
		const input = page.getByRole("textbox", { name: field }).filter({ visible: true }).last();
		const save = button(page, form.save);
		const [opener = "", ...before] = form.open.toReversed();
		await page.goto("/");
		await showRecord(page, form, shown);
		// If the schedule is still moving, Playwright scrolls to its target and leaves the right week.
		await page.waitForTimeout(500);
		for (const name of before) await button(page, name).click();
		// 7 is corrected to 4; then 6 is reverted to the stored 4.
		for (const [wrong, right] of [
			[7, 4],
			[6, 4],
		]) {
			await button(page, opener).click();
			await input.fill(String(wrong));
			const fault = { operation, kind: "dropDuring", ms: 200, takes: 2000, times: 1 };
			await business.tell("fail", fault);
			await save.click();
			await expect(page.getByText("We couldn't confirm whether this was saved")).toBeVisible();
			await input.fill(String(right));
			await save.click();
			await expect.poll(stored).toBe(wrong);
			await expect(page.getByText("Checking whether it went through…")).toBeVisible();
			await page.clock.fastForward(30_000);
			await expect(save).toBeHidden();
			expect(await stored()).toBe(right);
		}
	});

test("after a lost answer a line has its new price, which can still be reverted", async ({
	page,
	business,
}) => {
	const form = editForms.InvoiceEditLineItemUpsert as EditForm;
	await page.clock.install();
	const { shown, id } = await findRecords(business, form);
	const [line = ""] = form.open;
	const save = button(page, form.save);
	const loseAndLeave = async (price: string) => {
		await button(page, line).click();
		const fault = { kind: "dropDuring", ms: 200, takes: 3000, times: 1 };
		await business.tell("fail", { operation: "InvoiceEditLineItems", ...fault });
		await page.getByRole("textbox", { name: "Unit price" }).filter({ visible: true }).fill(price);
		await save.click();
		await expect(page.getByText("We couldn't confirm whether this was saved")).toBeVisible();
		await button(page, "Close").click();
		await page.getByRole("button", { name: "Leave", exact: true }).click();
		await expect(save).toBeHidden();
	};
	const stored = async () => (await business.tell("records", { id })).unitPrice;
	const before = await stored();
	await page.goto("/");
	await showRecord(page, form, shown);
	await loseAndLeave("95");
	await button(page, line).click();
	await save.click();
	await expect.poll(stored).toBe(95);
	await page.clock.fastForward(30_000);
	await expect(save).toBeHidden();
	expect(await stored()).toBe(before);

	await loseAndLeave("777");
	await expect.poll(stored).toBe(777);
	await page.clock.fastForward(30_000);
	await expect(button(page, /^Hedge trimming.*\$777/)).toBeVisible();
});

test("a switch that was lost with its invoice's form isn't sent to the next invoice", async ({
	page,
	business,
}) => {
	const form = editForms.InvoiceEditPaymentSettings as EditForm;
	const { shown } = await findRecords(business, form);
	const invoices: Row[] = await business.tell("records", { type: "Invoice" });
	const next = invoices.find(
		({ id, invoiceStatus }) => id !== shown.id && invoiceStatus !== "PAID",
	);
	const turnOff = async (invoice: Row, name: string) => {
		await showRecord(page, form, invoice);
		await button(page, "Invoice payment settings").click();
		await page.getByRole("switch", { name }).click();
		await button(page, form.save).click();
	};
	await page.goto("/");
	const fault = { operation: "InvoiceEditPaymentSettings", kind: "dropBefore", times: 1 };
	await business.tell("fail", fault);
	await turnOff(shown, "Accept card payments");
	await expect(page.getByText("We couldn't confirm whether this was saved")).toBeVisible();
	await button(page, "Close").click();
	await page.getByRole("button", { name: "Leave", exact: true }).click();

	await turnOff(next, "Accept partial payments");
	await expect(button(page, form.save)).toBeHidden();
	const { paymentSettings } = await business.tell("records", { id: next?.id });
	expect(paymentSettings).toMatchObject({
		allowPartialPayments: false,
		allowPortelloCreditCardPayments: true,
	});
});
