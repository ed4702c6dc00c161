import type { Page } from "@playwright/test";
import { enterCard } from "./card";
import { answer } from "./phone";
import { type Business, button, expect, pressBack, test } from "./walk";

/** From Home to the amount with its tax. */
async function sell(page: Page, amount: string) {
	await button(page, "Collect payment").click();
	await page.getByLabel("Payment amount", { exact: true }).click();
	await page.keyboard.type(amount);
	await button(page, "Confirm Amount").click();
	await expect(page.getByText("Subtotal")).toBeVisible();
}

const payments = (business: Business): Promise<{ id: string; amount: number }[]> =>
	business.tell("records", { type: "PaymentRecord" });

test.describe("of a seller who takes cards", () => {
	test.use({ size: "pos" });

	test("a declined card, a lost answer and an ended app charge nobody twice", async ({
		page,
		business,
	}) => {
		const before = (await payments(business)).map(({ id }) => id);
		await page.goto("/");
		await sell(page, "45.50");
		await answer(page, "the client's card?", "declined");
		await button(page, /^Tap to Pay/).click();
		await button(page, "Back to Confirm Amount").click();
		await business.tell("fail", {
			operation: "PaymentCapture",
			kind: "delay",
			ms: 2000,
			times: 1,
		});
		await button(page, /^Tap to Pay/).click();
		const captures = () => business.tell("log", { operation: "PaymentCapture" });
		await expect.poll(async () => (await captures()).length).toBe(1);
		await page.reload();

		await sell(page, "100");
		await button(page, /^Tap to Pay/).click();
		await expect(page.getByText("You've collected a payment of $48.23")).toBeVisible({
			timeout: 45_000,
		});
		await button(page, "Done").click();
		await button(page, /^Tap to Pay/).click();
		await expect(page.getByText("You've collected a payment of $106.00")).toBeVisible();
		const made = (await payments(business)).filter(({ id }) => !before.includes(id));
		expect(made.map(({ amount }) => amount)).toEqual([48.23, 106]);
		await button(page, "Done").click();
		await expect(page.getByText(/Today \| \$106\.00/)).toBeVisible();
		await expect(page.getByText(/Today \| \$48\.23/)).toBeVisible();
		// The declined card and the second one were for the same invoice.
		const bills = await business.tell("log", { operation: "CreatePlaceholderClientInvoice" });
		expect(bills).toHaveLength(2);
	});

	test("after a declined card, what was typed, ticked and added is paid in cash, and is in the books after a restart", async ({
		page,
		business,
	}) => {
		const before = (await payments(business)).length;
		await page.goto("/");
		await button(page, "Collect payment").click();
		await page.getByLabel("Payment amount", { exact: true }).click();
		await page.keyboard.type("12.49");
		await page.getByRole("checkbox", { name: "Snow clearing" }).click();
		await button(page, "Add a service").click();
		await page.keyboard.type("Key copy");
		await page.getByLabel("Price of Key copy").fill("5");
		await button(page, "Confirm Amount").click();
		await expect(page.getByText("$72.49")).toBeVisible();
		await answer(page, "the client's card?", "declined");
		await button(page, /^Tap to Pay/).click();
		await button(page, "Back to Confirm Amount").click();
		await button(page, "Collect Payment Details").click();
		await button(page, "Cash").click();
		const operation = "InvoiceCreatePaymentRecord";
		await business.tell("fail", { operation, kind: "dropAfter", times: 1 });
		await button(page, /^Record/).click();
		await expect(page.getByText("You've collected a payment of $76.84")).toBeVisible({
			timeout: 45_000,
		});

		await page.goto("/");
		await page.getByRole("tab", { name: "Payments" }).click();
		await expect(page.getByText(/Today \| \$76\.84/)).toBeVisible();
		expect(await payments(business)).toHaveLength(before + 1);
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
		const { id: refundOfId, ...payment } = (await payments(business)).at(-1) as { id: string };
		const fields = { ...payment, refundOfId, amount: 76.32, adjustmentType: "REFUND" };
		await business.tell("create", { type: "PaymentRecord", fields });

		await button(page, "Done").click();
		await page.getByRole("tab", { name: "Payments" }).click();
		const sale = button(page, /Walk-in client.*\$84\.80/);
		await expect(sale).toContainText("Refunded");
		await expect(sale).not.toContainText("left of");
		await sale.click();
		await expect(page.getByText("Still due")).toBeHidden();
		await button(page, "Walk-in client").click();
		await expect(page.getByLabel("Client info card")).toBeVisible();
		await pressBack(page);
		await button(page, "Resend").click();
		await button(page, "Send by email").click();
		await expect(page.getByText(/^Hi there,\s+Thank you for your payment/)).toBeVisible();
	});

	test("after a typed card was declined, one press leads back to the amount, and it is paid in cash", async ({
		page,
		business,
	}) => {
		const before = (await payments(business)).length;
		await page.goto("/");
		await sell(page, "20");
		await button(page, "Collect Payment Details").click();
		await button(page, "Enter card details").click();
		await enterCard(page, "4000000000000002");
		await button(page, "Charge $21.20").click();
		await button(page, "Back to Confirm Amount").click();
		await expect(page.getByText("Subtotal")).toBeVisible();
		await button(page, "Collect Payment Details").click();
		await button(page, "Cash").click();
		await button(page, /^Record/).click();
		await expect(page.getByText("You've collected a payment of $21.20")).toBeVisible();
		expect(await payments(business)).toHaveLength(before + 1);
		const bills = await business.tell("log", { operation: "CreatePlaceholderClientInvoice" });
		expect(bills).toHaveLength(1);
	});

	test("a payment from before the app ended isn't taken for that of the next client", async ({
		page,
		business,
	}) => {
		const before = (await payments(business)).map(({ id }) => id);
		await page.goto("/");
		await sell(page, "20");
		const operation = "PaymentCapture";
		await business.tell("fail", { operation, kind: "delay", ms: 2000, times: 1 });
		await button(page, /^Tap to Pay/).click();
		const captures = () => business.tell("log", { operation });
		await expect.poll(async () => (await captures()).length).toBe(1);
		await page.reload();
		await sell(page, "20");
		await button(page, /^Tap to Pay/).click();
		await expect(page.getByText(/For another client, start a new sale/)).toBeVisible({
			timeout: 45_000,
		});
		const made = (await payments(business)).filter(({ id }) => !before.includes(id));
		expect(made.map(({ amount }) => amount)).toEqual([21.2]);
	});

	test("a payment is shown once, though the app ended before its last screen, and no invoice is left behind", async ({
		page,
		business,
	}) => {
		const bills = async (): Promise<{ id: string }[]> =>
			business.tell("records", { type: "Invoice" });
		const before = await bills();
		await page.goto("/");
		await sell(page, "20");
		// The payment succeeds, and the app ends before its last screen.
		await button(page, /^Tap to Pay/).click();
		const made = async () => (await bills()).length - before.length;
		await expect
			.poll(async () => (await payments(business)).some((one) => one.amount === 21.2))
			.toBe(true);
		await expect(page.getByText("Approved!")).toBeVisible();
		await page.reload();
		await sell(page, "20");
		await button(page, /^Tap to Pay/).click();
		await expect(page.getByText(/For another client, start a new sale/)).toBeVisible();
		await button(page, "Done").click();
		expect(await made()).toBe(1);

		// A slow service, a declined card, a corrected amount, and a client who walks away.
		await page.goto("/");
		await business.tell("fail", {
			operation: "CreatePlaceholderClientInvoice",
			kind: "dropDuring",
			ms: 300,
			takes: 2000,
			times: 1,
		});
		await sell(page, "30");
		await answer(page, "the client's card?", "declined");
		await button(page, /^Tap to Pay/).click();
		await button(page, "It's Mine").click();
		await button(page, "Back to Confirm Amount").click();
		await button(page, "Close").click();
		await page.getByLabel("Payment amount", { exact: true }).fill("25");
		await button(page, "Confirm Amount").click();
		await answer(page, "the client's card?", "declined");
		await button(page, /^Tap to Pay/).click();
		await button(page, "Back to Confirm Amount").click();
		await expect.poll(made).toBe(2);
		await button(page, "Close").click();
		await page.waitForTimeout(350);
		await button(page, "Close").click();
		await expect.poll(made).toBe(1);

		// The same, but the app ends.
		await sell(page, "35");
		await answer(page, "the client's card?", "declined");
		await button(page, /^Tap to Pay/).click();
		await button(page, "Back to Confirm Amount").click();
		expect(await made()).toBe(2);
		await page.goto("/");
		await expect.poll(made).toBe(1);
	});
});

