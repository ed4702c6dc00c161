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
	downloadThroughput: 50_000,
	uploadThroughput: 50_000,
};

const LOG_IN_BUTTON = "[data-testid=TSL-LandingLogIn-Button]";
const EMAIL_FIELD = "[data-testid=LoginEmail]";
const APPOINTMENT_CARD = "[aria-label='Appointment list'] [role=button]";

interface Conditions {
	browser: Browser;
	/** How much slower than this machine the phone's processor is. */
	slowdown: number;
	/** What the phone has stored. Without it, nobody has used the app there. */
	phone?: PhoneStorage;
	isWeakConnection?: boolean;
}

/** Opens the app on a new page under these conditions, and measures it there. */
async function measureInApp<Figures>(
	{ browser, slowdown, phone, isWeakConnection }: Conditions,
	measurePage: (page: Page) => Promise<Figures>,
): Promise<Figures> {
	const context = await browser.newContext({ viewport: PHONE_VIEWPORT, storageState: phone });
	const page = await context.newPage();
	const devTools = await context.newCDPSession(page);
	await devTools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
	if (isWeakConnection) {
		await devTools.send("Network.enable");
		await devTools.send("Network.emulateNetworkConditionsByRule", {
			matchedNetworkConditions: [WEAK_CONNECTION],
		});
	}
	await page.goto(APP, { waitUntil: "commit" });
	const figures = await measurePage(page);
	await context.close();
	return figures;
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

/** The median of each figure. */
function medians<Figures extends Record<string, number>>(runs: Figures[]) {
	const names = Object.keys(runs[0] ?? {});
	return Object.fromEntries(
		names.map((name) => [name, median(runs.map((run) => run[name] as number))]),
	);
}

/** Makes the list of members a long one. */
async function addMembers() {
	const [member] = await controlRequest("/control/records", { business: "bench", type: "User" });
	const { id: _, uuid: __, ...fields } = member;
	for (let number = 0; number < ADDED_MEMBERS; number++) {
		const name = { first: "Row", last: `${number}`, full: `Row ${number}` };
		const email = { raw: `row-${number}@greenfield.example` };
		await controlRequest("/control/create", {
			business: "bench",
			type: "User",
			fields: { ...fields, name, email },
		});
	}
}

/** The phones on which the app is measured, by what they have stored. */
interface Phones {
	largeBusiness: PhoneStorage;
	quietBusiness: PhoneStorage;
	/** Signed in, but without any data of the quiet business. */
	signedInOnly: PhoneStorage;
}

async function measureOnce(browser: Browser, slowdown: number, phones: Phones) {
	const { largeBusiness, quietBusiness, signedInOnly } = phones;
	const conditions = { browser, slowdown };
	const weakConditions = { ...conditions, isWeakConnection: true };
	const weakStart = await measureInApp({ ...weakConditions, phone: quietBusiness }, measureDay);
	const firstWeakStart = await measureInApp({ ...weakConditions, phone: signedInOnly }, measureDay);
	return {
		weakTabs: weakStart.tabs,
		weakDay: weakStart.day,
		firstWeakTabs: firstWeakStart.tabs,
		firstWeakDay: firstWeakStart.day,
		...(await measureInApp(conditions, measureFirstVisit)),
		...(await measureInApp({ ...conditions, phone: largeBusiness }, measureLongList)),
		...(await measureInApp({ ...conditions, phone: largeBusiness }, measureLargeClient)),
	};
}

async function main() {
	await addMembers();
	const browser = await chromium.launch({ executablePath: CHROMIUM });
	const largeBusiness = await prepareUsedPhone(browser, await signedInStorage(APP, OWNER_EMAIL));
	const signedInOnly = await signedInStorage(APP, QUIET_BUSINESS_EMAIL);
	const quietBusiness = await prepareUsedPhone(browser, signedInOnly);
	const phones = { largeBusiness, quietBusiness, signedInOnly };

	const speedFigures = [];
	for (const slowdown of [1, 4]) {
		const runs = [];
		for (let run = 0; run < RUNS_PER_SPEED; run++)
			runs.push(await measureOnce(browser, slowdown, phones));
		speedFigures.push(medians(runs));
	}
	const trafficFigures = await measureTraffic(browser, largeBusiness);
	const dayFigures = [
		await measureTeamDay(browser, "day-bench"),
		await measureTeamDay(browser, "large-bench"),
	];
	const emptyPageMemory = await measureEmptyPage(browser);
	await browser.close();

	// `scripts/bench.mjs` reads this line.
	const speeds = speedFigures.map((figures) => ({
		...figures,
		...trafficFigures,
		memory: Number(figures.memory) - emptyPageMemory,
	}));
	const days = dayFigures.map((figures) => ({
		...figures,
		memory: figures.memory - emptyPageMemory,
	}));
	console.log(JSON.stringify({ speeds, days }));
}

void main();
