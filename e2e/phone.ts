import type { Page } from "@playwright/test";
import { storedSession } from "./session";

/** Cuts the page off from the service, or lets it through again. The app itself still loads, as on a phone. */
export async function setNetwork(page: Page, isOnline: boolean) {
	const context = page.context();
	await context.unroute(`${process.env.SERVICE}/**`);
	if (!isOnline) await context.route(`${process.env.SERVICE}/**`, (route) => route.abort());
	const say = (value: boolean) => {
		Object.defineProperty(navigator, "onLine", { value, configurable: true });
		dispatchEvent(new Event(value ? "online" : "offline"));
	};
	await page.evaluate(say, isOnline);
}

/** A phone that starts without a network. */
export const startOffline = (page: Page) =>
	page.addInitScript(() =>
		Object.defineProperty(navigator, "onLine", { value: false, configurable: true }),
	);

/** Notes each text that an element shows, however briefly. */
export async function film(page: Page, selector: string): Promise<() => Promise<string[]>> {
	await page.evaluate((wanted) => {
		const seen: string[] = [];
		Object.assign(globalThis, { seen });
		const look = () => {
			const text = document.querySelector(wanted)?.textContent;
			if (text && text !== seen.at(-1)) seen.push(text);
			requestAnimationFrame(look);
		};
		look();
	}, selector);
	return () => page.evaluate(() => (globalThis as unknown as { seen: string[] }).seen);
}

/** Somebody else takes the phone: what a logout leaves stays, and the next person is signed in. */
export async function handOver(page: Page, email: string) {
	const { origins } = await storedSession(String(process.env.APP), email);
	await page.evaluate((entries) => {
		for (const { name, value } of entries) localStorage.setItem(name, value);
	}, origins[0]?.localStorage ?? []);
	await page.reload();
}