test("from the More menu each sale is paid, and an invoice that the client pays later stays", async ({
	page,
	business,
}) => {
	const known = (await payments(business)).map(({ id }) => id);
	const bills = async (): Promise<{ id: string }[]> =>
		business.tell("records", { type: "Invoice" });
	const before = (await bills()).length;
	await business.tell("set", { flags: { pos_app_prototype: "on" } });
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
	const made = (await payments(business)).filter(({ id }) => !known.includes(id));
	expect(made.map(({ amount }) => amount)).toEqual([53, 53, 84.8]);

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
		await expect(page.getByText("Your card was declined.")).toBeHidden();
	}
	await expect.poll(async () => (await bills()).length - before).toBe(4);
});

test.describe("of two sellers", () => {
	test.use({ size: "pos" });

	test("a colleague's invoice for the very same sale is never charged", async ({
		page,
		browser,
		baseURL,
		business,
	}) => {
		const before = (await payments(business)).length;
		const other = await browser.newContext({
			baseURL,
			viewport: page.viewportSize(),
			storageState: await page.context().storageState(),
		});
		const colleague = await other.newPage();
		for (const phone of [page, colleague]) {
			await phone.goto("/");
			await sell(phone, "20");
		}
		const operation = "CreatePlaceholderClientInvoice";
		await business.tell("fail", { operation, kind: "dropBefore", times: 1 });
		await button(page, /^Tap to Pay/).click();
		await expect.poll(async () => (await business.tell("log", { operation })).length).toBe(1);
		await answer(colleague, "the client's card?", "declined");
		await button(colleague, /^Tap to Pay/).click();

		await button(page, "It's Not Mine").click();
		await button(colleague, "Back to Confirm Amount").click();
		await button(colleague, /^Tap to Pay/).click();
		await expect(colleague.getByText("You've collected a payment of $21.20")).toBeVisible();
		await expect(page.getByText("Subtotal")).toBeVisible();
		expect((await payments(business)).length).toBe(before + 1);
		await other.close();
	});
});

