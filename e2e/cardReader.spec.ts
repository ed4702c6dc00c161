/*
 * Takes card payments for one invoice through a reader whose answers the test prepares in advance.
 * The first test declines three cards before one is approved; the second loses contact with the
 * bank and turns to cash. Both look beyond the screen: at the stored payments and requests, or at
 * the money the processor still holds.
 */
import type { Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import { prepareAnswer } from "./phone";
import { button, expect, openScreen, test } from "./walk";

const invoiceId = idOf("Invoice", 1022);

/** The processor's ids of payments whose money is held. */
const loadHeldPaymentIds = (page: Page): Promise<string[]> =>
	page.evaluate(() => {
		const { outside } = globalThis as unknown as { outside: { reported(of: string): string[] } };
		const freed = outside.reported("money freed");
		// Held and freed payments are two growing lists of reports, so what is still held is their
		// difference.
		return outside.reported("money held").filter((one) => !freed.includes(one));
	});

test("the fourth card pays after three that were declined, each tried at once", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, `InvoiceView ${invoiceId}`);
	await button(page, "Collect Payment").click();
	await button(page, /^Payment method/).click();
	await page.getByText("Brisko Card Reader").last().click();
	await button(page, /^Collect Payment button/).click();
	for (let card = 1; card <= 3; card++) {
		await prepareAnswer(page, "the client's card?", "declined");
		await expect(page.getByText("Your card was declined.")).toBeVisible({ timeout: 15_000 });
		// After the third decline this starts the fourth try, for which no refusal is prepared.
		await button(page, "Try Again").click();
	}
	await expect(page.getByText("Approved!")).toBeVisible({ timeout: 15_000 });
	const payments = await business.control("records", { type: "PaymentRecord" });
	expect(payments.filter((one: { invoiceId: string }) => one.invoiceId === invoiceId)).toHaveLength(
		1,
	);
	// Declined cards must not reach the service: four tries, one request.
	expect(await business.control("log", { operation: "CreatePayment" })).toHaveLength(1);
});

test("a seller can't leave once the card is read, and takes cash when its bank can't be reached", async ({
	page,
	business,
}) => {
	await business.control("set", { flags: { collect_payments_refresh_mobile: "on" } });
	await page.goto("/");
	await openScreen(page, `InvoiceView ${invoiceId}`);
	await button(page, "Collect Payment").click();
	await prepareAnswer(page, "the client's card?", "unheard");
	await button(page, "Brisko Card Reader").click();
	await button(page, "Charge $245.92").click();
	// Pressed within the page: the bank answers after a second, and on a busy machine Playwright's click is slower.
	await page.waitForFunction(() => {
		const isAsking = document.body.textContent.includes("Asking the card's bank...");
		if (isAsking) document.querySelector<HTMLElement>('[aria-label="Cancel"]')?.click();
		return isAsking;
	});
	await expect(page.getByText(/bank couldn't be reached, so nothing was charged/)).toBeVisible();
	// The payment is unfinished, but its money is still held; recording the cash has to free it.
	expect(await loadHeldPaymentIds(page)).toHaveLength(1);
	await button(page, "Back to Payment Method").click();
	await button(page, "Cash").click();
	await button(page, "Record Payment of $245.92").click();
	await expect(page.getByText("Payment Recorded")).toBeVisible();
	await expect.poll(() => loadHeldPaymentIds(page)).toEqual([]);
});
