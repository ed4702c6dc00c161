import { idOf } from "../service/core/records";
import { type Business, button, expect, more, openScreen, test } from "./walk";

const LINES = 8;

interface Line {
	id: string;
	name: string;
	[owner: string]: string;
}

/** From now on, a page holds three records. Called once the app has loaded what it needs at its start. */
const cutLists = (business: Business) => business.tell("set", { pageSize: 3 });

/** Adds lines, each worth 100. */
async function fill(business: Business, type: string, id: string) {
	const owner = { [`${type.toLowerCase()}Id`]: id };
	for (let at = 1; at <= LINES; at++) {
		const line = { name: `Bed ${at}`, quantity: 1, unitPrice: 100, taxable: true };
		const fields = { ...line, ...owner, category: "SERVICE" };
		await business.tell("create", { type: `${type}LineItem`, fields });
	}
}

/** How many of these lines the newest record of a type has. */
async function taken(business: Business, type: string) {
	const { id } = (await business.tell("records", { type })).at(-1);
	const lines: Line[] = await business.tell("records", { type: `${type}LineItem` });
	const owner = `${type.toLowerCase()}Id`;
	return lines.filter((line) => line[owner] === id && line.name.startsWith("Bed ")).length;
}

test("a long quote becomes a job, and the job's invoice has all that was added since", async ({
	page,
	business,
}) => {
	const quoteId = idOf("Quote", 46);
	await business.tell("update", { id: quoteId, fields: { quoteStatus: "APPROVED" } });
	await fill(business, "Quote", quoteId);
	await page.goto("/");
	await openScreen(page, `QuoteView ${quoteId}`);
	await expect(button(page, "Schedule Job")).toBeVisible();
	await cutLists(business);
	await button(page, "Schedule Job").click();
	await page.getByRole("switch", { name: "Schedule later" }).click();
	await button(page, "Save").click();
	await expect(page).toHaveURL(/JobView/);
	expect(await taken(business, "Job")).toBe(LINES);
	await more(page).click();
	await button(page, "Create Invoice").click();
	await expect(page).toHaveURL(/InvoiceView/);

	const { id: jobId } = (await business.tell("records", { type: "Job" })).at(-1);
	await fill(business, "Job", jobId);
	await openScreen(page, `JobView ${jobId}`);
	await more(page).click();
	await button(page, "Create Invoice").click();
	await expect.poll(() => taken(business, "Invoice")).toBe(LINES);
});

for (const [name, type] of [
	["Convert to Quote", "Quote"],
	["Convert to Job", "Job"],
] as const)
	test(`a long request loses no line: ${name}`, async ({ page, business }) => {
		const [request] = await business.tell("records", { type: "Request" });
		await fill(business, "Request", request.id);
		await page.goto("/");
		await openScreen(page, `RequestView ${request.id}`);
		await expect(more(page)).toBeVisible();
		await cutLists(business);
		if (type === "Job") await more(page).click();
		await button(page, name).click();
		if (type === "Quote") {
			await button(page, "Create New Quote").click();
			await page.getByLabel("Job title").fill("New beds");
		} else {
			await page.getByRole("switch", { name: "Schedule later" }).click();
		}
		await button(page, "Save").click();
		await expect(page).toHaveURL(new RegExp(`${type}View`));
		expect(await taken(business, type)).toBe(LINES);
	});

test("however few records a page holds, Home counts all visits, and a corrected invoice keeps its lines", async ({
	page,
	business,
}) => {
	const count = page.getByText(/^\d+ visits worth/);
	await page.goto("/");
	await expect(count).toHaveText(/^7 /);
	await cutLists(business);
	const { id: _, ...visit } = await business.tell("records", { id: idOf("Visit", "101/0") });
	await business.tell("create", { type: "Visit", fields: visit });
	await expect(count).toHaveText(/^8 /);

	const invoiceId = idOf("Invoice", 1021);
	await fill(business, "Invoice", invoiceId);
	await openScreen(page, `InvoiceView ${invoiceId}`);
	await page.getByText(`Bed ${LINES}`).click();
	await page.getByRole("textbox", { name: "Name", exact: true }).fill("Bed of roses");
	await button(page, "Save").click();
	await expect(page.getByText("Bed of roses").filter({ visible: true })).toBeVisible();
	await expect(page.getByText(/^Bed \d/).filter({ visible: true })).toHaveCount(LINES - 1);
});
