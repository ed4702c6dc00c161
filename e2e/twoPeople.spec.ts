import type { Browser, Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import { drawSignature, show } from "./phone";
import { storedSession } from "./session";
import { type Business, button, expect, more, openScreen, test } from "./walk";

/** Lily Whitford's quote for $419.76. */
const quoteId = idOf("Quote", 42);

/** Opens the same record on a colleague's phone too. */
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
	test("a quote that a colleague has billed is billed again only after a question", async ({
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
		await expect(mine.getByText("This quote was converted already")).toBeVisible();
		await button(mine, "Cancel").click();
		expect(await count(business, "Invoice")).toBe(before + 1);
	});
});

test("a second job from the same quote is made only after a question", async ({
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
	await button(mine, "Make the job anyway").click();
	await expect(mine).toHaveURL(/JobView/);
	expect(await count(business, "Job")).toBe(before + 2);
});

test("a second quote for the same request is made only after a question", async ({
	page,
	browser,
	baseURL,
	business,
}) => {
	const phones = { browser, baseURL, business };
	const requestId = idOf("Request", "Monthly garden care");
	const [mine, theirs] = await openOnTwo(page, phones, `RequestView ${requestId}`);
	const before = await count(business, "Quote");
	for (const phone of [mine, theirs]) {
		await button(phone, "Convert to Quote").click();
		await button(phone, "Create New Quote").click();
		await expect(button(phone, "Save")).toBeVisible();
	}
	await button(theirs, "Save").click();
	await expect(theirs).toHaveURL(/QuoteView/);
	await button(mine, "Save").click();
	await expect(mine.getByText(/^Quote #\d+ was made from this already$/)).toBeVisible();
	await button(mine, "Open quote").click();
	await expect(mine).toHaveURL(/QuoteView/);
	expect(await count(business, "Quote")).toBe(before + 1);
});

const lineOf = async (business: Business, owner: string, id: string) =>
	(await business.tell("records", { type: `${owner}LineItem` })).find(
		(line: Record<string, string>) => line[`${owner.toLowerCase()}Id`] === id,
	).id;

test("a signature counts only for the amount that was shown, and a converted quote stays converted", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, `QuoteView ${quoteId}`);
	await more(page).click();
	await button(page, "Approve").click();
	await expect(page.getByText("$419.76").last()).toBeVisible();
	const id = await lineOf(business, "Quote", quoteId);
	await business.tell("update", { id, fields: { unitPrice: 265 } });
	await drawSignature(page);
	await button(page, "Confirm").click();
	await expect(page.getByText("It was $419.76 and is $1,267.76 now.")).toBeVisible();
	await button(page, "OK").click();
	expect((await business.tell("records", { id: quoteId })).signature).toBeNull();
	// The pad is empty, and shows the new amount.
	await expect(page.getByText("Sign here")).toBeVisible();
	await expect(page.getByText("$1,267.76").last()).toBeVisible();
	await drawSignature(page);
	await business.tell("update", { id: quoteId, fields: { quoteStatus: "CONVERTED" } });
	await button(page, "Confirm").click();
	await expect(page.getByText("Signature saved as a note")).toBeVisible();
	await expect(page.getByText("Converted").last()).toBeVisible();
	const { signature, quoteStatus } = await business.tell("records", { id: quoteId });
	expect([Boolean(signature), quoteStatus]).toEqual([true, "CONVERTED"]);
});

const payDepositInCash = async (page: Page) => {
	await button(page, /^Payment method/).click();
	await page.getByRole("radio", { name: "Cash", exact: true }).click();
	await expect(page.getByText("Select payment method")).toBeHidden();
	await button(page, "Collect Deposit button").click();
};

test("a quote is approved at the total that was read, also by the payment of its deposit", async ({
	page,
	business,
}) => {
	const id = await lineOf(business, "Quote", quoteId);
	const costs = (unitPrice: number) => business.tell("update", { id, fields: { unitPrice } });
	const statusNow = async () => (await business.tell("records", { id: quoteId })).quoteStatus;
	const deposit = { rate: 25, type: "Percent" };
	await business.tell("update", { id: quoteId, fields: { deposit } });
	await page.goto("/");
	await openScreen(page, `QuoteView ${quoteId}`);
	await button(page, "Approve").click();
	await button(page, "Skip").click();
	await expect(page.getByText("$104.94").last()).toBeVisible();
	await costs(265);
	await button(page, "Approve and Collect Deposit Later").click();
	await expect(page.getByText("It was $419.76 and is $1,267.76 now.")).toBeVisible();
	await button(page, "Cancel").click();
	await payDepositInCash(page);
	await expect(page.getByText("$104.94 payment collected")).toBeVisible();
	await expect(page.getByText("The quote isn't approved yet")).toBeVisible();
	await button(page, "OK").click();
	expect(await statusNow()).toBe("AWAITING_RESPONSE");
	await button(page, "Done").click();

	await button(page, "Approve").click();
	await button(page, "Skip").click();
	await button(page, "Approve and Collect Deposit Later").click();
	await expect.poll(statusNow).toBe("APPROVED");
});

test("a deposit is taken for billed work only after a question", async ({ page }) => {
	await page.goto("/");
	await openScreen(page, `QuoteView ${idOf("Quote", 44)}`);
	await more(page).click();
	await button(page, "Collect Deposit").click();
	await payDepositInCash(page);
	await expect(page.getByText("Invoice #1028 was made from this already")).toBeVisible();
	await button(page, "Cancel").click();
	await button(page, "Collect Deposit button").click();
	await button(page, "Collect it anyway").click();
	await expect(page.getByText(/payment collected$/)).toBeVisible();
});

const invoiceId = idOf("Invoice", 1022);

test("a second attempt pays what is due by now, and keeps the cheque's number", async ({
	page,
	business,
}) => {
	await business.tell("set", { flags: { collect_payments_refresh_mobile: "on" } });
	await page.goto("/");
	await openScreen(page, `InvoiceView ${invoiceId}`);
	await button(page, "Collect Payment").click();
	await button(page, "Check").click();
	const number = page.getByRole("textbox", { name: "Check Number" });
	await number.fill("118");
	const paid = { invoiceId, adjustmentType: "PAYMENT", amount: 45.92, paymentType: "CASH" };
	const entryDate = new Date().toISOString();
	await business.tell("create", { type: "PaymentRecord", fields: { ...paid, entryDate } });
	await button(page, "Record Payment of $245.92").click();
	await expect(page.getByText(/^Less is due by now/)).toBeVisible();
	await button(page, "Try Again").click();
	await expect(number).toHaveValue("118");
	await business.tell("remove", { id: invoiceId });
	await button(page, "Record Payment of $200.00").click();
	// The hidden screen behind it says so as well, once it has refetched.
	const gone = page.getByText("This isn't there any more").filter({ visible: true });
	await expect(gone).toBeVisible();
});

test("an open form shows what a colleague has ticked, once the phone is woken and after a refused save", async ({
	page,
	browser,
	baseURL,
	business,
}) => {
	const formIds = [idOf("Form", "Garden handover")];
	const visits = await business.tell("records", { type: "Visit" });
	const visit = visits.find(({ isComplete }: { isComplete: boolean }) => !isComplete);
	await business.tell("update", { id: visit.jobId, fields: { formIds } });
	const phones = { browser, baseURL, business };
	const [mine, theirs] = await openOnTwo(page, phones, `VisitView ${visit.id}`);
	const tick = (phone: Page, name: string) => phone.getByRole("checkbox", { name });
	async function tickElsewhere(name: string) {
		await button(theirs, /^Garden handover/).click();
		await tick(theirs, name).click();
		await button(theirs, "Save Progress").click();
		await expect(button(theirs, "Save Progress")).toBeHidden();
	}
	await button(mine, /^Garden handover/).click();
	await tick(mine, "Front").click();

	await show(mine, "hidden");
	await tickElsewhere("Back");
	await show(mine, "visible");
	await expect(tick(mine, "Back")).toBeChecked();
	await expect(tick(mine, "Front")).toBeChecked();

	await tickElsewhere("Mower");
	const userErrors = [{ path: ["items"], message: "Too many photos" }];
	const operation = "VisitFormSubmissionSave";
	await business.tell("fail", { operation, kind: "userErrors", userErrors, times: 1 });
	await button(mine, "Save Progress").click();
	await expect(mine.getByText("Too many photos")).toBeVisible();
	await expect(tick(mine, "Mower")).toBeChecked();
});
