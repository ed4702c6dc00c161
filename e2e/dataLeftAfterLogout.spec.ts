import type { Page } from "@playwright/test";
import { expect, test } from "./walk";

/** Everything that the browser stores for this address, by key. */
const readStorage = (page: Page) =>
	page.evaluate(async () => {
		const textByKey: Record<string, string> = { cookies: document.cookie };
		for (const store of [localStorage, sessionStorage])
			for (const key of Object.keys(store)) textByKey[key] = `${key} ${store.getItem(key)}`;
		for (const { name = "" } of await indexedDB.databases()) {
			const database = await new Promise<IDBDatabase>((resolve, reject) => {
				const request = indexedDB.open(name);
				request.onsuccess = () => resolve(request.result);
				request.onerror = () => reject(request.error);
			});
			for (const table of database.objectStoreNames) {
				const rowsRequest = database.transaction(table).objectStore(table).getAll();
				await new Promise((resolve) => {
					rowsRequest.onsuccess = resolve;
				});
				const text = await Promise.all(
					rowsRequest.result.map((one) => (one instanceof Blob ? one.text() : JSON.stringify(one))),
				);
				textByKey[`${name} ${table}`] = text.join();
			}
			database.close();
		}
		for (const name of await caches.keys()) {
			const cache = await caches.open(name);
			const urls = (await cache.keys()).map(({ url }) => url);
			textByKey[`cache ${name}`] = urls.join();
		}
		return textByKey;
	});

/** Names, addresses and ids of the business and its people. */
const PRIVATE_WORDS =
	/Okafor|Lindqvist|Whitehorse|Greenfield|Harriet|Kowalchuk|Achebe|@greenfield|Idaho Street|lawn care/i;

/** Kept for its owner, and shown to nobody else: drafts, queued writes, and whose schedule was open. */
const KEYS_KEPT_FOR_OWNER = /:\d+:\d+:|:schedule$/;

async function findPrivateTexts(page: Page, privateWords = PRIVATE_WORDS) {
	const storedTexts = Object.entries(await readStorage(page));
	return storedTexts
		.filter(([key, text]) => !KEYS_KEPT_FOR_OWNER.test(key) && privateWords.test(text))
		.map(([key, text]) => [key, privateWords.exec(text)?.[0], text.slice(0, 200)]);
}

/** Opens many screens, so that the phone caches them. */
async function openManyScreens(page: Page) {
	await page.goto("/");
	for (const name of ["Schedule", "Timesheet", "Search", "More"]) {
		await page.getByRole("tab", { name }).click();
		await page.waitForTimeout(1000);
	}
	expect((await findPrivateTexts(page)).length).toBeGreaterThan(0);
}

test("a logout leaves nothing of the user on the phone", async ({ page }) => {
	await openManyScreens(page);
	await page.getByRole("button", { name: "Logout" }).click();
	await page.getByRole("button", { name: "Logout", exact: true }).last().click();
	await expect(page.getByTestId("TSL-LandingLogIn-Button")).toBeVisible();
	await page.waitForTimeout(1000);
	expect(await findPrivateTexts(page)).toEqual([]);
});

test("a key store that has lost the tokens leaves nothing of the user either", async ({ page }) => {
	await openManyScreens(page);
	await page.evaluate(() => {
		for (const key of Object.keys(localStorage))
			if (key.startsWith("brisko secret:")) localStorage.removeItem(key);
	});
	await page.reload();
	await expect(page.getByTestId("TSL-LandingLogIn-Button")).toBeVisible();
	await page.waitForTimeout(1000);
	expect(await findPrivateTexts(page)).toEqual([]);
});

test.describe("of two businesses", () => {
	test.use({ person: "tom" });
	test("a switch removes the first one's data, and names the second", async ({ page }) => {
		await openManyScreens(page);
		await page.getByRole("button", { name: "Switch franchise" }).click();
		await page.getByRole("button", { name: "Greenfield Treasure Valley" }).first().click();
		await expect(page.getByText("You're now in Greenfield Treasure Valley")).toBeVisible();
		await expect(page.getByText(/Meridian, Idaho|Nampa, Idaho/)).toBeVisible();
		await page.waitForTimeout(1000);
		expect(
			await findPrivateTexts(page, /Lawn & Garden|Harriet|Kowalchuk|Achebe|Idaho Street/i),
		).toEqual([]);
	});
});
