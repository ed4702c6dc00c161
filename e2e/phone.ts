import type { Page } from "@playwright/test";
import { format } from "date-fns";

/**
 * Disconnects the page from the service, or reconnects it, optionally except for one operation. The app itself still
 * loads, as on a phone.
 */
export async function setNetwork(page: Page, isOnline: boolean, lostOperation?: string) {
	const context = page.context();
	await context.unroute(`${process.env.SERVICE}/**`);
	await context.route(`${process.env.SERVICE}/**`, (route) => {
		const isLostOperation = lostOperation && route.request().postData()?.includes(lostOperation);
		return isOnline && !isLostOperation ? route.fallback() : route.abort();
	});
	const setOnline = (value: boolean) => {
		Object.defineProperty(navigator, "onLine", { value, configurable: true });
		dispatchEvent(new Event(value ? "online" : "offline"));
	};
	await page.evaluate(setOnline, isOnline);
}

/** A phone that starts offline. */
export const startOffline = (page: Page) =>
	page.addInitScript(() =>
		Object.defineProperty(navigator, "onLine", { value: false, configurable: true }),
	);

/** Records each text that an element shows, however briefly; of several elements, the last one's. */
export async function recordTexts(page: Page, selector: string): Promise<() => Promise<string[]>> {
	await page.evaluate((wanted) => {
		const elementTexts: string[] = [];
		Object.assign(globalThis, { elementTexts });
		const look = () => {
			const text = [...document.querySelectorAll(wanted)].at(-1)?.textContent;
			if (text && text !== elementTexts.at(-1)) elementTexts.push(text);
			requestAnimationFrame(look);
		};
		look();
	}, selector);
	return () =>
		page.evaluate(() => (globalThis as unknown as { elementTexts: string[] }).elementTexts);
}

interface Outside {
	answer(question: unknown, answer: unknown): void;
	send(eventName: unknown, details: unknown): Promise<void>;
	reported(name: unknown): unknown[];
}

/** Prepares an answer of the user or the phone: `prepareAnswer(page, "which Google account?", email)`. "error" fails. */
export const prepareAnswer = (page: Page, question: string, preparedAnswer: unknown) =>
	page.evaluate(
		([asked, value]) => {
			const { outside } = globalThis as unknown as { outside: Outside };
			outside.answer(asked, value === "error" ? new Error("No answer") : value);
		},
		[question, preparedAnswer],
	);

/** Simulates an event outside the app: "push", "link arrived", "notice pressed" and the like. */
export const simulateEvent = (page: Page, eventName: string, details: unknown) =>
	page.evaluate(
		([name, value]) => (globalThis as unknown as { outside: Outside }).outside.send(name, value),
		[eventName, details],
	);

/** What the app has reported to the phone under a name, oldest first. */
export const readReports = <Details>(page: Page, name: string) =>
	page.evaluate(
		(wanted) => (globalThis as unknown as { outside: Outside }).outside.reported(wanted),
		name,
	) as Promise<Details[]>;

/** Makes the app renew its token before the next request. */
export const expireToken = (page: Page) =>
	page.evaluate(() => localStorage.setItem("brisko secret:@accessToken", "used.up.token"));

/** Brings the app to the foreground or the background. */
export const setVisibility = (page: Page, visibilityState: "visible" | "hidden") =>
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
	const signaturePad = page.locator("canvas:not(.leaflet-tile)").filter({ visible: true }).last();
	// Waits until the pad has slid in.
	await signaturePad.click({ trial: true, position: { x: 100, y: 200 } });
	const { x = 0, y = 0, width = 0, height = 0 } = (await signaturePad.boundingBox()) ?? {};
	await page.mouse.move(x + width / 3, y + height / 4);
	await page.mouse.down();
	await page.mouse.move(x + width / 2, y + height / 2, { steps: 12 });
	await page.mouse.up();
}

/** The schedule's list of today, on a phone that goes offline once it has cached what it needs. */
export async function loseNetworkInTodaysList(page: Page) {
	const prefetchResponse = page.waitForResponse((response) =>
		Boolean(response.request().postData()?.includes("SchedulePrefetch")),
	);
	await page.goto("/");
	await page.getByRole("tab", { name: "Schedule" }).click();
	await page.getByText("List", { exact: true }).click();
	await (await prefetchResponse).finished();
	await page.waitForTimeout(1000);
	await setNetwork(page, false);
}
