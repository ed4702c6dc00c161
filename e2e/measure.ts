import { type Browser, chromium, type Page } from "@playwright/test";
import {
	countTraffic,
	measureLongestBlock,
	measureMemory,
	measureWhenShown,
	PHONE_VIEWPORT,
	type PhoneStorage,
	prepareUsedPhone,
	recordTapsAndBlocks,
	TAB_SELECTOR,
} from "./pageMeasurements";
import { controlRequest, openScreen, signedInStorage } from "./session";
import { measureTeamDay } from "./teamDay";

// Started by `npm run bench`, which prints what this writes as JSON.
const { APP = "", SERVICE = "", CHROMIUM } = process.env;
const RUNS_PER_SPEED = 3;
const ADDED_MEMBERS = 1000;
const OWNER_EMAIL = "maya+bench@greenfield.example";
/** As many records as in a large business, but few visits, as for a crew on the road. */
const QUIET_BUSINESS_EMAIL = "maya+quiet-bench@greenfield.example";
/** A typical connection on the road. The app's own code is on the phone. */
const WEAK_CONNECTION = {
	urlPattern: `${SERVICE}/*`,
	latency: 300,
	...{ downloadThroughput: 50_000, uploadThroughput: 50_000 },
};

const LOG_IN_BUTTON = "[data-testid=TSL-LandingLogIn-Button]";
const EMAIL_FIELD = "[data-testid=LoginEmail]";
const APPOINTMENT_CARD = "[aria-label='Appointment list'] [role=button]";

async function withPage<T>(
	browser: Browser,
	slowdown: number,
	storageState: PhoneStorage | undefined,
	measure: (page: Page) => Promise<T>,
	line?: typeof WEAK_CONNECTION,
): Promise<T> {
	const context = await browser.newContext({ viewport: PHONE_VIEWPORT, storageState });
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
const timeOfNextPress = (page: Page) =>
	page.evaluate(
		() =>
			new Promise<number>((resolve) =>
				document.addEventListener("pointerdown", (press) => resolve(press.timeStamp), {
					capture: true,
					once: true,
				}),
			),
	);

async function measureFirstVisit(page: Page) {
	const landingShownAt = await measureWhenShown(page, `${LOG_IN_BUTTON}, ${TAB_SELECTOR}`);
	const script = await page.evaluate(() =>
		performance
			.getEntriesByType("resource")
			.filter((entry) => (entry as PerformanceResourceTiming).initiatorType === "script")
			.reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).encodedBodySize, 0),
	);
	// Leaves out the time that the browser's driver takes to press.
	const [pressed, formShownAt] = await Promise.all([
		timeOfNextPress(page),
		measureWhenShown(page, EMAIL_FIELD),
		page.locator(LOG_IN_BUTTON).click(),
	]);
	return { script, signInForm: landingShownAt + formShownAt - pressed };
}

/** From the last tap until a text shows, and the longest block until a second later. */
async function measureAfterTap(page: Page, text: string) {
	const shownTime = await page.waitForFunction(
		(wanted) => {
			const found = document.evaluate(`//*[text()="${wanted}"]`, document, null, 9);
			return (found.singleNodeValue as Element | null)?.checkVisibility() && performance.now();
		},
		text,
		{ polling: "raf" },
	);
	const textShownAt = Number(await shownTime.jsonValue());
	// What the screen does after its first frame blocks a touch as well.
	await page.waitForTimeout(1000);
	const { tap, block } = await measureLongestBlock(page);
	return { time: textShownAt - tap, block };
}

/** The memory that the browser and its driver use by themselves. */
async function measureEmptyPage(browser: Browser) {
	const page = await browser.newPage();
	await page.setContent("<button>Nothing</button>");
	await page.getByRole("button", { name: "Nothing" }).click();
	const memory = await measureMemory(page);
	await page.close();
	return memory;
}

async function measureLongList(page: Page) {
	const firstScreen = await measureWhenShown(page, TAB_SELECTOR);
	await recordTapsAndBlocks(page);
	await openScreen(page, "ManageTeam");
	const { time, block } = await measureAfterTap(page, "Tom Lindqvist");
	return { firstScreen, list: time, block, memory: await measureMemory(page) };
}

