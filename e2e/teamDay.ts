import type { Browser, Page } from "@playwright/test";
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
import { post, storedSession } from "./session";

const { APP = "" } = process.env;
/** How much slower a cheap phone is than this machine. A browser that is slowed down counts idle time as work. */
const PHONE_SLOWER = 4;
/** Two answers of a large day are at least this far apart. */
const LAST_NEWS = 12_000;
const CHANGES_TAKE = 7000;

/** Selects the whole team in the schedule, which is stored for the next start. */
async function chooseEverybody(browser: Browser, storageState: Phone): Promise<Phone> {
	const context = await browser.newContext({ viewport: PHONE, storageState });
	const page = await context.newPage();
	await page.goto(APP);
	await page.getByRole("tab", { name: "Schedule" }).click();
	await page.getByTestId("scheduleFilter").getByRole("button").click();
	await page.getByText("Select all", { exact: true }).click();
	await page.getByRole("button", { name: "Apply" }).click();
	await page.getByTestId("TeamView").waitFor();
	const phone = await context.storageState();
	await context.close();
	return phone;
}

async function openApp(browser: Browser, storageState: Phone) {
	const context = await browser.newContext({ viewport: PHONE, storageState });
	const page = await context.newPage();
	const traffic = await countTraffic(page);
	const devTools = await context.newCDPSession(page);
	await devTools.send("Performance.enable");
	/** The main thread's own time, without the rest of the machine. */
	const worked = async () => {
		const { metrics } = await devTools.send("Performance.getMetrics");
		return 1000 * (metrics.find(({ name }) => name === "ThreadTime")?.value ?? Number.NaN);
	};
	/** Waits for three seconds in which the app fetches nothing and does next to nothing. */
	const rest = async () => {
		for (let quiet = 0, before = await worked(); quiet < 3; ) {
			await page.waitForTimeout(1000);
			await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
			const now = await worked();
			quiet = traffic.waiting.size || now - before > 200 ? 0 : quiet + 1;
			before = now;
		}
	};
	await page.goto(APP);
	await shownAt(page, TAB);
	await rest();
	return { context, page, traffic, worked, rest };
}

/** What the app fetches while colleagues change this many of today's visits. */
async function receivedFor(
	changes: number,
	business: string,
	page: Page,
	traffic: { received: number },
) {
	const before = traffic.received;
	const visits = await post("/control/records", { business, type: "Visit" });
	const near = (startAt: string | null) =>
		startAt && Math.abs(Date.parse(startAt) - Date.now()) < 12 * 3_600_000;
	const today = visits.filter((visit: { startAt: string | null }) => near(visit.startAt));
	for (let change = 0; change < changes; change++) {
		const { id } = today[change % today.length];
		const fields = { instructions: `Call first (${change})` };
		await Promise.all([
			post("/control/update", { business, id, fields }),
			page.waitForTimeout(CHANGES_TAKE / changes),
		]);
	}
	await page.waitForTimeout(LAST_NEWS);
	return traffic.received - before;
}

/** Measures the whole team's schedule, and Home, while others change the day. */
export async function teamDay(browser: Browser, business: string) {
	const session = await storedSession(APP, `maya+${business}@greenfield.example`);
	const phone = await chooseEverybody(browser, await usedPhone(browser, session));
	const { context, page, traffic, worked, rest } = await openApp(browser, phone);
	await watch(page);
	const [time, bytes] = [await worked(), traffic.received];
	await page.getByRole("tab", { name: "Schedule" }).click();
	await page.getByTestId("TeamView").waitFor();
	await rest();
	const day = {
		work: PHONE_SLOWER * ((await worked()) - time),
		fetched: traffic.received - bytes,
		block: PHONE_SLOWER * (await longestBlock(page)).block,
		memory: await heldMemory(page),
	};
	const changes = await receivedFor(10, business, page, traffic);
	await page.getByRole("tab", { name: "Home" }).click();
	await rest();
	const homeChanges = await receivedFor(20, business, page, traffic);
	await context.close();
	return { ...day, changes, homeChanges };
}
