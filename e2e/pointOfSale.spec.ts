/*
 * Sells as a seller would, by tapped card, typed card or cash, and compares the payments and
 * invoices in the records with what the screens say. `sell` leads to the amount with its tax,
 * where a test picks the way to pay. Failures and the answer of the client's card are set up
 * before the press that they should hit, and a reload stands for an app that ended. A business can
 * have records from the start, so the tests compare with what they counted or listed before. Tax
 * is 6% throughout: 20 becomes 21.20.
 */
import type { Page } from "@playwright/test";
import { enterCard } from "./enterCard";
import { prepareAnswer } from "./phone";
import { type Business, button, expect, pressBack, test } from "./walk";

/** From Home to the amount with its tax. */
async function sell(page: Page, amount: string) {
	// The page must show this button, so a test that comes from an earlier sale has to leave that
	// one first.
	await button(page, "Collect payment").click();
	await page.getByLabel("Payment amount", { exact: true }).click();
	// The keys go to whatever has the focus, hence the click on the field before.
	await page.keyboard.type(amount);
	await button(page, "Confirm Amount").click();
	// The ways to pay are offered on this screen, so callers can press one at once.
	await expect(page.getByText("Subtotal")).toBeVisible();
}

const loadPayments = (business: Business): Promise<{ id: string; amount: number }[]> =>
	business.control("records", { type: "PaymentRecord" });