test.describe("of a seller who has just signed up", () => {
	test.use({ size: "demo" });

	test("the demo leads on to real payments", async ({ page, business }) => {
		// The service has no record for a business that has never begun the set-up.
		const body = { data: { briskoPaymentsMobileSignUpProgress: null, user: null } };
		await business.tell("fail", { operation: "BriskoPaymentsSetUp", kind: "answer", body });
		await page.goto("/");
		await expect(page.getByText("Step 1: Connect to Stripe to collect payments")).toBeVisible();
		await button(page, "Try a Payment Demo").click();
		await page.getByRole("checkbox", { name: "Lawn mowing" }).click();
		await button(page, "Confirm Amount").click();
		await button(page, "Watch Payment Demo").click();
		await button(page, "Finish Payment Demo").click();
		await business.tell("heal");
		await button(page, "Up Next: Connect to Stripe").click();

		await expect(page.getByRole("heading", { name: "Connect to Stripe" })).toBeVisible();
		await button(page, "Continue").click();
		await page.getByLabel("Verification code").fill("123456");
		await button(page, "Verify").click();
		await page.frameLocator("iframe").getByText("Agree and submit").click();
		await expect(page.getByRole("heading", { name: "Connect to Plaid" })).toBeVisible();
		await button(page, "Continue").click();
		await button(page, "Got it").click();
		await sell(page, "20");
		await expect(button(page, /^Tap to Pay/)).toBeEnabled();
	});
});
