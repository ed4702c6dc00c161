/*
 * Checks what happens when a record changes under a screen that is already open, be it through a
 * colleague's phone or directly in the service. Most tests follow one pattern: open the record,
 * change it elsewhere, then act on the outdated screen. The app is expected to ask or refuse
 * first, and to go on only after a further answer. Counts and fields from the service show whether
 * anything was saved in the meantime. The quote, request and invoice ids come from idOf, so they
 * are known before a page is opened.
 */
import type { Browser, Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import { drawSignature, setVisibility } from "./phone";
import { signedInStorage } from "./session";
import { type Business, button, expect, moreButton, openScreen, test } from "./walk";

/** Lily Whitford's quote for $419.76. */
const quoteId = idOf("Quote", 42);

/** Opens the same record on a colleague's phone too. */
async function openOnTwoPhones(
	page: Page,
	{ browser, baseURL = "", business }: { browser: Browser; baseURL?: string; business: Business },
	screen: string,
	person = "maya",
): Promise<[Page, Page]> {
	const storageState = await signedInStorage(baseURL, business.email(person));
	// A context of its own has separate storage, so the second phone learns of changes only
	// through the service.
	const context = await browser.newContext({
		baseURL,
		storageState,
		viewport: page.viewportSize(),
		hasTouch: true,
	});
	const colleaguePage = await context.newPage();
	// Both phones have the record open before the caller changes anything. The caller's own page
	// comes first in the result.
	for (const eachPage of [page, colleaguePage]) {
		await eachPage.goto("/");
		await openScreen(eachPage, screen);
	}
	return [page, colleaguePage];
}

const countRecords = async (business: Business, type: string) =>
	(await business.control("records", { type })).length;

test.describe("in the layout that bills quotes", () => {
	test.use({ person: "flora" });
	test("a quote that a colleague has billed is billed again only after a question", async ({
		page,
		browser,
		baseURL,
		business,
	}) => {
		const fields = { quoteStatus: "APPROVED" };
		await business.control("update", { id: quoteId, fields });
		const phoneOptions = { browser, baseURL, business };
		// The colleague signs in as the same person as the test, so both phones have the layout
		// with the invoice button.
		const [ownPage, colleaguePage] = await openOnTwoPhones(
			page,
			phoneOptions,
			`QuoteView ${quoteId}`,
			"flora",
		);
		// Counted before either phone bills, so the difference at the end is what this test has
		// made.
		const before = await countRecords(business, "Invoice");
		await expect(button(ownPage, "Generate Invoice")).toBeVisible();
		await button(colleaguePage, "Generate Invoice").click();
		await expect(colleaguePage).toHaveURL(/InvoiceView/);
		// This screen was opened before the colleague's invoice existed, and still offers the
		// button.
		await button(ownPage, "Generate Invoice").click();
		await expect(ownPage.getByText("This quote was converted already")).toBeVisible();
		await button(ownPage, "Cancel").click();
		// Only the colleague's invoice was added; cancelling made none.
		expect(await countRecords(business, "Invoice")).toBe(before + 1);
	});
});

test("a second job from the same quote is made only after a question", async ({
	page,
	browser,
	baseURL,
	business,
}) => {
	await business.control("update", { id: quoteId, fields: { quoteStatus: "APPROVED" } });
	const phoneOptions = { browser, baseURL, business };
	const [ownPage, colleaguePage] = await openOnTwoPhones(
		page,
		phoneOptions,
		`QuoteView ${quoteId}`,
	);
	// Holds the number of jobs. Each save that goes through raises it by one.
	const invoiceCountBefore = await countRecords(business, "Job");
	// Both forms are open before either is saved, so neither could know of the other's job when it
	// was opened.
	for (const eachPage of [ownPage, colleaguePage]) {
		await button(eachPage, "Schedule Job").click();
		await eachPage.getByRole("switch", { name: "Schedule later" }).click();
	}
	await button(colleaguePage, "Save").click();
	await expect(colleaguePage).toHaveURL(/JobView/);
	await button(ownPage, "Save").click();
	await expect(ownPage.getByText(/^Job #\d+ was made from this already$/)).toBeVisible();
	await button(ownPage, "Cancel").click();
	// After cancelling, the form has to be usable again, with only the colleague's job stored.
	await expect(button(ownPage, "Save")).toBeEnabled();
	expect(await countRecords(business, "Job")).toBe(invoiceCountBefore + 1);
	// The question comes again at the second attempt, and only this answer makes the second job.
	await button(ownPage, "Save").click();
	await button(ownPage, "Make the job anyway").click();
	await expect(ownPage).toHaveURL(/JobView/);
	expect(await countRecords(business, "Job")).toBe(invoiceCountBefore + 2);
});

test("a second quote for the same request is made only after a question", async ({
	page,
	browser,
	baseURL,
	business,
}) => {
	const phoneOptions = { browser, baseURL, business };
	const requestId = idOf("Request", "Monthly garden care");
	const [ownPage, colleaguePage] = await openOnTwoPhones(
		page,
		phoneOptions,
		`RequestView ${requestId}`,
	);
	// Holds the number of quotes.
	const jobCountBefore = await countRecords(business, "Quote");
	for (const eachPage of [ownPage, colleaguePage]) {
		await button(eachPage, "Convert to Quote").click();
		await button(eachPage, "Create New Quote").click();
		await expect(button(eachPage, "Save")).toBeVisible();
	}
	await button(colleaguePage, "Save").click();
	await expect(colleaguePage).toHaveURL(/QuoteView/);
	await button(ownPage, "Save").click();
	await expect(ownPage.getByText(/^Quote #\d+ was made from this already$/)).toBeVisible();
	// Leads to the quote that the colleague has made, so the count rises by one and not by two.
	await button(ownPage, "Open quote").click();
	await expect(ownPage).toHaveURL(/QuoteView/);
	expect(await countRecords(business, "Quote")).toBe(jobCountBefore + 1);
});

/**
 * For "Quote" this searches the records of type QuoteLineItem by their quoteId, and takes the
 * first match. The owner needs at least one line, or reading the id throws.
 */
const findLineItemId = async (business: Business, ownerType: string, id: string) =>
	(await business.control("records", { type: `${ownerType}LineItem` })).find(
		(line: Record<string, string>) => line[`${ownerType.toLowerCase()}Id`] === id,
	).id;

test("a signature counts only for the amount that was shown, and a converted quote stays converted", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, `QuoteView ${quoteId}`);
	await moreButton(page).click();
	await button(page, "Approve").click();
	// The old amount has to be on the screen before the price changes, because the signature is
	// compared with what was shown.
	await expect(page.getByText("$419.76").last()).toBeVisible();
	const id = await findLineItemId(business, "Quote", quoteId);
	// Raises the total from $419.76 to $1,267.76 while the signature pad is open.
	await business.control("update", { id, fields: { unitPrice: 265 } });
	await drawSignature(page);
	await button(page, "Confirm").click();
	await expect(page.getByText("It was $419.76 and is $1,267.76 now.")).toBeVisible();
	await button(page, "OK").click();
	// Nothing may be kept of a signature that was given for the old amount.
	expect((await business.control("records", { id: quoteId })).signature).toBeNull();
	// The pad is empty, and shows the new amount.
	await expect(page.getByText("Sign here")).toBeVisible();
	await expect(page.getByText("$1,267.76").last()).toBeVisible();
	await drawSignature(page);
	// Now the amount stays the same but the status changes between signing and confirming.
	await business.control("update", { id: quoteId, fields: { quoteStatus: "CONVERTED" } });
	await button(page, "Confirm").click();
	await expect(page.getByText("Signature saved as a note")).toBeVisible();
	await expect(page.getByText("Converted").last()).toBeVisible();
	const { signature, quoteStatus } = await business.control("records", { id: quoteId });
	// The signature is kept, yet it doesn't set the converted quote back to approved.
	expect([Boolean(signature), quoteStatus]).toEqual([true, "CONVERTED"]);
});

/**
 * The list of methods has to close before the deposit can be collected. The result isn't awaited,
 * because some callers expect a question instead of a payment.
 */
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
	const id = await findLineItemId(business, "Quote", quoteId);
	const setPrice = (unitPrice: number) => business.control("update", { id, fields: { unitPrice } });
	const loadQuoteStatus = async () =>
		(await business.control("records", { id: quoteId })).quoteStatus;
	// 25% of $419.76 is the $104.94 that is awaited below.
	const deposit = { rate: 25, type: "Percent" };
	await business.control("update", { id: quoteId, fields: { deposit } });
	await page.goto("/");
	await openScreen(page, `QuoteView ${quoteId}`);
	await button(page, "Approve").click();
	await button(page, "Skip").click();
	await expect(page.getByText("$104.94").last()).toBeVisible();
	// Changed only after the deposit has been shown, so the screen now holds an outdated total.
	await setPrice(265);
	await button(page, "Approve and Collect Deposit Later").click();
	await expect(page.getByText("It was $419.76 and is $1,267.76 now.")).toBeVisible();
	await button(page, "Cancel").click();
	// The money is taken at the amount that was shown, but the payment must not approve the new
	// total, which nobody has read.
	await payDepositInCash(page);
	await expect(page.getByText("$104.94 payment collected")).toBeVisible();
	await expect(page.getByText("The quote isn't approved yet")).toBeVisible();
	await button(page, "OK").click();
	expect(await loadQuoteStatus()).toBe("AWAITING_RESPONSE");
	await button(page, "Done").click();

	// Opened afresh after the payment, so this approval is for the new total and goes through.
	await button(page, "Approve").click();
	await button(page, "Skip").click();
	await button(page, "Approve and Collect Deposit Later").click();
	// Polled, since no text on the screen tells when the approval is stored.
	await expect.poll(loadQuoteStatus).toBe("APPROVED");
});

// The chosen method outlasts the cancelled question, so the second attempt starts at the collect
// button.
test("a deposit is taken for billed work only after a question", async ({ page }) => {
	await page.goto("/");
	await openScreen(page, `QuoteView ${idOf("Quote", 44)}`);
	await moreButton(page).click();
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
	// The flag is set before the app is opened, so it holds from the start.
	await business.control("set", { flags: { collect_payments_refresh_mobile: "on" } });
	await page.goto("/");
	await openScreen(page, `InvoiceView ${invoiceId}`);
	await button(page, "Collect Payment").click();
	await button(page, "Check").click();
	const checkNumberField = page.getByRole("textbox", { name: "Check Number" });
	await checkNumberField.fill("118");
	// $245.92 - $45.92 leaves the $200.00 that the button has to show at the second attempt.
	const colleaguesPayment = {
		invoiceId,
		adjustmentType: "PAYMENT",
		amount: 45.92,
		paymentType: "CASH",
	};
	const entryDate = new Date().toISOString();
	// Paid while the form is open, so the button still names the old amount.
	await business.control("create", {
		type: "PaymentRecord",
		fields: { ...colleaguesPayment, entryDate },
	});
	await button(page, "Record Payment of $245.92").click();
	await expect(page.getByText(/^Less is due by now/)).toBeVisible();
	await button(page, "Try Again").click();
	// Going back to the form updates the amount but keeps what was typed.
	await expect(checkNumberField).toHaveValue("118");
	// With the invoice gone, the last attempt has to report that instead of recording a payment.
	await business.control("remove", { id: invoiceId });
	await button(page, "Record Payment of $200.00").click();
	// The hidden screen behind it says so as well, once it has refetched.
	const deletedRecordText = page.getByText("This isn't there any more").filter({ visible: true });
	await expect(deletedRecordText).toBeVisible();
});

test("an open form shows what a colleague has ticked, once the phone is woken and after a refused save", async ({
	page,
	browser,
	baseURL,
	business,
}) => {
	const formIds = [idOf("Form", "Garden handover")];
	const visits = await business.control("records", { type: "Visit" });
	// Takes the first visit that is still open. The form is attached to its job before either
	// phone loads the visit.
	const visit = visits.find(({ isComplete }: { isComplete: boolean }) => !isComplete);
	await business.control("update", { id: visit.jobId, fields: { formIds } });
	const phoneOptions = { browser, baseURL, business };
	const [ownPage, colleaguePage] = await openOnTwoPhones(
		page,
		phoneOptions,
		`VisitView ${visit.id}`,
	);
	const findCheckbox = (eachPage: Page, name: string) => eachPage.getByRole("checkbox", { name });
	// Opens the form anew each time, as saving closes it. Once the button is gone, the tick can be
	// expected on the other phone.
	async function tickOnColleaguesPhone(name: string) {
		await button(colleaguePage, /^Garden handover/).click();
		await findCheckbox(colleaguePage, name).click();
		await button(colleaguePage, "Save Progress").click();
		await expect(button(colleaguePage, "Save Progress")).toBeHidden();
	}
	await button(ownPage, /^Garden handover/).click();
	// This tick isn't saved, so it exists only on the own phone.
	await findCheckbox(ownPage, "Front").click();

	// The page is in the background while the colleague saves, so it has to catch up when it is
	// woken.
	await setVisibility(ownPage, "hidden");
	await tickOnColleaguesPhone("Back");
	await setVisibility(ownPage, "visible");
	await expect(findCheckbox(ownPage, "Back")).toBeChecked();
	// The fetched answers are merged with the unsaved tick and don't replace it.
	await expect(findCheckbox(ownPage, "Front")).toBeChecked();

	// This time the own phone stays awake, and it is the refused save that has to bring the new
	// tick.
	await tickOnColleaguesPhone("Mower");
	const userErrors = [{ path: ["items"], message: "Too many photos" }];
	const operation = "VisitFormSubmissionSave";
	// Refuses one save with a message that the form has to show.
	await business.control("fail", { operation, kind: "userErrors", userErrors, times: 1 });
	await button(ownPage, "Save Progress").click();
	await expect(ownPage.getByText("Too many photos")).toBeVisible();
	await expect(findCheckbox(ownPage, "Mower")).toBeChecked();
});