test.describe("of a seller who takes cards", () => {
	// This holds for the tests of this group. The one about the More menu stands outside and runs
	// with the default business.
	test.use({ businessType: "pos" });

	test("a declined card, a lost answer and an ended app charge nobody twice", async ({
		page,
		business,
	}) => {
		const paymentIdsBefore = (await loadPayments(business)).map(({ id }) => id);
		await page.goto("/");
		await sell(page, "45.50");
		// The decline is for one attempt: the next press of Tap to Pay has no prepared answer and
		// goes through.
		await prepareAnswer(page, "the client's card?", "declined");
		await button(page, /^Tap to Pay/).click();
		await button(page, "Back to Confirm Amount").click();
		// Two seconds leave time to reload the page before the answer to the capture arrives.
		await business.control("fail", {
			operation: "PaymentCapture",
			kind: "delay",
			ms: 2000,
			times: 1,
		});
		await button(page, /^Tap to Pay/).click();
		const loadCaptures = () => business.control("log", { operation: "PaymentCapture" });
		// The reload must come after the request has reached the service. Earlier, there would be
		// no payment to find again.
		await expect.poll(async () => (await loadCaptures()).length).toBe(1);
		await page.reload();

		await sell(page, "100");
		await button(page, /^Tap to Pay/).click();
		// The new sale is for 100, but the first press brings up the payment from before the
		// reload: 45.50 and 6% tax make 48.23. Only the press after "Done" charges the 106.00.
		await expect(page.getByText("You've collected a payment of $48.23")).toBeVisible({
			timeout: 45_000,
		});
		await button(page, "Done").click();
		await button(page, /^Tap to Pay/).click();
		await expect(page.getByText("You've collected a payment of $106.00")).toBeVisible();
		const newPayments = (await loadPayments(business)).filter(
			({ id }) => !paymentIdsBefore.includes(id),
		);
		// The whole list is compared, so a second charge for either sale would fail here.
		expect(newPayments.map(({ amount }) => amount)).toEqual([48.23, 106]);
		await button(page, "Done").click();
		await expect(page.getByText(/Today \| \$106\.00/)).toBeVisible();
		await expect(page.getByText(/Today \| \$48\.23/)).toBeVisible();
		// The declined card and the second one were for the same invoice.
		const invoiceRequests = await business.control("log", {
			operation: "CreatePlaceholderClientInvoice",
		});
		// Tap to Pay was pressed four times, but there were only two sales. The other request is
		// for the 100.
		expect(invoiceRequests).toHaveLength(2);
	});

	test("after a declined card, what was typed, ticked and added is paid in cash, and is in the books after a restart", async ({
		page,
		business,
	}) => {
		const paymentCountBefore = (await loadPayments(business)).length;
		await page.goto("/");
		await button(page, "Collect payment").click();
		await page.getByLabel("Payment amount", { exact: true }).click();
		await page.keyboard.type("12.49");
		await page.getByRole("checkbox", { name: "Snow clearing" }).click();
		await button(page, "Add a service").click();
		await page.keyboard.type("Key copy");
		await page.getByLabel("Price of Key copy").fill("5");
		await button(page, "Confirm Amount").click();
		// The typed 12.49 and the key copy at 5 leave 55 for the snow clearing. All three must
		// survive the declined card.
		await expect(page.getByText("$72.49")).toBeVisible();
		await prepareAnswer(page, "the client's card?", "declined");
		await button(page, /^Tap to Pay/).click();
		await button(page, "Back to Confirm Amount").click();
		await button(page, "Collect Payment Details").click();
		await button(page, "Cash").click();
		const operation = "InvoiceCreatePaymentRecord";
		// The failure hits the request that records the cash. The app has to recover from it by
		// itself, so the next check waits longer than usual, and the count at the end allows one
		// record, not two.
		await business.control("fail", { operation, kind: "dropAfter", times: 1 });
		await button(page, /^Record/).click();
		// 72.49 and 6% tax make 76.8394, rounded to 76.84.
		await expect(page.getByText("You've collected a payment of $76.84")).toBeVisible({
			timeout: 45_000,
		});

		// Loading the app anew drops what it held in memory, so the list has to come from what was
		// stored.
		await page.goto("/");
		await page.getByRole("tab", { name: "Payments" }).click();
		await expect(page.getByText(/Today \| \$76\.84/)).toBeVisible();
		expect(await loadPayments(business)).toHaveLength(paymentCountBefore + 1);
	});

	test("a sale that the office refunds isn't due again, and leads to its client, and its receipt can be sent again", async ({
		page,
		business,
	}) => {
		await page.goto("/");
		await sell(page, "80");
		await button(page, "Collect Payment Details").click();
		await button(page, "Cash").click();
		await button(page, /^Record/).click();
		await expect(page.getByText("You've collected a payment of $84.80")).toBeVisible();
		// The id is taken out of the copy, because the refund must point to the sale and not pass
		// for it.
		const { id: refundOfId, ...payment } = (await loadPayments(business)).at(-1) as { id: string };
		// The later fields replace those of the sale. 76.32 is 90% of 84.80, so the sale must
		// count as refunded, with nothing left to pay, even though a tenth was kept.
		const fields = { ...payment, refundOfId, amount: 76.32, adjustmentType: "REFUND" };
		// The refund is made outside the app, and before the list of payments is opened.
		await business.control("create", { type: "PaymentRecord", fields });

		await button(page, "Done").click();
		await page.getByRole("tab", { name: "Payments" }).click();
		const sale = button(page, /Walk-in client.*\$84\.80/);
		await expect(sale).toContainText("Refunded");
		await expect(sale).not.toContainText("left of");
		await sale.click();
		await expect(page.getByText("Still due")).toBeHidden();
		await button(page, "Walk-in client").click();
		await expect(page.getByLabel("Client info card")).toBeVisible();
		// Back from the client to the payment, which has the button to resend the receipt.
		await pressBack(page);
		await button(page, "Resend").click();
		await button(page, "Send by email").click();
		await expect(page.getByText(/^Hi there,\s+Thank you for your payment/)).toBeVisible();
	});

	test("after a typed card was declined, one press leads back to the amount, and it is paid in cash", async ({
		page,
		business,
	}) => {
		const paymentCountBefore = (await loadPayments(business)).length;
		await page.goto("/");
		await sell(page, "20");
		await button(page, "Collect Payment Details").click();
		await button(page, "Enter card details").click();
		// The charge to this card number is declined.
		await enterCard(page, "4000000000000002");
		await button(page, "Charge $21.20").click();
		await button(page, "Back to Confirm Amount").click();
		await expect(page.getByText("Subtotal")).toBeVisible();
		await button(page, "Collect Payment Details").click();
		await button(page, "Cash").click();
		await button(page, /^Record/).click();
		await expect(page.getByText("You've collected a payment of $21.20")).toBeVisible();
		expect(await loadPayments(business)).toHaveLength(paymentCountBefore + 1);
		const invoiceRequests = await business.control("log", {
			operation: "CreatePlaceholderClientInvoice",
		});
		// The declined card and the cash were for the same sale, so they share one invoice.
		expect(invoiceRequests).toHaveLength(1);
	});

	test("a payment from before the app ended isn't taken for that of the next client", async ({
		page,
		business,
	}) => {
		const paymentIdsBefore = (await loadPayments(business)).map(({ id }) => id);
		await page.goto("/");
		await sell(page, "20");
		const operation = "PaymentCapture";
		await business.control("fail", { operation, kind: "delay", ms: 2000, times: 1 });
		await button(page, /^Tap to Pay/).click();
		const loadCaptures = () => business.control("log", { operation });
		// As soon as the capture is logged, the page reloads, so the app never sees its answer.
		await expect.poll(async () => (await loadCaptures()).length).toBe(1);
		await page.reload();
		await sell(page, "20");
		await button(page, /^Tap to Pay/).click();
		// Both sales are for 20, so the amount can't tell whether the payment found belongs to
		// this client or the one before. The app shows it and leaves that to the seller.
		await expect(page.getByText(/For another client, start a new sale/)).toBeVisible({
			timeout: 45_000,
		});
		const newPayments = (await loadPayments(business)).filter(
			({ id }) => !paymentIdsBefore.includes(id),
		);
		// One payment of 21.20: the second press charged nothing.
		expect(newPayments.map(({ amount }) => amount)).toEqual([21.2]);
	});

	test("a payment is shown once, though the app ended before its last screen, and no invoice is left behind", async ({
		page,
		business,
	}) => {
		const loadInvoices = async (): Promise<{ id: string }[]> =>
			business.control("records", { type: "Invoice" });
		const invoicesBefore = await loadInvoices();
		await page.goto("/");
		await sell(page, "20");
		// The payment succeeds, and the app ends before its last screen.
		await button(page, /^Tap to Pay/).click();
		const countNewInvoices = async () => (await loadInvoices()).length - invoicesBefore.length;
		await expect
			.poll(async () => (await loadPayments(business)).some((one) => one.amount === 21.2))
			.toBe(true);
		// This comes before the last screen, so a reload here ends the app between the two.
		await expect(page.getByText("Approved!")).toBeVisible();
		await page.reload();
		await sell(page, "20");
		await button(page, /^Tap to Pay/).click();
		await expect(page.getByText(/For another client, start a new sale/)).toBeVisible();
		await button(page, "Done").click();
		// The second sale only brought up the earlier payment, so it must not leave an invoice of
		// its own.
		expect(await countNewInvoices()).toBe(1);

		// A slow service, a declined card, a corrected amount, and a client who walks away.
		await page.goto("/");
		await business.control("fail", {
			operation: "CreatePlaceholderClientInvoice",
			kind: "dropDuring",
			ms: 300,
			takes: 2000,
			times: 1,
		});
		await sell(page, "30");
		await prepareAnswer(page, "the client's card?", "declined");
		await button(page, /^Tap to Pay/).click();
		// After the failed request the app asks whose invoice it has found. Claiming it lets the
		// sale go on to the card, where the prepared decline is used.
		await button(page, "It's Mine").click();
		await button(page, "Back to Confirm Amount").click();
		await button(page, "Close").click();
		await page.getByLabel("Payment amount", { exact: true }).fill("25");
		await button(page, "Confirm Amount").click();
		await prepareAnswer(page, "the client's card?", "declined");
		await button(page, /^Tap to Pay/).click();
		await button(page, "Back to Confirm Amount").click();
		// The paid invoice and the one for 25. The one for 30 must go once the amount is
		// corrected, which can take a moment, hence the poll.
		await expect.poll(countNewInvoices).toBe(2);
		// The first press leads back to the typed amount, as it did before the correction, and the
		// second one leaves the sale.
		await button(page, "Close").click();
		await page.waitForTimeout(350);
		await button(page, "Close").click();
		// Only the paid invoice is left, as the client walked away from the other.
		await expect.poll(countNewInvoices).toBe(1);

		// The same, but the app ends.
		await sell(page, "35");
		await prepareAnswer(page, "the client's card?", "declined");
		await button(page, /^Tap to Pay/).click();
		await button(page, "Back to Confirm Amount").click();
		// The sale is still open here, so its invoice counts beside the paid one. It must go after
		// the next start, though nobody closed the sale.
		expect(await countNewInvoices()).toBe(2);
		await page.goto("/");
		await expect.poll(countNewInvoices).toBe(1);
	});
});

