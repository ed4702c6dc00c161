import type { Page } from "@playwright/test";
import { format } from "date-fns";

/**
 * Disconnects the page from the service, or reconnects it, optionally except for one operation. The app itself still
 * loads, as on a phone.
 */
export async function setNetwork(page: Page, isOnline: boolean, exceptFor?: string) {
	const context = page.context();
	await context.unroute(`${process.env.SERVICE}/**`);
	await context.route(`${process.env.SERVICE}/**`, (route) => {
		const isLost = exceptFor && route.request().postData()?.includes(exceptFor);
		return isOnline && !isLost ? route.fallback() : route.abort();
	});
	const say = (value: boolean) => {
		Object.defineProperty(navigator, "onLine", { value, configurable: true });
		dispatchEvent(new Event(value ? "online" : "offline"));
	};
	await page.evaluate(say, isOnline);
}

/** A phone that starts offline. */
export const startOffline = (page: Page) =>
	page.addInitScript(() =>
		Object.defineProperty(navigator, "onLine", { value: false, configurable: true }),
	);

/** Records each text that an element shows, however briefly; of several elements, the last one's. */
export async function film(page: Page, selector: string): Promise<() => Promise<string[]>> {
	await page.evaluate((wanted) => {
		const seen: string[] = [];
		Object.assign(globalThis, { seen });
		const look = () => {
			const text = [...document.querySelectorAll(wanted)].at(-1)?.textContent;
			if (text && text !== seen.at(-1)) seen.push(text);
			requestAnimationFrame(look);
		};
		look();
	}, selector);
	return () => page.evaluate(() => (globalThis as unknown as { seen: string[] }).seen);
}

interface Outside {
	answer(question: unknown, answer: unknown): void;
	send(news: unknown, details: unknown): Promise<void>;
	reported(name: unknown): unknown[];
}

/** Prepares an answer of the user or the phone: `answer(page, "which Google account?", email)`. "error" fails. */
export const answer = (page: Page, question: string, given: unknown) =>
	page.evaluate(
		([asked, value]) => {
			const { outside } = globalThis as unknown as { outside: Outside };
			outside.answer(asked, value === "error" ? new Error("No answer") : value);
		},
		[question, given],
	);

/** Simulates an event outside the app: "push", "link arrived", "notice pressed" and the like. */
export const send = (page: Page, news: string, details: unknown) =>
	page.evaluate(
		([name, value]) => (globalThis as unknown as { outside: Outside }).outside.send(name, value),
		[news, details],
	);

/** What the app has reported to the phone under a name, oldest first. */
export const reported = <Details>(page: Page, name: string) =>
	page.evaluate(
		(wanted) => (globalThis as unknown as { outside: Outside }).outside.reported(wanted),
		name,
	) as Promise<Details[]>;

/** Makes the app renew its token before the next request. */
export const spendToken = (page: Page) =>
	page.evaluate(() => localStorage.setItem("brisko secret:@accessToken", "used.up.token"));

/** Brings the app to the foreground or the background. */
export const show = (page: Page, visibilityState: "visible" | "hidden") =>
	page.evaluate((value) => {
		Object.defineProperty(document, "visibilityState", { value, configurable: true });
		document.dispatchEvent(new Event("visibilitychange"));
	}, visibilityState);

/** Presses a day above the schedule or the timesheet. If it is in another week, Playwright scrolls there. */
export const pressDay = (page: Page, date: Date) =>
	page
		.getByTestId("MiniWeekFlatList")
		.getByRole("button", { name: format(date, "MMMM dd yyyy"), includeHidden: true })
		.filter({ visible: true })
		.click();

/** Signs on the visible pad. */
export async function drawSignature(page: Page) {
	const paper = page.locator("canvas:not(.leaflet-tile)").filter({ visible: true }).last();
	// Waits until the pad has slid in.
	await paper.click({ trial: true, position: { x: 100, y: 200 } });
	const { x = 0, y = 0, width = 0, height = 0 } = (await paper.boundingBox()) ?? {};
	await page.mouse.move(x + width / 3, y + height / 4);
	await page.mouse.down();
	await page.mouse.move(x + width / 2, y + height / 2, { steps: 12 });
	await page.mouse.up();
}

/** The schedule's list of today, on a phone that goes offline once it has cached what it needs. */
export async function loseNetworkOverToday(page: Page) {
	const answered = page.waitForResponse((response) =>
		Boolean(response.request().postData()?.includes("SchedulePrefetch")),
	);
	await page.goto("/");
	await page.getByRole("tab", { name: "Schedule" }).click();
	await page.getByText("List", { exact: true }).click();
	await (await answered).finished();
	await page.waitForTimeout(1000);
	await setNetwork(page, false);
}
