/*
 * Covers the screens for cards and the money account, where a repeated request or a leaked number
 * would do harm. Requests are lost or delayed on purpose and buttons pressed twice, and then the
 * service's records and log are counted. What the phone was asked to do, such as hiding the screen
 * from screenshots, is read from its reports.
 */
import { readReports, setVisibility } from "./phone";
import { button, expect, openScreen, test } from "./walk";

test("a new card is made once, though a code was demanded and the answer got lost", async ({
	page,
	business,
}) => {
	// Counts the records themselves, since the screen would show success for two cards as well.
	const countCards = async () => (await business.control("records", { type: "Card" })).length;
	const cardCountBefore = await countCards();
	await page.goto("/");
	// The other tabs appear once her rights are loaded, and "More" moves.
	await expect(page.getByRole("tab", { name: "Search" })).toBeVisible();
	await page.getByRole("tab", { name: "More" }).click();
	await button(page, "Money").click();
	await page.getByRole("tab", { name: "Cards" }).click();
	await button(page, "Add card").click();
	await button(page, "Dana Whitehorse").click();
	await page.getByLabel("Legal first name").fill("Dana");
	// After "Back", Home offers the choice again; after the cross it doesn't.
	await button(page, "Back").click();
	await button(page, "Cancel").click();
	await button(page, "Close").click();
	await button(page, "Leave").click();
	// A fixed wait, because `toBeHidden` passes at once and would miss a choice that opens a
	// moment later.
	await page.waitForTimeout(2000);
	await expect(page.getByText("Select a team member")).toBeHidden();
	await button(page, "Add card").click();
	await button(page, "Dana Whitehorse").click();
	await page.getByLabel("Legal first name").fill("Dana");
	await page.getByLabel("Legal last name").fill("Whitehorse");
	await button(page, "Date of birth").click();
	await page.locator("input[type=date]").fill("1990-03-01");
	await page.keyboard.press("Escape");
	await button(page, "Continue").click();
	await page.getByLabel("Shipping address").fill("1 Main Street");
	await page.getByLabel("City").fill("Boise");
	await page.getByLabel("State").selectOption("Idaho");
	await page.getByLabel("Zip code").fill("83702");
	await button(page, "Continue").click();
	// The double click must not send the request twice.
	await button(page, "Add Card").dblclick();

	const codeField = page.getByLabel("Enter the two factor authentication verification code");
	await codeField.fill("123456");
	const operation = "MoneyManagementCreateCardHolderAndIssueCard";
	// Set after the code is typed, so it hits the request that carries the code and not the
	// earlier one that led to the demand.
	await business.control("fail", { operation, kind: "dropDuring", times: 1 });
	await button(page, "Verify").click();
	await expect(page.getByText("Dana’s card has been successfully added")).toBeVisible();
	expect(await countCards()).toBe(cardCountBefore + 1);
	// Skips the first request and reads the second. The date must be the day as typed; a
	// conversion between time zones could turn it into the day before.
	const [, { variables }] = await business.control("log", { operation });
	expect(variables.input.dateOfBirth).toBe("1990-03-01");
});

test("the account's numbers are in no screenshot, and are masked again after a return", async ({
	page,
	business,
}) => {
	const readScreenHidden = () => readReports<boolean>(page, "screen hidden");
	// The screen opens before it is known whether there is an account.
	await business.control("fail", {
		operation: "OnboardingStatus",
		kind: "delay",
		ms: 2000,
		times: 1,
	});
	await page.goto("/");
	await openScreen(page, "MoneyManagementManageAccount");
	const details = page.getByTestId("accountDetailsSection");
	await expect(details).toContainText("•");
	// Remembers the masked text, so that the check after the return compares the whole section and
	// not just one dot.
	const maskedText = await details.textContent();
	await details.getByText("Routing number").click();
	await expect(details).not.toContainText("•");
	// Exactly one report: the screen was hidden from screenshots once and hasn't been shown in
	// between.
	expect(await readScreenHidden()).toEqual([true]);
	await setVisibility(page, "hidden");
	await setVisibility(page, "visible");
	await expect(details).toHaveText(String(maskedText));
	await page.getByRole("tab", { name: "Schedule" }).click();
	// Leaving for another tab lifts the protection again; the report may come a little later,
	// hence the poll.
	await expect.poll(readScreenHidden).toEqual([true, false]);
});

test.describe("a crew member", () => {
	test.use({ person: "ben" });

	test("activates a card on a slow connection, and the PIN is neither stored nor logged", async ({
		page,
		business,
	}) => {
		const operation = "MoneyManagementCardHolderSentCards";
		await business.control("fail", { operation, kind: "delay", ms: 1500 });
		await page.goto(`/?link=${encodeURIComponent("brisko://MoneyManagementStack")}`);
		await page.getByLabel("Enter last 4 digits").fill("7316");
		await button(page, "Continue").click();
		await page.getByLabel("Enter PIN").fill("4837");
		await page.getByLabel("Confirm PIN").fill("4837");
		await business.control("fail", {
			operation: "MoneyManagementCardActivate",
			kind: "dropAfter",
			times: 1,
		});
		await button(page, "Activate Card").dblclick();
		await expect(page.getByText("Your card is ready for use")).toBeVisible();
		// Local storage and the history state are read while the app is still on the card's
		// screen, before "Done" could clear anything.
		const storedTexts = await page.evaluate(() =>
			JSON.stringify([{ ...localStorage }, history.state]),
		);
		// The log is fetched without a filter, so a PIN in any logged request would be found.
		expect(storedTexts + JSON.stringify(await business.control("log"))).not.toContain("4837");

		await button(page, "Done").click();
		await expect.poll(() => new URL(page.url()).pathname).toBe("/HomeTab");
		// The lost answer to the activation must not have raised an alert on the way.
		expect(await readReports(page, "alert shown")).toEqual([]);
	});
});