test("from the More menu each sale is paid, and an invoice that the client pays later stays", async ({
	page,
	business,
}) => {
	const paymentIdsBefore = (await loadPayments(business)).map(({ id }) => id);
	const loadInvoices = async (): Promise<{ id: string }[]> =>
		business.control("records", { type: "Invoice" });
	const invoiceCountBefore = (await loadInvoices()).length;
	// The flag is set before the app loads.
	await business.control("set", { flags: { pos_app_prototype: "on" } });
	await page.goto("/");
	await page.getByRole("tab", { name: "More" }).click();
	// The second client buys the same as the first.
	for (const amount of ["50", "50", "80"]) {
		await sell(page, amount);
		await button(page, "Collect Payment Details").click();
		await button(page, "Cash").click();
		await button(page, /^Record/).click();
		await expect(page.getByText("Payment Recorded")).toBeVisible();
		await button(page, "Done").click();
	}
	const newPayments = (await loadPayments(business)).filter(
		({ id }) => !paymentIdsBefore.includes(id),
	);
	// Two payments of 53 must be there: if the second sale were taken for the first, one would be
	// missing.
	expect(newPayments.map(({ amount }) => amount)).toEqual([53, 53, 84.8]);

	// Two sales whose card is declined: for the first, the client is asked to pay online, and the
	// second is given up.
	for (const isSent of [true, false]) {
		await sell(page, "20");
		await button(page, "Collect Payment Details").click();
		await button(page, "Enter card details").click();
		await enterCard(page, "4000000000000002");
		await button(page, "Charge $21.20").click();
		await expect(page.getByText("Your card was declined.")).toBeVisible();
		if (isSent) {
			await button(page, "Request Online Payment").click();
			await pressBack(page);
		}
		await button(page, "Close").click();
		// The next sale starts only once this one has left the screen.
		await expect(page.getByText("Your card was declined.")).toBeHidden();
	}
	// Three invoices of the cash sales and the one that was sent. The one that was given up must
	// be gone.
	await expect.poll(async () => (await loadInvoices()).length - invoiceCountBefore).toBe(4);
});

