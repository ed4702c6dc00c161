/*
 * Takes payments on one invoice and checks both the screens and the payment records that the
 * service keeps. Each test counts on $245.92 being due at its start, and `openPayment` leads it to
 * the payment screen. Lost answers, declined cards and a colleague's cash payment come in between,
 * and the amounts on the buttons show whether the app has kept up with what is still due.
 */
import type { Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import { enterCard } from "./enterCard";
import { type Business, button, expect, openScreen, pressBack, test } from "./walk";

const invoiceId = idOf("Invoice", 1022);

async function openPayment(page: Page, business: Business, flags?: Record<string, string>) {
	// Set before the app loads, so that it starts with these flags; the caller's flags can
	// override the one given here.
	await business.control("set", { flags: { collect_payments_refresh_mobile: "on", ...flags } });
	await page.goto("/");
	await openScreen(page, `InvoiceView ${invoiceId}`);
	await button(page, "Collect Payment").click();
}

/** Leaves $200 to pay. */
const takeCashAsColleague = (business: Business) =>
	business.control("create", {
		type: "PaymentRecord",
		fields: {
			invoiceId,
			adjustmentType: "PAYMENT",
			amount: 45.92,
			paymentType: "CASH",
			entryDate: new Date().toISOString(),
		},
	});

test("a client adds a tip, pays once on a bad connection, and nothing leads back to the button", async ({
	page,
	business,
}) => {
	await openPayment(page, business, { tips_on_mobile: "on" });
	await button(page, "Enter card details").click();
	await page.getByRole("radio", { name: "15%" }).click();
	// The tip is 15% of $232.00 and not of the $245.92 due, which would give $36.89.
	await expect(page.getByText("Includes $34.80 tip")).toBeVisible();
	await button(page, "Continue to Pay").click();
	await enterCard(page, "4242424242424242");
	// The payment's answer is lost once and the confirmation keeps failing, so the app must find
	// out in another way that the payment went through. Sending it again would show in the log
	// count below.
	await business.control("fail", { operation: "CreatePayment", kind: "dropAfter", times: 1 });
	await business.control("fail", { operation: "PaymentConfirmation", kind: "status", status: 500 });
	// $245.92 due and $34.80 tip make $280.72. The double click must not pay twice.
	await button(page, "Pay $280.72").dblclick();
	await expect(page.getByText("Payment successful")).toBeVisible({ timeout: 30_000 });
	await page.goBack();
	await expect(page.getByText("Payment successful")).toBeHidden();
	await expect(button(page, "Resend")).toBeVisible();
	// Covers the button that pays as well as the one that leads to the payment screen.
	await expect(page.getByRole("button", { name: /^Pay \$|^Collect Payment/ })).toHaveCount(0);
	expect(await business.control("records", { type: "PaymentRecord" })).toEqual(
		expect.arrayContaining([
			expect.objectContaining({ invoiceId, amount: 245.92, tipAmount: 34.8 }),
		]),
	);
	expect(await business.control("log", { operation: "CreatePayment" })).toHaveLength(1);
});

test("a tip stays chosen when a colleague has taken a part meanwhile", async ({
	page,
	business,
}) => {
	await openPayment(page, business, { tips_on_mobile: "on" });
	await button(page, /4242/).click();
	await button(page, "Say thanks with a tip").click();
	await page.getByRole("radio", { name: "15%" }).click();
	await takeCashAsColleague(business);
	// Still shows the old total, as the colleague's cash has lowered the amount due behind the
	// page's back; this attempt has to fail first.
	await button(page, "Pay $280.72").click();
	await button(page, "Try Again").click();
	// $200.00 and the tip of $34.80. The tip stays as chosen and isn't worked out anew, which for
	// 15% of $200.00 would give $30.00.
	await button(page, "Pay $234.80").click();
	await expect(page.getByText("Payment successful")).toBeVisible();
	expect(await business.control("records", { type: "PaymentRecord" })).toEqual(
		expect.arrayContaining([expect.objectContaining({ invoiceId, amount: 200, tipAmount: 34.8 })]),
	);
});

test("an amount that is being typed stays when a colleague has taken a part meanwhile", async ({
	page,
	business,
}) => {
	await openPayment(page, business);
	await button(page, "Enter card details").click();
	await expect(page.getByLabel("Card: number")).toBeVisible();
	await takeCashAsColleague(business);
	// Holds back the next answer for two seconds, so the new balance arrives while the user is
	// typing.
	await business.control("fail", {
		operation: "PaymentOverlay",
		kind: "delay",
		ms: 2000,
		times: 1,
	});
	await pressBack(page);
	await button(page, "Edit payment amount").click();
	// Allowed under the old balance of $245.92 but too much for the new one of $200.00.
	await page.getByLabel("Payment amount value input").fill("230");
	// Shows that the new balance has arrived, so the save below is measured against it.
	await expect(page.getByText("$200.00").last()).toBeVisible();
	await button(page, "Save Amount").click();
	// The message proves that the typed 230 is still there; had the field been reset to $200.00,
	// the save would have gone through.
	await expect(page.getByText("Amount must be equal to or less than")).toBeVisible();
});

test("a declined card can be tried again and again, is on file once, and half is paid in cash", async ({
	page,
	business,
}) => {
	await openPayment(page, business);
	await button(page, "Edit payment amount").click();
	await page.getByLabel("Payment amount value input").fill("100");
	await button(page, "Save Amount").click();
	await expect(page.getByText("Save Amount")).toBeHidden();
	await button(page, "Enter card details").click();
	await enterCard(page, "4000000000000341");
	const keepCardSwitch = page.getByRole("switch", { name: "Keep this card on file" });
	// Two attempts without keeping the card, then two with it.
	for (const isKept of [false, false, true, true]) {
		// The third round turns the switch on. The card is then on file despite the declined
		// charge and the switch is disabled, so the fourth round must not click it.
		if (isKept && (await keepCardSwitch.isEnabled())) await keepCardSwitch.click();
		await button(page, "Charge $100.00").click();
		await expect(page.getByText("Your card was declined.")).toBeVisible();
		await button(page, "Try Again").click();
	}
	await expect(keepCardSwitch).toBeDisabled();
	await button(page, "Charge $100.00").click();
	await button(page, "Back to Payment Method").click();
	await button(page, "Cash").click();
	await button(page, "Record Payment of $100.00").click();
	await expect(page.getByText("Payment Recorded")).toBeVisible();
	await button(page, "Done").click();
	// $245.92 less the $100.00 in cash; the declined charges took nothing off.
	await expect(page.getByText("$145.92").last()).toBeVisible();
	const cards: { last4: string }[] = await business.control("records", {
		type: "CreditCardPaymentMethod",
	});
	// Repeated attempts after the card was kept must not have stored it a second time.
	expect(cards.filter(({ last4 }) => last4 === "0341")).toHaveLength(1);
});
