/*
 * Browser tests that make lists longer than a page of the service's answers and check that the app
 * still handles them completely. addLines creates the lines directly in the service, shortenPages
 * then cuts its pages to three records, and the app converts, invoices or edits what it shows.
 * countCopiedLines reads the result from the service's records rather than from the screen. The
 * pages are shortened only after the first screen shows, so that the start of the app isn't
 * affected.
 */
import { idOf } from "../service/core/records";
import { type Business, button, expect, moreButton, openScreen, test } from "./walk";

/**
 * More than two pages of three records: 3 + 3 + 2. Code that reads just the first page would end
 * up with 3 lines, and one that stops after the second with 6.
 */
const LINE_COUNT = 8;

/**
 * The index signature stands for the owner's id, whose name depends on the type: a line of a job
 * has jobId, one of a quote has quoteId.
 */
interface Line {
	id: string;
	name: string;
	[owner: string]: string;
}

/** From now on, a page holds three records. Called once the app has loaded what it needs at its start. */
const shortenPages = (business: Business) => business.control("set", { pageSize: 3 });

/** Adds lines, each worth 100. */
async function addLines(business: Business, type: string, id: string) {
	const owner = { [`${type.toLowerCase()}Id`]: id };
	for (let lineNumber = 1; lineNumber <= LINE_COUNT; lineNumber++) {
		const line = { name: `Bed ${lineNumber}`, quantity: 1, unitPrice: 100, taxable: true };
		const fields = { ...line, ...owner, category: "SERVICE" };
		await business.control("create", { type: `${type}LineItem`, fields });
	}
}

/** How many of these lines the newest record of a type has. */
async function countCopiedLines(business: Business, type: string) {
	// Takes the last record as the newest, which relies on the service listing records in the
	// order of their creation.
	const { id } = (await business.control("records", { type })).at(-1);
	const lines: Line[] = await business.control("records", { type: `${type}LineItem` });
	const owner = `${type.toLowerCase()}Id`;
	// The name check leaves out lines that the record got from elsewhere, so the count is
	// comparable to LINE_COUNT.
	return lines.filter((line) => line[owner] === id && line.name.startsWith("Bed ")).length;
}

test("a long quote becomes a job, and the job's invoice has all that was added since", async ({
	page,
	business,
}) => {
	const quoteId = idOf("Quote", 46);
	await business.control("update", { id: quoteId, fields: { quoteStatus: "APPROVED" } });
	await addLines(business, "Quote", quoteId);
	await page.goto("/");
	await openScreen(page, `QuoteView ${quoteId}`);
	// The button shows that the quote has loaded. Shortening the pages before that would change
	// the conditions of the start as well.
	await expect(button(page, "Schedule Job")).toBeVisible();
	await shortenPages(business);
	await button(page, "Schedule Job").click();
	await page.getByRole("switch", { name: "Schedule later" }).click();
	await button(page, "Save").click();
	await expect(page).toHaveURL(/JobView/);
	expect(await countCopiedLines(business, "Job")).toBe(LINE_COUNT);
	await moreButton(page).click();
	await button(page, "Create Invoice").click();
	await expect(page).toHaveURL(/InvoiceView/);

	const { id: jobId } = (await business.control("records", { type: "Job" })).at(-1);
	await addLines(business, "Job", jobId);
	await openScreen(page, `JobView ${jobId}`);
	await moreButton(page).click();
	await button(page, "Create Invoice").click();
	await expect.poll(() => countCopiedLines(business, "Invoice")).toBe(LINE_COUNT);
});

// Makes one test per target. The ways differ: the job is behind the More button and is scheduled
// later, while the quote needs one more choice and a title.
for (const [name, type] of [
	["Convert to Quote", "Quote"],
	["Convert to Job", "Job"],
] as const)
	test(`a long request loses no line: ${name}`, async ({ page, business }) => {
		const [request] = await business.control("records", { type: "Request" });
		await addLines(business, "Request", request.id);
		await page.goto("/");
		await openScreen(page, `RequestView ${request.id}`);
		await expect(moreButton(page)).toBeVisible();
		await shortenPages(business);
		if (type === "Job") await moreButton(page).click();
		await button(page, name).click();
		if (type === "Quote") {
			await button(page, "Create New Quote").click();
			await page.getByLabel("Job title").fill("New beds");
		} else {
			await page.getByRole("switch", { name: "Schedule later" }).click();
		}
		await button(page, "Save").click();
		await expect(page).toHaveURL(new RegExp(`${type}View`));
		expect(await countCopiedLines(business, type)).toBe(LINE_COUNT);
	});

test("however few records a page holds, Home counts all visits, and a corrected invoice keeps its lines", async ({
	page,
	business,
}) => {
	const visitCount = page.getByText(/^\d+ visits worth/);
	await page.goto("/");
	// Waits for the full count with normal pages first. The eighth visit then makes a list that
	// needs three short pages, and the page isn't reloaded in between.
	await expect(visitCount).toHaveText(/^7 /);
	await shortenPages(business);
	// The copy goes without the id of its original, so that it counts as a visit of its own.
	const { id: _, ...visit } = await business.control("records", { id: idOf("Visit", "101/0") });
	await business.control("create", { type: "Visit", fields: visit });
	await expect(visitCount).toHaveText(/^8 /);

	const invoiceId = idOf("Invoice", 1021);
	await addLines(business, "Invoice", invoiceId);
	await openScreen(page, `InvoiceView ${invoiceId}`);
	// Edits the last line, which lies beyond the first page of three.
	await page.getByText(`Bed ${LINE_COUNT}`).click();
	await page.getByRole("textbox", { name: "Name", exact: true }).fill("Bed of roses");
	await button(page, "Save").click();
	await expect(page.getByText("Bed of roses").filter({ visible: true })).toBeVisible();
	// "Bed of roses" has no digit after "Bed", so the pattern skips the renamed line and 7 of the
	// 8 must remain.
	await expect(page.getByText(/^Bed \d/).filter({ visible: true })).toHaveCount(LINE_COUNT - 1);
});