test.describe("of two sellers", () => {
	test.use({ businessType: "pos" });

	test("a colleague's invoice for the very same sale is never charged", async ({
		page,
		browser,
		baseURL,
		business,
	}) => {
		const paymentCountBefore = (await loadPayments(business)).length;
		// The colleague gets the same login in a context of their own, like a second phone of the
		// same business.
		const colleagueContext = await browser.newContext({
			baseURL,
			viewport: page.viewportSize(),
			storageState: await page.context().storageState(),
		});
		const colleaguePage = await colleagueContext.newPage();
		// Both reach the same amount before either asks for an invoice, so nothing in the sales
		// themselves tells them apart.
		for (const sellerPage of [page, colleaguePage]) {
			await sellerPage.goto("/");
			await sell(sellerPage, "20");
		}
		const operation = "CreatePlaceholderClientInvoice";
		await business.control("fail", { operation, kind: "dropBefore", times: 1 });
		await button(page, /^Tap to Pay/).click();
		// The failure is for one request. Waiting for the log makes sure that it hits this seller
		// and not the colleague.
		await expect.poll(async () => (await business.control("log", { operation })).length).toBe(1);
		await prepareAnswer(colleaguePage, "the client's card?", "declined");
		// The declined card leaves the colleague with an unpaid invoice for the same amount.
		await button(colleaguePage, /^Tap to Pay/).click();

		// The app offers the seller the colleague's invoice, and this answer must keep it from
		// being charged here.
		await button(page, "It's Not Mine").click();
		await button(colleaguePage, "Back to Confirm Amount").click();
		await button(colleaguePage, /^Tap to Pay/).click();
		await expect(colleaguePage.getByText("You've collected a payment of $21.20")).toBeVisible();
		// This seller is back at the amount and hasn't charged anything. The one new payment is
		// the colleague's.
		await expect(page.getByText("Subtotal")).toBeVisible();
		expect((await loadPayments(business)).length).toBe(paymentCountBefore + 1);
		// The test opened this context itself, and the browser outlives the test, so it has to
		// close it too.
		await colleagueContext.close();
	});
});

test.describe("of a seller who has just signed up", () => {
	test.use({ businessType: "demo" });

	test("the demo leads on to real payments", async ({ page, business }) => {
		// The service has no record for a business that has never begun the set-up.
		const body = { data: { briskoPaymentsMobileSignUpProgress: null, user: null } };
		// Without `times`, this answer stays through the whole demo, until `heal`.
		await business.control("fail", { operation: "BriskoPaymentsSetUp", kind: "answer", body });
		await page.goto("/");
		await expect(page.getByText("Step 1: Connect to Stripe to collect payments")).toBeVisible();
		await button(page, "Try a Payment Demo").click();
		await page.getByRole("checkbox", { name: "Lawn mowing" }).click();
		await button(page, "Confirm Amount").click();
		await button(page, "Watch Payment Demo").click();
		await button(page, "Finish Payment Demo").click();
		// From here on the service must answer for real, or the set-up would still look as if it
		// had never begun.
		await business.control("heal");
		await button(page, "Up Next: Connect to Stripe").click();

		await expect(page.getByRole("heading", { name: "Connect to Stripe" })).toBeVisible();
		await button(page, "Continue").click();
		await page.getByLabel("Verification code").fill("123456");
		await button(page, "Verify").click();
		// This step is in a frame, which locators of the page itself don't look into.
		await page.frameLocator("iframe").getByText("Agree and submit").click();
		await expect(page.getByRole("heading", { name: "Connect to Plaid" })).toBeVisible();
		await button(page, "Continue").click();
		await button(page, "Got it").click();
		await sell(page, "20");
		// It is enough that the button can be pressed: no payment is made here.
		await expect(button(page, /^Tap to Pay/)).toBeEnabled();
	});
});
