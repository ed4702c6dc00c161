/*
 * Checks that ticked products and a hand-typed line reach the stored invoice, both while it is
 * being created and after it is saved. The one test runs the same picking steps twice and compares
 * the names the service has stored after each round. In the second round a request is lost, so the
 * user has to press the button again.
 */
import type { Page } from "@playwright/test";
import { type Business, button, expect, openScreen, test } from "./walk";

/** Ticks two products, adds a typed one, and returns to the list. */
async function tickAndType(page: Page) {
	await page.getByText("Lawn mowing", { exact: true }).filter({ visible: true }).last().click();
	await page.getByText("Core aeration", { exact: true }).filter({ visible: true }).last().click();
	await page.getByLabel("Search", { exact: true }).filter({ visible: true }).fill("Fence repair");
	await button(page, "Create Line Item").click();
	await page.getByLabel("Unit price").fill("80");
	await button(page, "Save").click();
	await expect(page.getByText("2 selected")).toBeVisible();
}

const loadLineNames = async (business: Business): Promise<string[]> => {
	// Takes the last invoice in the service's records, so it relies on the newly created one
	// standing at the end.
	const { id } = (await business.control("records", { type: "Invoice" })).at(-1);
	const all: { invoiceId: string; name: string }[] = await business.control("records", {
		type: "InvoiceLineItem",
	});
	return all.filter(({ invoiceId }) => invoiceId === id).map(({ name }) => name);
};
/**
 * The typed line comes first although it was added last; `toEqual` compares the order too.
 */
const addedLineNames = ["Fence repair", "Lawn mowing", "Core aeration"];

test("two ticked products and a typed one are all on a new invoice, and again on the saved one though a request gets lost", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, "InvoiceCreate");
	await button(page, "Select Existing Client").click();
	await page.getByText("Northgate Property Management").first().click();
	await button(page, "Line items").click();
	await tickAndType(page);
	await button(page, "Add to Invoice").click();
	await button(page, "Save").click();
	await expect(page).toHaveURL(/InvoiceView/);
	expect(await loadLineNames(business)).toEqual(addedLineNames);

	await button(page, "Product / Service").click();
	await tickAndType(page);
	const operation = "InvoiceCreateLineItems";
	await business.control("fail", { operation, kind: "dropBefore", times: 1 });
	await button(page, "Add to Invoice").click();
	await expect(page.getByText("Network Error")).toBeVisible({ timeout: 45_000 });
	await button(page, "Add to Invoice").click();
	await expect(button(page, "Add to Invoice")).toBeHidden();
	// Six names, not nine: the lost attempt must leave no lines of its own.
	expect(await loadLineNames(business)).toEqual([...addedLineNames, ...addedLineNames]);
});
