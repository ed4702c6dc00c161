/*
 * Checks the form for a new quote, from its sums to the record that the service ends up with. The
 * first test carries one draft through two restarts: one after the client was made without an
 * answer, the other after the quote was refused. Before each restart it waits until the browser's
 * storage holds what the app needs to go on, and at the end one client and one quote may have been
 * added. The second test starts from an empty business, where a sample is offered.
 */
import { idOf } from "../service/core/records";
import { button, expect, openScreen, test } from "./walk";

test("a new client and his first quote are made once, though the quote is refused and the app ends", async ({
	page,
	business,
}) => {
	const countRecords = async (type: string) => (await business.control("records", { type })).length;
	const [clientCountBefore, quoteCountBefore] = [
		await countRecords("Client"),
		await countRecords("Quote"),
	];
	// The form shows this setting, though the user doesn't change it.
	const paymentMethodSettingId = idOf("BriskoPaymentsSetting", "MANDATORY_PAYMENT_METHOD_ON_FILE");
	// Set before the form opens, which takes its value from here. The last check of the test finds
	// it in the saved quote.
	await business.control("update", { id: paymentMethodSettingId, fields: { enabled: true } });
	await page.goto("/");
	await openScreen(page, "QuoteCreate");
	await page.getByLabel("First name").fill("Nora");
	await page.getByLabel("Property address").fill("12 Elm Way");
	await page.getByLabel("Job title").fill("Hedges");

	await button(page, "Line items").click();
	await page.getByText("Lawn mowing").click();
	await page.getByText("Core aeration").click();
	await button(page, "Add to Quote").click();
	await page.getByText("Lawn mowing").filter({ visible: true }).click();
	// Replaces the price of this one line: 12.35 times 3 gives the 37.05 expected below.
	await page.getByLabel("Unit price").fill("12.35");
	await page.getByLabel("Quantity").fill("3");
	await expect(page.getByText("$37.05")).toBeVisible();
	await button(page, "Save").click();
	await button(page, "Discount, $0.00").click();
	// The 10 is a percentage: a tenth of 157.05 is 15.705, rounded to 15.71. That leaves 141.34,
	// whose tax of 8.48 brings the total to 149.82.
	await page.getByTestId("discountAmountInput").fill("10");
	await button(page, "Save Discount").click();
	// 37.05 + 120.00, less 15.71, and the 6 % tax of the new client's property.
	await expect(page.getByText("$149.82")).toBeVisible();

	const readStorage = () => page.evaluate(() => JSON.stringify(localStorage));
	const restartApp = async () => {
		await page.goto("/");
		await openScreen(page, "QuoteCreate");
		// Shows that the draft is back. Without this wait, Save could be pressed on a form that
		// isn't filled yet.
		await expect(page.getByLabel("First name")).toHaveValue("Nora");
	};
	await business.control("fail", { operation: "inlineClientCreate", kind: "cutOff", times: 1 });
	await button(page, "Save").click();
	// The client exists now, but the app wasn't told so. The test has to ask the service, as the
	// screen can't show it.
	await expect.poll(() => countRecords("Client")).toBe(clientCountBefore + 1);
	// The app must have noted that it sent the request. After the restart, this note is what keeps
	// it from simply making the client again.
	await expect.poll(readStorage).toContain("sentAt");
	await business.control("heal");
	await restartApp();

	const userErrors = [{ path: ["title"], message: "This title is taken" }];
	await business.control("fail", {
		operation: "QuoteCreate",
		kind: "userErrors",
		userErrors,
		times: 1,
	});
	await button(page, "Save").click();
	await expect(page.getByText("This title is taken")).toBeVisible();
	// By now the client is known, and the next start must find it in the storage to use it for the
	// quote.
	await expect.poll(readStorage).toContain("selectedClientId");

	await restartApp();
	await button(page, "Save").click();
	await expect(page.getByText("Quote #47 for Nora")).toBeVisible();
	await expect(page.getByText("$149.82").filter({ visible: true }).first()).toBeVisible();
	// Save was pressed three times in all, yet each count may rise by only 1.
	expect([await countRecords("Client"), await countRecords("Quote")]).toEqual([
		clientCountBefore + 1,
		quoteCountBefore + 1,
	]);
	const quote = (await business.control("records", { type: "Quote" })).at(-1);
	expect(quote.paymentSettings).toMatchObject({ mandatoryPaymentMethodOnFile: true });
});

test("the first quote may be a sample, which its owner sends to herself", async ({
	page,
	business,
}) => {
	// Comes before the page loads, so that the app starts without any quotes and offers the
	// sample.
	await business.control("reset", { empty: true });
	await page.goto("/");
	await openScreen(page, "QuoteCreate");
	await page.getByText("See a sample quote").click();
	await expect(page.getByLabel("Job title")).toHaveValue("Sample quote");
	await button(page, "Save").click();
	await expect(page.getByText(/^See what your clients see/)).toBeVisible();
	await button(page, "Send Sample Quote").click();
	await expect(page.getByRole("textbox", { name: "Message" })).toHaveValue(/^Hi Maya,/);
});
