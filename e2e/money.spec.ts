/*
 * Plays the money screens through in a browser while `business.control` makes chosen service
 * operations fail, and then counts the records that the service holds. The screen alone can't tell
 * whether a repeated request did its work twice, so the tests compare what the user sees with
 * those counts. Failures are registered by operation name before the press that sends the request.
 * Tests that need a business without an account call `closeAccount` first and `openMoney`
 * afterwards, because the screen picks its contents from the records that are left.
 */
import type { Page } from "@playwright/test";
import { type Business, button, expect, test } from "./walk";

test("a transfer goes out once, though it was pressed twice and its answer got lost", async ({
	page,
	business,
}) => {
	// The 250 typed into the form is stored as -250, so the filter passes over transactions of
	// other amounts. A transfer that was carried out twice would make this 2.
	const countTransfers = async () => {
		const all = await business.control("records", { type: "MoneyManagementTransaction" });
		return all.filter(({ amount }: { amount: number }) => amount === -250).length;
	};
	// A short failure of the bank is retried automatically.
	const balance = "moneyManagementFetchLatestAccount";
	// Has to be set before the screen opens. Three requests for the balance get status 500, so the
	// screen becomes usable only if the app asks a fourth time.
	await business.control("fail", { operation: balance, kind: "status", status: 500, times: 3 });
	await openMoney(page);
	await button(page, "move money").click();
	await page.getByRole("radio", { name: /First Idaho Bank/ }).click();
	await button(page, "Continue").click();
	await page.getByRole("radio", { name: /Standard/ }).click();
	await button(page, "Continue").click();
	await page.getByLabel("Amount").fill("250");
	await button(page, "Continue").click();
	// Sends two clicks in quick succession. Both reach the app before the code is asked for, and
	// the count below must still be 1.
	await button(page, "Transfer funds").dblclick();

	const codeField = page.getByLabel("Enter the two factor authentication verification code");
	await codeField.fill("123456");
	const operation = "MoneyManagementInitiateOutboundTransfer";
	// Set only now, right before the press that sends the transfer. It breaks one request, so a
	// repeated one gets through; if the service treated that one as a new transfer, the count
	// would be 2.
	await business.control("fail", { operation, kind: "dropDuring", times: 1 });
	await button(page, "Verify").click();
	await expect(page.getByText("Transfer initiated")).toBeVisible();
	expect(await countTransfers()).toBe(1);
	await button(page, "Done").click();
	await expect(page.getByText("$12,986.36")).toBeVisible();
});

const loadRecords = (business: Business, type: string): Promise<{ id: string }[]> =>
	business.control("records", { type });

/** Removes the business's money account. With `applied`, its application stays. */
async function closeAccount(business: Business, { applied }: { applied: boolean }) {
	const recordTypes = [
		"MoneyManagementAccount",
		"Card",
		"CardHolder",
		"MoneyManagementTransaction",
	];
	// Without `applied`, the application is removed as a fifth type. The removals run one after
	// another and are awaited, so nothing is left when the caller opens the screen. A type without
	// records is passed over, which lets a test call this twice.
	for (const kind of applied ? recordTypes : [...recordTypes, "MoneyApplication"])
		for (const { id } of await loadRecords(business, kind))
			await business.control("remove", { id });
}

/**
 * Loading "/" starts the app anew, so a second call in the same test also serves as a restart.
 */
async function openMoney(page: Page) {
	await page.goto("/");
	await page.getByRole("tab", { name: "More" }).click();
	await button(page, "Money").click();
}

test("the account and its first card are made once, though the connection breaks while the service is at work", async ({
	page,
	business,
}) => {
	await closeAccount(business, { applied: false });
	const breakDuring = (operation: string) =>
		business.control("fail", { operation, kind: "dropDuring", times: 1 });

	// The break waits for the first request of this operation, so it can be set long before the
	// form is sent.
	await breakDuring("MoneyManagementCreateAccount");
	await openMoney(page);
	await button(page, "Apply Now").click();
	await page.frameLocator("iframe").getByText("Agree and submit").click();
	await page.getByLabel("Legal first name").fill("Maya");
	await page.getByLabel("Legal last name").fill("Okafor");
	await page.getByLabel("Business name printed on card").fill("Greenfield");
	await button(page, "Complete").click();

	await page.getByLabel("Enter the two factor authentication verification code").fill("123456");
	await breakDuring("MoneyManagementCreateCardHolderAndIssueCard");
	await button(page, "Verify").click();
	// This text shows only while the outcome is unknown, so it has to be looked for before the
	// success message.
	await expect(page.getByText("Checking whether it went through…")).toBeVisible();
	await expect(page.getByText("Your card is on the way!")).toBeVisible();
	// `closeAccount` removed the earlier records, so the expected number is exactly 1 and needs no
	// count from before.
	for (const kind of ["MoneyManagementAccount", "Card"])
		expect(await loadRecords(business, kind)).toHaveLength(1);
});

test("opening the screen applies for no account, and an application gets one though the app ended", async ({
	page,
	business,
}) => {
	await closeAccount(business, { applied: true });
	await openMoney(page);
	await expect(page.getByText("There was an issue with your application")).toBeVisible();
	const loadAccountRequests = () =>
		business.control("log", { operation: "MoneyManagementCreateAccount" });
	// A request that must not come can't be waited for. The pause gives it a second to appear;
	// without it, an empty log could just mean that the test looked too early.
	await page.waitForTimeout(1000);
	expect(await loadAccountRequests()).toEqual([]);

	await closeAccount(business, { applied: false });
	await openMoney(page);
	const operation = "moneyManagementSetupStripeOnboarding";
	// Holds the answer back for three seconds, so that the app can be ended while its request is
	// still open.
	await business.control("fail", { operation, kind: "delay", ms: 3000, times: 1 });
	await button(page, "Apply Now").click();
	const countOnboardingRequests = async () => (await business.control("log", { operation })).length;
	// Waits until the service has the request. Leaving the page earlier could cancel it before it
	// was sent, and there would be no application to go on with.
	await expect.poll(countOnboardingRequests).toBe(1);
	await page.goto("about:blank");
	// The processor accepts the application.
	const capabilities = Object.fromEntries(
		["treasury", "us_bank_account_ach_payments", "card_issuing"].map((name) => [name, "active"]),
	);
	for (const { id } of await loadRecords(business, "MoneyApplication"))
		await business.control("update", { id, fields: { capabilities } });
	await openMoney(page);
	await expect(button(page, "Complete application")).toBeVisible();
	// The record count shows that one account exists, the log that it was asked for once. The
	// first part of the test made no such request, so this one belongs to the application.
	expect(await loadRecords(business, "MoneyManagementAccount")).toHaveLength(1);
	expect(await loadAccountRequests()).toHaveLength(1);
});
