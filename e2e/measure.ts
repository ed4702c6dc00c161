import { type Browser, chromium, type Page } from "@playwright/test";
import {
	countTraffic,
	heldMemory,
	longestBlock,
	PHONE,
	type Phone,
	shownAt,
	TAB,
	usedPhone,
	watch,
} from "./gauges";
import { openScreen, post, storedSession } from "./session";
import { teamDay } from "./teamDay";

// Started by `npm run bench`, which prints what this writes as JSON.
const { APP = "", SERVICE = "", CHROMIUM } = process.env;
const RUNS = 3;
const ROWS = 1000;
const email = "maya+bench@greenfield.example";
/** As many records as in a large business, but few visits, as for a crew on the road. */
const QUIET = "maya+quiet-bench@greenfield.example";
/** A typical connection on the road. The app's own code is on the phone. */
const WEAK_LINE = {
	urlPattern: `${SERVICE}/*`,
	latency: 300,
	...{ downloadThroughput: 50_000, uploadThroughput: 50_000 },
};

const LOG_IN = "[data-testid=TSL-LandingLogIn-Button]";
const E_MAIL = "[data-testid=LoginEmail]";
const APPOINTMENT = "[aria-label='Appointment list'] [role=button]";

async function withPage<T>(
	browser: Browser,
	slowdown: number,
	storageState: Phone | undefined,
	measure: (page: Page) => Promise<T>,
	line?: typeof WEAK_LINE,
): Promise<T> {
	const context = await browser.newContext({ viewport: PHONE, storageState });
	const page = await context.newPage();
	const devTools = await context.newCDPSession(page);
	await devTools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
	if (line) {
		await devTools.send("Network.enable");
		await devTools.send("Network.emulateNetworkConditionsByRule", {
			matchedNetworkConditions: [line],
		});
	}
	await page.goto(APP, { waitUntil: "commit" });
	const measured = await measure(page);
	await context.close();
	return measured;
}

/** When the next touch on the page begins. */
const pressedAt = (page: Page) =>
	page.evaluate(
		() =>
			new Promise<number>((resolve) =>
				document.addEventListener("pointerdown", (press) => resolve(press.timeStamp), {
					capture: true,
					once: true,
				}),
			),
	);

async function firstVisit(page: Page) {
	const landing = await shownAt(page, `${LOG_IN}, ${TAB}`);
	const script = await page.evaluate(() =>
		performance
			.getEntriesByType("resource")
			.filter((entry) => (entry as PerformanceResourceTiming).initiatorType === "script")
			.reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).encodedBodySize, 0),
	);
	// Leaves out the time that the browser's driver takes to press.
	const [pressed, form] = await Promise.all([
		pressedAt(page),
		shownAt(page, E_MAIL),
		page.locator(LOG_IN).click(),
	]);
	return { script, signInForm: landing + form - pressed };
}

/** From the last tap until a text shows, and the longest block until a second later. */
async function shownAfterTap(page: Page, text: string) {
	const shown = await page.waitForFunction(
		(wanted) => {
			const found = document.evaluate(`//*[text()="${wanted}"]`, document, null, 9);
			return (found.singleNodeValue as Element | null)?.checkVisibility() && performance.now();
		},
		text,
		{ polling: "raf" },
	);
	const end = Number(await shown.jsonValue());
	// What the screen does after its first frame blocks a touch as well.
	await page.waitForTimeout(1000);
	const { tap, block } = await longestBlock(page);
	return { time: end - tap, block };
}

/** The memory that the browser and its driver use by themselves. */
async function emptyPage(browser: Browser) {
	const page = await browser.newPage();
	await page.setContent("<button>Nothing</button>");
	await page.getByRole("button", { name: "Nothing" }).click();
	const held = await heldMemory(page);
	await page.close();
	return held;
}

async function longList(page: Page) {
	const firstScreen = await shownAt(page, TAB);
	await watch(page);
	await openScreen(page, "ManageTeam");
	const { time, block } = await shownAfterTap(page, "Tom Lindqvist");
	return { firstScreen, list: time, block, memory: await heldMemory(page) };
}

