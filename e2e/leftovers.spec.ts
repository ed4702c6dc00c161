/*
 * Browser tests that search the browser's storage for traces of a user after a logout, after a
 * loss of the tokens and after a switch to another business. Each test first calls lookAround,
 * which fills the caches and makes sure that there is something to find. It then ends the session
 * in its own way, and leftOf must return an empty list. leftOf filters what stored collects from
 * inside the page.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./walk";

/** Everything that the browser stores for this address, by key. */
const stored = (page: Page) =>
	page.evaluate(async () => {
		const found: Record<string, string> = { cookies: document.cookie };
		// The key goes into the text as well, so that a private word in a key is found too.
		for (const store of [localStorage, sessionStorage])
			for (const key of Object.keys(store)) found[key] = `${key} ${store.getItem(key)}`;
		for (const { name = "" } of await indexedDB.databases()) {
			const db = await new Promise<IDBDatabase>((resolve, reject) => {
				const request = indexedDB.open(name);
				request.onsuccess = () => resolve(request.result);
				request.onerror = () => reject(request.error);
			});
			for (const table of db.objectStoreNames) {
				// The result is read only after onsuccess, because a request has no result before
				// that.
				const all = db.transaction(table).objectStore(table).getAll();
				await new Promise((resolve) => {
					all.onsuccess = resolve;
				});
				// JSON.stringify turns a Blob into {}, which would hide its content from the
				// search, so its text is read instead.
				const text = await Promise.all(
					all.result.map((one) => (one instanceof Blob ? one.text() : JSON.stringify(one))),
				);
				found[`${name} ${table}`] = text.join();
			}
			// An open connection would block the app from deleting the database, and the search
			// itself would then cause a leftover.
			db.close();
		}
		for (const name of await caches.keys()) {
			const cache = await caches.open(name);
			// Only the addresses of cached requests are searched, not the bodies of the answers.
			const urls = (await cache.keys()).map(({ url }) => url);
			found[`cache ${name}`] = urls.join();
		}
		return found;
	});

/** Names, addresses and ids of the business and its people. */
const PRIVATE =
	/Okafor|Lindqvist|Whitehorse|Greenfield|Harriet|Kowalchuk|Achebe|@greenfield|Idaho Street|lawn care/i;

/** Kept for its owner, and shown to nobody else: drafts, queued writes, and whose schedule was open. */
const OWN = /:\d+:\d+:|:schedule$/;

/**
 * Returns the key, the first word found and the start of the text, so that a failed comparison
 * with [] shows what was left and where. A key such as "draft:12:34:note" matches OWN and is
 * skipped.
 */
async function leftOf(page: Page, words = PRIVATE) {
	const all = Object.entries(await stored(page));
	return all
		.filter(([key, text]) => !OWN.test(key) && words.test(text))
		.map(([key, text]) => [key, words.exec(text)?.[0], text.slice(0, 200)]);
}

/** Opens many screens, so that the phone caches them. */
async function lookAround(page: Page) {
	await page.goto("/");
	for (const name of ["Schedule", "Timesheet", "Search", "More"]) {
		await page.getByRole("tab", { name }).click();
		await page.waitForTimeout(1000);
	}
	// Without this check, the tests would also pass if nothing had been stored, or if the search
	// found nothing at all.
	expect((await leftOf(page)).length).toBeGreaterThan(0);
}

test("a logout leaves nothing of the user on the phone", async ({ page }) => {
	await lookAround(page);
	await page.getByRole("button", { name: "Logout" }).click();
	await page.getByRole("button", { name: "Logout", exact: true }).last().click();
	await expect(page.getByTestId("TSL-LandingLogIn-Button")).toBeVisible();
	// The landing screen may show before the removal is over, so the storage gets another second.
	await page.waitForTimeout(1000);
	expect(await leftOf(page)).toEqual([]);
});

test("a key store that has lost the tokens leaves nothing of the user either", async ({ page }) => {
	await lookAround(page);
	// Takes away just the entries with this prefix and leaves the other data in place, so that the
	// app has to clear the rest itself after the reload.
	await page.evaluate(() => {
		for (const key of Object.keys(localStorage))
			if (key.startsWith("brisko secret:")) localStorage.removeItem(key);
	});
	await page.reload();
	await expect(page.getByTestId("TSL-LandingLogIn-Button")).toBeVisible();
	await page.waitForTimeout(1000);
	expect(await leftOf(page)).toEqual([]);
});

test.describe("of two businesses", () => {
	test.use({ person: "tom" });
	test("a switch removes the first one's data, and names the second", async ({ page }) => {
		await lookAround(page);
		await page.getByRole("button", { name: "Switch franchise" }).click();
		await page.getByRole("button", { name: "Greenfield Treasure Valley" }).first().click();
		await expect(page.getByText("You're now in Greenfield Treasure Valley")).toBeVisible();
		await expect(page.getByText(/Meridian, Idaho|Nampa, Idaho/)).toBeVisible();
		await page.waitForTimeout(1000);
		// PRIVATE can't be used here, because "Greenfield" is also in the name of the second
		// business. These words stand for the first one's data.
		expect(await leftOf(page, /Lawn & Garden|Harriet|Kowalchuk|Achebe|Idaho Street/i)).toEqual([]);
	});
});