/** A cached client, whose 300 properties are refetched once the screen shows. */
async function measureLargeClient(page: Page) {
	await measureWhenShown(page, TAB_SELECTOR);
	const clients = await controlRequest("/control/records", { business: "bench", type: "Client" });
	const { id } = clients.find((client: { companyName?: string }) =>
		client.companyName?.startsWith("Northgate"),
	);
	await recordTapsAndBlocks(page);
	await openScreen(page, `ClientView ${id}`);
	await measureAfterTap(page, "Client balance");
	await page.getByTestId("headerBackButton").last().click();
	await openScreen(page, `ClientView ${id}`);
	const { time, block } = await measureAfterTap(page, "Client balance");
	return { client: time, clientBlock: block };
}

const measureDay = async (page: Page) => ({
	tabs: await measureWhenShown(page, TAB_SELECTOR),
	day: await measureWhenShown(page, APPOINTMENT_CARD),
});

/** The data used by a start, and by a busy office behind another screen. */
async function measureTraffic(browser: Browser, phone: PhoneStorage) {
	const context = await browser.newContext({ viewport: PHONE_VIEWPORT, storageState: phone });
	const page = await context.newPage();
	const traffic = await countTraffic(page);
	await page.goto(APP);
	await measureWhenShown(page, TAB_SELECTOR);
	await page.waitForLoadState("networkidle");
	const { sent, received } = traffic;
	await page.getByRole("tab", { name: "Schedule" }).click();
	await page.waitForLoadState("networkidle");
	await page.getByRole("tab", { name: "More" }).click();
	await page.waitForTimeout(1000);
	const receivedBefore = traffic.received;
	const visits = await controlRequest("/control/records", { business: "bench", type: "Visit" });
	const startAt = new Date().toISOString();
	for (const { id } of visits.slice(0, 10))
		await controlRequest("/control/update", { business: "bench", id, fields: { startAt } });
	await page.waitForTimeout(3000);
	await context.close();
	return { sent, received, changes: traffic.received - receivedBefore };
}

const median = (numbers: number[]) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

function medians<Figures extends Record<string, number>>(runs: Figures[]) {
	const names = Object.keys(runs[0] ?? {});
	return Object.fromEntries(
		names.map((name) => [name, median(runs.map((run) => run[name] as number))]),
	);
}

async function main() {
	const [member] = await controlRequest("/control/records", { business: "bench", type: "User" });
	const { id: _, uuid: __, ...fields } = member;
	for (let row = 0; row < ADDED_MEMBERS; row++) {
		const name = { first: "Row", last: `${row}`, full: `Row ${row}` };
		await controlRequest("/control/create", {
			business: "bench",
			type: "User",
			fields: { ...fields, name, email: { raw: `row-${row}@greenfield.example` } },
		});
	}
	const browser = await chromium.launch({ executablePath: CHROMIUM });
	const phoneStorage = await prepareUsedPhone(browser, await signedInStorage(APP, OWNER_EMAIL));
	const newPhoneStorage = await signedInStorage(APP, QUIET_BUSINESS_EMAIL);
	const quietPhoneStorage = await prepareUsedPhone(browser, newPhoneStorage);
	const speedFigures = [];
	for (const slowdown of [1, 4]) {
		const runs = [];
		for (let run = 0; run < RUNS_PER_SPEED; run++) {
			const knownPhone = await withPage(
				browser,
				slowdown,
				quietPhoneStorage,
				measureDay,
				WEAK_CONNECTION,
			);
			const newPhoneRun = await withPage(
				browser,
				slowdown,
				newPhoneStorage,
				measureDay,
				WEAK_CONNECTION,
			);
			runs.push({
				...{ weakTabs: knownPhone.tabs, weakDay: knownPhone.day },
				...{ firstWeakTabs: newPhoneRun.tabs, firstWeakDay: newPhoneRun.day },
				...(await withPage(browser, slowdown, undefined, measureFirstVisit)),
				...(await withPage(browser, slowdown, phoneStorage, measureLongList)),
				...(await withPage(browser, slowdown, phoneStorage, measureLargeClient)),
			});
		}
		speedFigures.push(medians(runs));
	}
	const trafficFigures = await measureTraffic(browser, phoneStorage);
	const days = [
		await measureTeamDay(browser, "day-bench"),
		await measureTeamDay(browser, "large-bench"),
	];
	const emptyPageMemory = await measureEmptyPage(browser);
	await browser.close();
	const speeds = speedFigures.map((all) => ({
		...all,
		...trafficFigures,
		memory: Number(all.memory) - emptyPageMemory,
	}));
	const dayFigures = days.map((day) => ({ ...day, memory: day.memory - emptyPageMemory }));
	console.log(JSON.stringify({ speeds, days: dayFigures }));
}

void main();
