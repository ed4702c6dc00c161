import type { Browser, Page } from "@playwright/test";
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
import { controlRequest, signedInStorage } from "./session";

const { APP = "" } = process.env;
/** How much slower a cheap phone is than this machine. A browser that is slowed down counts idle time as work. */
const PHONE_SLOWDOWN = 4;
/** Two answers of a large day are at least this far apart. */
const LAST_RESPONSE_MS = 12_000;
const CHANGES_DURATION_MS = 7000;

/** Selects the whole team in the schedule, which is stored for the next start. */
async function selectWholeTeam(
	browser: Browser,
	storageState: PhoneStorage,
): Promise<PhoneStorage> {
	const context = await browser.newContext({ viewport: PHONE_VIEWPORT, storageState });
	const page = await context.newPage();
	await page.goto(APP);
	await page.getByRole("tab", { name: "Schedule" }).click();
	await page.getByTestId("scheduleFilter").getByRole("button").click();
	await page.getByText("Select all", { exact: true }).click();
	await page.getByRole("button", { name: "Apply" }).click();
	await page.getByTestId("TeamView").waitFor();
	const phoneStorage = await context.storageState();
	await context.close();
	return phoneStorage;
}

async function openApp(browser: Browser, storageState: PhoneStorage) {
	const context = await browser.newContext({ viewport: PHONE_VIEWPORT, storageState });
	const page = await context.newPage();
	const traffic = await countTraffic(page);
	const devTools = await context.newCDPSession(page);
	await devTools.send("Performance.enable");
	/** The main thread's own time, without the rest of the machine. */
	const readThreadTime = async () => {
		const { metrics } = await devTools.send("Performance.getMetrics");
		return 1000 * (metrics.find(({ name }) => name === "ThreadTime")?.value ?? Number.NaN);
	};
	/** Waits for three seconds in which the app fetches nothing and does next to nothing. */
	const waitUntilIdle = async () => {
		for (let idleSeconds = 0, threadTimeBefore = await readThreadTime(); idleSeconds < 3; ) {
			await page.waitForTimeout(1000);
			await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
			const threadTime = await readThreadTime();
			idleSeconds =
				traffic.waiting.size || threadTime - threadTimeBefore > 200 ? 0 : idleSeconds + 1;
			threadTimeBefore = threadTime;
		}
	};
	await page.goto(APP);
	await measureWhenShown(page, TAB_SELECTOR);
	await waitUntilIdle();
	return { context, page, traffic, worked: readThreadTime, rest: waitUntilIdle };
}

/** What the app fetches while colleagues change this many of today's visits. */
async function measureBytesForChanges(
	changes: number,
	business: string,
	page: Page,
	traffic: { received: number },
) {
	const receivedBefore = traffic.received;
	const visits = await controlRequest("/control/records", { business, type: "Visit" });
	const isWithinHalfDay = (startAt: string | null) =>
		startAt && Math.abs(Date.parse(startAt) - Date.now()) < 12 * 3_600_000;
	const todaysVisits = visits.filter((visit: { startAt: string | null }) =>
		isWithinHalfDay(visit.startAt),
	);
	for (let change = 0; change < changes; change++) {
		const { id } = todaysVisits[change % todaysVisits.length];
		const fields = { instructions: `Call first (${change})` };
		await Promise.all([
			controlRequest("/control/update", { business, id, fields }),
			page.waitForTimeout(CHANGES_DURATION_MS / changes),
		]);
	}
	await page.waitForTimeout(LAST_RESPONSE_MS);
	return traffic.received - receivedBefore;
}

/** Measures the whole team's schedule, and Home, while others change the day. */
export async function measureTeamDay(browser: Browser, business: string) {
	const session = await signedInStorage(APP, `maya+${business}@greenfield.example`);
	const phoneStorage = await selectWholeTeam(browser, await prepareUsedPhone(browser, session));
	const {
		context,
		page,
		traffic,
		worked: readThreadTime,
		rest: waitUntilIdle,
	} = await openApp(browser, phoneStorage);
	await recordTapsAndBlocks(page);
	const [threadTimeBefore, receivedBefore] = [await readThreadTime(), traffic.received];
	await page.getByRole("tab", { name: "Schedule" }).click();
	await page.getByTestId("TeamView").waitFor();
	await waitUntilIdle();
	const dayFigures = {
		work: PHONE_SLOWDOWN * ((await readThreadTime()) - threadTimeBefore),
		fetched: traffic.received - receivedBefore,
		block: PHONE_SLOWDOWN * (await measureLongestBlock(page)).block,
		memory: await measureMemory(page),
	};
	const changes = await measureBytesForChanges(10, business, page, traffic);
	await page.getByRole("tab", { name: "Home" }).click();
	await waitUntilIdle();
	const homeChanges = await measureBytesForChanges(20, business, page, traffic);
	await context.close();
	return { ...dayFigures, changes, homeChanges };
}
