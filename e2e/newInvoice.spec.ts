/*
 * Checks that the form for a new invoice neither loses what was typed nor saves it twice. The
 * first test takes one draft through a refusal, a restart and a lost answer, and compares record
 * counts with those from before. The others bill a job from a half-filled form, which puts a
 * second invoice on top of the first, and then check where Back leads. What is left of the first
 * form depends on whether more than the client was entered.
 */
import { idOf } from "../service/core/records";
import { button, expect, openScreen, pressBack, test } from "./walk";

test("a new client and his first invoice are made once, though it is refused, the app ends and an answer gets lost", async ({
	page,
	business,
}) => {
	const countRecords = async (type: string) => (await business.control("records", { type })).length;
	// The business may already have clients and invoices, so the test compares with these counts
	// and not with fixed numbers.
	const [clientCountBefore, invoiceCountBefore] = [
		await countRecords("Client"),
		await countRecords("Invoice"),
	];
	await page.goto("/");
	await openScreen(page, "InvoiceCreate");
	await page.getByLabel("First name").fill("Nora");
	await page.getByLabel("Property address").fill("12 Elm Way");
	await button(page, "Line items").click();
	await page.getByText("Lawn mowing").click();
	await page.getByText("Core aeration").click();
	await button(page, "Add to Invoice").click();
	await page.getByText("Tax (Idaho sales tax - 6%)").click();
	await page.getByText("Remove Tax Rate").click();
	// The tax was removed by hand. The same check after the restart shows that the form doesn't
	// put the tax back on.
	await expect(button(page, "Tax, $0.00")).toBeVisible();

	const userErrors = [{ path: ["subject"], message: "This title is taken" }];
	await business.control("fail", {
		operation: "InvoiceCreate",
		kind: "userErrors",
		userErrors,
		times: 1,
	});
	await button(page, "Save").click();
	await expect(page.getByText("This title is taken")).toBeVisible();
	const readStorage = () => page.evaluate(() => JSON.stringify(localStorage));
	// The refused save has already made the client. Its id must be in the storage before the app
	// is ended, or the next save would make a second client.
	await expect.poll(readStorage).toContain("createdClientId");

	await page.goto("/");
	await openScreen(page, "InvoiceCreate");
	await expect(page.getByLabel("First name")).toHaveValue("Nora");
	await expect(button(page, "Tax, $0.00")).toBeVisible();
	await business.control("fail", { operation: "InvoiceCreate", kind: "cutOff", times: 1 });
	await button(page, "Save").click();
	// Asks the service and not the screen, because the app gets no answer. The invoice has to
	// exist before the app is ended, or there would be nothing to find later.
	await expect.poll(() => countRecords("Invoice")).toBe(invoiceCountBefore + 1);

	// The app ends before it learns whether the records were saved.
	await page.goto("/");
	// Comes before the form is opened, so that the form can reach the service and find out that
	// the invoice exists.
	await business.control("heal");
	await openScreen(page, "InvoiceCreate");
	await expect(page.getByText("What you had entered before was saved")).toBeVisible();
	await button(page, "OK").click();
	// An empty form is the proof that the draft was dropped. If it were kept, another Save would
	// make the same invoice again.
	await expect(page.getByLabel("First name")).toHaveValue("");
	// Two saves were sent for one client, so the first count also shows that the second save used
	// the client of the first.
	expect([await countRecords("Client"), await countRecords("Invoice")]).toEqual([
		clientCountBefore + 1,
		invoiceCountBefore + 1,
	]);
});

test("what was typed into a new invoice is still there after a job's visits were billed from it", async ({
	page,
	business,
}) => {
	// Set before the page loads, so that the app has the flag from its start.
	await business.control("set", { flags: { mobile_quick_create_invoice_from_job: "on" } });
	await page.goto("/");
	await openScreen(page, "InvoiceCreate");
	await page.getByLabel("Invoice title").fill("Winter salt");
	await button(page, "Select Existing Client").click();
	await page.getByText("Northgate Property Management").first().click();
	await button(page, "Create Invoice from a Job").click();
	await page
		.getByText(/Spring clean-up/)
		.last()
		.click();
	// With several visits the user selects which ones to bill, even if the job has one price for all.
	await expect(page.getByRole("checkbox", { checked: true })).toHaveCount(2);
	await button(page, "Create Invoice").click();
	await expect(button(page, /^Spring clean-up .*12 ×/)).toBeVisible();
	// The job's invoice lies on top of the form it was started from, so one Back returns to that
	// form.
	await pressBack(page);
	await expect(page.getByLabel("Invoice title")).toHaveValue("Winter salt");
});

test("Back from a job's invoice leads to where its maker came from, if the form of the new one held only the client", async ({
	page,
	business,
}) => {
	await business.control("set", { flags: { mobile_quick_create_invoice_from_job: "on" } });
	await page.goto("/");
	await openScreen(page, "SCHEDULETab");
	await openScreen(page, "InvoiceCreate");
	await button(page, "Select Existing Client").click();
	await page.getByText("Northgate Property Management").filter({ visible: true }).first().click();
	await button(page, "Create Invoice from a Job").click();
	await page
		.getByText(/Spring clean-up/)
		.last()
		.click();
	await button(page, "Create Invoice").click();
	await expect(button(page, /^Spring clean-up .*12 ×/)).toBeVisible();
	await pressBack(page);
	// Only a client had been chosen, and no title typed as in the test before. Such a form isn't
	// worth returning to, so Back passes over it to the schedule.
	await expect(page).toHaveURL(/SCHEDULETab$/);
	// The form begins anew.
	await openScreen(page, "InvoiceCreate");
	await expect(button(page, "Select Existing Client")).toBeVisible();
});

test("a new invoice keeps what was typed while a job's visits without prices are billed from it", async ({
	page,
	business,
}) => {
	await business.control("set", { flags: { mobile_quick_create_invoice_from_job: "on" } });
	// Empties the lines of each visit of job 103, so that billing them brings no prices into the
	// invoice. `idOf` builds the id in the form in which the records hold it.
	for (const { id, jobId } of await business.control("records", { type: "Visit" }))
		if (jobId === idOf("Job", 103))
			await business.control("update", { id, fields: { keptLines: [] } });
	// Two invoice forms can be in the page at once. The locator is evaluated anew at each use, so
	// it means the first form until the job is billed and the second one after that.
	const titleField = page.getByLabel("Invoice title").filter({ visible: true });
	await page.goto("/");
	await openScreen(page, "InvoiceCreate");
	await titleField.fill("Winter salt");
	await button(page, "Select Existing Client").click();
	await page.getByText("Priya Raghunathan").filter({ visible: true }).first().click();
	await button(page, "Create Invoice from a Job").click();
	await button(page, /Weekly lawn care/).click();
	await button(page, "Create Invoice").click();
	// The second form starts with its own title. "Winter salt" here would mean that both forms
	// share one draft.
	await expect(titleField).toHaveValue("For Services Rendered");
	await titleField.fill("Mowing");
	await button(page, "Save").click();
	await expect(page).toHaveURL(/InvoiceView/);
	await expect(page.getByText("Mowing").filter({ visible: true }).first()).toBeVisible();
	await pressBack(page);
	// Saving the second invoice must clear only its own draft, so the first form still has its
	// title.
	await expect(titleField).toHaveValue("Winter salt");
});
