import type { Browser, Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import { storedSession } from "./session";
import { type Business, button, expect, openScreen, test } from "./walk";

/** Lily Whitford's, for $419.76. */
const quoteId = idOf("Quote", 42);

/** A colleague's phone, with the same record on it. */
async function openOnTwo(
	page: Page,
	{ browser, baseURL = "", business }: { browser: Browser; baseURL?: string; business: Business },
	screen: string,
	person = "maya",
): Promise<[Page, Page]> {
	const storageState = await storedSession(baseURL, business.email(person));
	const context = await browser.newContext({
		baseURL,
		storageState,
		viewport: page.viewportSize(),
		hasTouch: true,
	});
	const theirs = await context.newPage();
	for (const phone of [page, theirs]) {
		await phone.goto("/");
		await openScreen(phone, screen);
	}
	return [page, theirs];
}

const count = async (business: Business, type: string) =>
	(await business.tell("records", { type })).length;

test.describe("in the layout that bills quotes", () => {
	test.use({ person: "flora" });
	test("a quote that a colleague has billed isn't billed again", async ({
		page,
		browser,
		baseURL,
		business,
	}) => {
		const fields = { quoteStatus: "APPROVED" };
		await business.tell("update", { id: quoteId, fields });
		const phones = { browser, baseURL, business };
		const [mine, theirs] = await openOnTwo(page, phones, `QuoteView ${quoteId}`, "flora");
		const before = await count(business, "Invoice");
		await expect(button(mine, "Generate Invoice")).toBeVisible();
		await button(theirs, "Generate Invoice").click();
		await expect(theirs).toHaveURL(/InvoiceView/);
		await button(mine, "Generate Invoice").click();
		await expect(mine.getByText(/^Invoice #\d+ was made from this already$/)).toBeVisible();
		await button(mine, "Open invoice").click();
		await expect(mine).toHaveURL(/InvoiceView/);
		expect(await count(business, "Invoice")).toBe(before + 1);
	});
});

test("of two jobs that are made from one quote the second is asked about", async ({
	page,
	browser,
	baseURL,
	business,
}) => {
	await business.tell("update", { id: quoteId, fields: { quoteStatus: "APPROVED" } });
	const phones = { browser, baseURL, business };
	const [mine, theirs] = await openOnTwo(page, phones, `QuoteView ${quoteId}`);
	const before = await count(business, "Job");
	for (const phone of [mine, theirs]) {
		await button(phone, "Schedule Job").click();
		await phone.getByRole("switch", { name: "Schedule later" }).click();
	}
	await button(theirs, "Save").click();
	await expect(theirs).toHaveURL(/JobView/);
	await button(mine, "Save").click();
	await expect(mine.getByText(/^Job #\d+ was made from this already$/)).toBeVisible();
	await button(mine, "Cancel").click();
	await expect(button(mine, "Save")).toBeEnabled();
	expect(await count(business, "Job")).toBe(before + 1);
	await button(mine, "Save").click();
	await button(mine, "Make another").click();
	await expect(mine).toHaveURL(/JobView/);
	expect(await count(business, "Job")).toBe(before + 2);
});