/** A cached client, whose 300 properties are refetched once the screen shows. */
async function largeClient(page: Page) {
	await shownAt(page, TAB);
	const clients = await post("/control/records", { business: "bench", type: "Client" });
	const { id } = clients.find((client: { companyName?: string }) =>
		client.companyName?.startsWith("Northgate"),
	);
	await watch(page);
	await openScreen(page, `ClientView ${id}`);
	await shownAfterTap(page, "Client balance");
	await page.getByTestId("headerBackButton").last().click();
	await openScreen(page, `ClientView ${id}`);
	const { time, block } = await shownAfterTap(page, "Client balance");
	return { client: time, clientBlock: block };
}

const dayShown = async (page: Page) => ({
	tabs: await shownAt(page, TAB),
	day: await shownAt(page, APPOINTMENT),
});

/** The data used by a start, and by a busy office behind another screen. */
async function dataUsed(browser: Browser, phone: Phone) {
	const context = await browser.newContext({ viewport: PHONE, storageState: phone });
	const page = await context.newPage();
	const traffic = await countTraffic(page);
	await page.goto(APP);
	await shownAt(page, TAB);
	await page.waitForLoadState("networkidle");
	const { sent, received } = traffic;
	await page.getByRole("tab", { name: "Schedule" }).click();
	await page.waitForLoadState("networkidle");
	await page.getByRole("tab", { name: "More" }).click();
	await page.waitForTimeout(1000);
	const before = traffic.received;
	const visits = await post("/control/records", { business: "bench", type: "Visit" });
	const startAt = new Date().toISOString();
	for (const { id } of visits.slice(0, 10))
		await post("/control/update", { business: "bench", id, fields: { startAt } });
	await page.waitForTimeout(3000);
	await context.close();
	return { sent, received, changes: traffic.received - before };
}

const median = (numbers: number[]) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

function medians<Figures extends Record<string, number>>(runs: Figures[]) {
	const names = Object.keys(runs[0] ?? {});
	return Object.fromEntries(
		names.map((name) => [name, median(runs.map((run) => run[name] as number))]),
	);
}

async function main() {
	const [member] = await post("/control/records", { business: "bench", type: "User" });
	const { id: _, uuid: __, ...fields } = member;
	for (let row = 0; row < ROWS; row++) {
		const name = { first: "Row", last: `${row}`, full: `Row ${row}` };
		await post("/control/create", {
			business: "bench",
			type: "User",
			fields: { ...fields, name, email: { raw: `row-${row}@greenfield.example` } },
		});
	}
	const browser = await chromium.launch({ executablePath: CHROMIUM });
	const phone = await usedPhone(browser, await storedSession(APP, email));
	const newPhone = await storedSession(APP, QUIET);
	const quietPhone = await usedPhone(browser, newPhone);
	const measured = [];
	for (const slowdown of [1, 4]) {
		const runs = [];
		for (let run = 0; run < RUNS; run++) {
			const weak = await withPage(browser, slowdown, quietPhone, dayShown, WEAK_LINE);
			const first = await withPage(browser, slowdown, newPhone, dayShown, WEAK_LINE);
			runs.push({
				...{ weakTabs: weak.tabs, weakDay: weak.day },
				...{ firstWeakTabs: first.tabs, firstWeakDay: first.day },
				...(await withPage(browser, slowdown, undefined, firstVisit)),
				...(await withPage(browser, slowdown, phone, longList)),
				...(await withPage(browser, slowdown, phone, largeClient)),
			});
		}
		measured.push(medians(runs));
	}
	const data = await dataUsed(browser, phone);
	const days = [await teamDay(browser, "day-bench"), await teamDay(browser, "large-bench")];
	const empty = await emptyPage(browser);
	await browser.close();
	const speeds = measured.map((all) => ({ ...all, ...data, memory: Number(all.memory) - empty }));
	const ofApp = days.map((day) => ({ ...day, memory: day.memory - empty }));
	console.log(JSON.stringify({ speeds, days: ofApp }));
}

void main();
