import type { Page } from "@playwright/test";

/** Types a card into the form on the screen. */
export async function enterCard(page: Page, number: string) {
	await page.getByLabel("Card: number").fill(number);
	await page.getByLabel("MM/YY").fill("1234");
	await page.getByLabel("CVC").fill("123");
	await page.getByLabel("Name on card").fill("Harriet Bloom");
}
