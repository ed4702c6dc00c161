import type { Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import { expect, openScreen, test } from "./walk";

const invoiceId = idOf("Invoice", 1022);

/** From the invoice to the button that charges: $50 by the client's card. */
async function prepare(page: Page) {
	await openScreen(page, `InvoiceView ${invoiceId}`);
	const button = (name: string | RegExp) => page.getByRole("button", { name }).last();
	await button("Collect Payment").click();
	await button(/^Payment amount .*\d/).click();
	await page.getByLabel("Payment amount value input").fill("50");
	await button("Save Amount").click();
	await button(/^Payment method/).click();
	await page.getByText("Credit card or bank account").click();
	await page.getByRole("radio", { name: /4242/ }).click();
	await expect(page.getByText("Select payment method")).toBeHidden();
	return button("Collect Payment button");
}

test("a client pays half on a bad line, and once", async ({ page, business }) => {
	await page.goto("/");
	const collect = await prepare(page);
	await business.tell("fail", { operation: "CreatePayment", kind: "dropAfter", times: 1 });
	await collect.dblclick();
	await expect(page.getByText("$50.00 payment collected")).toBeVisible();
	await page.getByRole("button", { name: "Done" }).click();
	await expect(page.getByText("$195.92")).toBeVisible();
	expect(await business.tell("records", { type: "PaymentRecord" })).toEqual(
		expect.arrayContaining([expect.objectContaining({ invoiceId, amount: 50 })]),
	);
	const sent = await business.tell("log", { operation: "CreatePayment" });
	expect(sent).toHaveLength(1);
});

test("an app that was ended in mid-payment finds out before it charges again", async ({
	page,
	business,
}) => {
	await page.goto("/");
	const collect = await prepare(page);
	await business.tell("fail", { operation: "CreatePayment", kind: "delay", ms: 2000, times: 1 });
	await collect.click();
	const sent = () => business.tell("log", { operation: "CreatePayment" });
	await expect.poll(async () => (await sent()).length).toBe(1);
	await page.reload();

	await (await prepare(page)).click();
	await expect(page.getByText("$50.00 payment collected")).toBeVisible({ timeout: 45_000 });
	expect(await sent()).toHaveLength(1);
});
