/*
 * Builds a quote from plain line items and an option set, stops before the set is added, and
 * starts the app again to see that the draft is still there. After that it follows the money: the
 * selected option counts towards the total and the deposit, the other doesn't. The last step reads
 * the newest option set from the service to compare it with what was chosen on the screen.
 */
import type { Page } from "@playwright/test";
import { button, expect, openScreen, test } from "./walk";

/**
 * Presses the products one after another in the given order, which matters for options: the second
 * one named is the one selected later. The exact match avoids texts that merely contain a
 * product's name.
 */
async function chooseProducts(page: Page, ...products: string[]) {
	for (const name of products)
		await page.getByText(name, { exact: true }).filter({ visible: true }).click();
}

test("a half-made option set survives a restart, and only its selected price is in the total and the deposit", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, "QuoteCreate");
	await page.getByLabel("First name").fill("Nora");
	await page.getByLabel("Property address").fill("12 Elm Way");
	await button(page, "Line items").click();
	await chooseProducts(page, "Lawn mowing", "Snow clearing");
	await button(page, "Add to Quote").click();

	await button(page, "Option set").click();
	await page.getByLabel("Option set name").fill("Spring");
	await button(page, "Continue").click();
	await chooseProducts(page, "Core aeration", "Weed control");
	await button(page, "Continue").click();
	await expect(page.getByText("Review option set")).toBeVisible();
	await button(page, "More Actions").click();
	// The last of these switches belongs to "Weed control", the option chosen second.
	await page.getByText("Pre-selected", { exact: true }).last().click();
	// Looks through all stored texts for an innermost object, one without braces inside, that
	// names "Weed control", and asks whether it is marked as recommended. This doesn't depend on
	// the key under which the draft is kept.
	const isOptionPreselectedInDraft = () =>
		page.evaluate(() =>
			Object.values(localStorage)
				.flatMap((text) => text.match(/\{[^{}]*"Weed control"[^{}]*\}/g) ?? [])
				.some((option) => option.includes('"recommended":true')),
		);
	// Waits for the draft to be written, because loading the page earlier could lose the last
	// change.
	await expect.poll(isOptionPreselectedInDraft).toBe(true);

	await page.goto("/");
	await openScreen(page, "QuoteCreate");
	await expect(page.getByLabel("First name")).toHaveValue("Nora");
	await button(page, "Option set").click();
	await button(page, "Add Option Set").click();
	// 58.00 + 55.00 + 95.00.
	await expect(page.getByText("$208.00").first()).toBeVisible();

	await button(page, "Required deposit, $0.00").click();
	await page.getByRole("textbox", { name: "Required deposit" }).fill("25");
	await button(page, "Save Deposit").click();
	// A quarter of $208.00 with 6 % tax.
	await expect(page.getByText("$55.12")).toBeVisible();
	// 208.00 and 12.48 tax make the 220.48 below. The deposit is a part of this total and doesn't
	// lower it.
	await button(page, "Save").click();
	await expect(page.getByText("Quote #47 for Nora for $220.48")).toBeVisible();
	const [optionSet] = (await business.control("records", { type: "ChoiceSet" })).slice(-1);
	expect(optionSet).toMatchObject({
		name: "Spring",
		optionIds: [expect.any(String), expect.any(String)],
	});
	// The second id stands for "Weed control", as the products were chosen in that order.
	expect(optionSet.selectedOptionId).toBe(optionSet.optionIds[1]);
});
