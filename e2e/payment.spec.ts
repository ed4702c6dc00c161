/*
 * Collects payments on one invoice through the app's screens and compares what the page says with
 * what the service got. `business.control` plants a fault in an operation, or returns the
 * service's records and its log of operations. The amounts rest on a balance of $245.92, so each
 * test needs the invoice without a payment from another test. `openCardPayment` stops before the
 * charging tap, so that its callers can plant a fault first.
 */
import type { Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import { enterCard } from "./enterCard";
import { button, expect, openScreen, test } from "./walk";

const invoiceId = idOf("Invoice", 1022);

/** From the invoice to the button that charges: $50 by the client's card. */
async function openCardPayment(page: Page) {
	await openScreen(page, `InvoiceView ${invoiceId}`);
	await button(page, "Collect Payment").click();
	// The pattern asks for a digit, so the click waits until the button names an amount.
	await button(page, /^Payment amount .*\d/).click();
	await page.getByLabel("Payment amount value input").fill("50");
	await button(page, "Save Amount").click();
	await button(page, /^Payment method/).click();
	await page.getByText("Credit card or bank account").click();
	await page.getByRole("radio", { name: /4242/ }).click();
	// Until the choice of methods has gone, it could cover the button that is returned.
	await expect(page.getByText("Select payment method")).toBeHidden();
	return button(page, /^Collect Payment button/);
}

test("a client pays half on a bad connection, and only once", async ({ page, business }) => {
	await page.goto("/");
	const collectButton = await openCardPayment(page);
	await business.control("fail", { operation: "CreatePayment", kind: "dropAfter", times: 1 });
	// Two clicks arrive in quick succession. The log must still hold one CreatePayment, which also
	// rules out a second one after the fault.
	await collectButton.dblclick();
	await expect(page.getByText("$50.00 payment collected")).toBeVisible();
	await page.getByRole("button", { name: "Done" }).click();
	// $245.92 - $50.00 = $195.92 is still due.
	await expect(page.getByText("$195.92")).toBeVisible();
	// `arrayContaining` allows further records, so the length of the log below has to show that
	// the client paid once.
	expect(await business.control("records", { type: "PaymentRecord" })).toEqual(
		expect.arrayContaining([expect.objectContaining({ invoiceId, amount: 50 })]),
	);
	const sentPayments = await business.control("log", { operation: "CreatePayment" });
	expect(sentPayments).toHaveLength(1);
});

test("a quick second tap charges nothing, and a card is charged only if it was chosen", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, `InvoiceView ${invoiceId}`);
	const loadCharges = () => business.control("log", { operation: "CreatePayment" });
	// On a slow phone the sheet rises slowly: the finger touches its backdrop first, then its button.
	await button(page, "Collect Payment").evaluate(async (button: HTMLElement) => {
		const pause = () => new Promise((resolve) => setTimeout(resolve, 20));
		button.click();
		while (!document.querySelector("[role=dialog]")) await pause();
		// Holds the animations that exist when the dialog appears. Later ones are neither slowed
		// nor awaited.
		const rising = document.getAnimations();
		// At a rate of 0.2, a motion of 300 ms takes 1500 ms, which leaves time for many rounds of
		// taps.
		for (const motion of rising) motion.updatePlaybackRate(0.2);
		while (rising.some(({ playState }) => playState === "running")) {
			// The taps go down the middle: in a window 800 pixels high, at 80, 400 and 760.
			for (const height of [0.1, 0.5, 0.95]) {
				const under = document.elementFromPoint(innerWidth / 2, innerHeight * height);
				(under as HTMLElement | null)?.click();
			}
			await pause();
		}
	});
	const methodRequiredText = page.getByText("Payment method is required");
	await expect(button(page, /^Payment amount .*\d/)).toBeVisible();
	// Without this complaint, no tap during the rise has made the button collect.
	await expect(methodRequiredText).toBeHidden();
	// After this pause, the same button has to react.
	await page.waitForTimeout(500);
	await button(page, "Collect Payment button").click();
	await expect(methodRequiredText).toBeVisible();
	expect(await loadCharges()).toEqual([]);

	await button(page, /^Payment method/).click();
	await page.getByText("Credit card or bank account").click();
	// The client's default card comes first.
	await page.getByRole("radio").first().click();
	await button(page, "Collect Payment button, Visa 4242").click();
	await expect(page.getByText("$245.92 payment collected")).toBeVisible();
	expect(await loadCharges()).toHaveLength(1);
});

test("after a declined card that isn't kept on file, the next one is entered and pays", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, `InvoiceView ${invoiceId}`);
	await button(page, "Collect Payment").click();
	await button(page, /^Payment method/).click();
	await page.getByText("Credit card or bank account").click();
	for (const card of ["4000000000000002", "4242424242424242"]) {
		await button(page, "Add new card").click();
		await enterCard(page, card);
		await button(page, "Use This Card").click();
		await button(page, /^Collect Payment button/).click();
		// The second card is accepted and ends the loop. The steps below belong to the declined
		// one.
		if (card.endsWith("4242")) break;
		await expect(page.getByText("Your card was declined.")).toBeVisible();
		await button(page, "Try Again").click();
		await page.waitForTimeout(500);
		// The card processor would refuse the same card without reading it.
		await button(page, "Collect Payment button").click();
		await expect(page.getByText("Payment method is required")).toBeVisible();
		await button(page, /^Payment method/).click();
		await page.getByText("Credit card or bank account").click();
	}
	await expect(page.getByText("$245.92 payment collected")).toBeVisible();
	// One operation for each card. The press without a payment method added none.
	expect(await business.control("log", { operation: "CreatePayment" })).toHaveLength(2);
});

test("cash is recorded beside a card payment whose answer got lost, and never taken for it", async ({
	page,
	business,
}) => {
	await page.goto("/");
	const collectButton = await openCardPayment(page);
	await business.control("fail", { operation: "CreatePayment", kind: "delay", ms: 1000, times: 1 });
	await collectButton.click();
	const loadPaidAmounts = async (): Promise<number[]> =>
		(await business.control("records", { type: "PaymentRecord" }))
			.filter((payment: { invoiceId: string }) => payment.invoiceId === invoiceId)
			.map(({ amount }: { amount: number }) => amount);
	// A reload before the service has the operation could cancel the payment itself, not just lose
	// its answer.
	await expect
		.poll(async () => (await business.control("log", { operation: "CreatePayment" })).length)
		.toBe(1);
	await page.reload();
	await expect.poll(loadPaidAmounts).toEqual([50]);

	await openScreen(page, `InvoiceView ${invoiceId}`);
	const recordCash = async () => {
		await button(page, "Collect Payment").click();
		await button(page, /^Payment method/).click();
		await page.getByText("Offline payment (cash").click();
		await page.getByRole("radio", { name: "Cash" }).first().click();
		await expect(page.getByText("Select payment method")).toBeHidden();
		await button(page, /^Collect Payment button/).click();
	};
	// The first attempt ends with the news of the card payment, and the amounts stay at [50]. The
	// second one records the cash.
	await recordCash();
	await expect(page.getByText("An earlier payment went through")).toBeVisible();
	// The `s` flag lets the dot match line breaks between the two texts.
	await expect(page.getByText(/\$50\.00 \(Card\).*Still due: \$195\.92/s)).toBeVisible();
	expect(await loadPaidAmounts()).toEqual([50]);
	await button(page, "Done").click();
	await recordCash();
	await expect(page.getByText("$195.92 payment collected")).toBeVisible();
	expect(await loadPaidAmounts()).toEqual([50, 195.92]);
});
