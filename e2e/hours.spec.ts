import type { Page } from "@playwright/test";
import { setNetwork, startOffline } from "./phone";
import { PASSWORD, post, storedSession } from "./session";
import { type Business, button, expect, openScreen, test } from "./walk";

/* Days on which tracked hours are easily lost. */

const today = new Date().toLocaleDateString("sv", { timeZone: "America/Boise" });
/** The instant of this hour today, in the business's time zone; from 24 on, tomorrow. */
const at = (hour: number) => {
	const noon = new Date(`${today}T12:00:00Z`);
	const shown = Number(
		noon.toLocaleString("en-GB", { timeZone: "America/Boise", hour: "2-digit", hour12: false }),
	);
	return new Date(+noon + (hour - shown) * 3_600_000);
};
const picture = async (page: Page, name: string) => {
	if (process.env.PICTURES) await page.screenshot({ path: `${process.env.PICTURES}/${name}.png` });
};
const clock = (page: Page) =>
	page
		.locator("[data-testid$=clockIn-Button], [data-testid$=clockOut-Button]")
		.filter({ visible: true });
const openTimesheet = async (page: Page) => {
	await page.goto("/");
	await page.getByRole("tab", { name: "Timesheet" }).click();
	await expect(clock(page)).toHaveText("Clock In");
};

/** Starts the business's day at this hour, with a signed-in user on a phone whose clock agrees. */
async function beginDay(page: Page, business: Business, hour: number) {
	await business.tell("reset", { now: at(hour).toISOString(), tokenLife: 10_000_000 });
	const { origins } = await storedSession(String(process.env.APP), business.email("maya"));
	await page.context().addInitScript((entries) => {
		if (localStorage.length) return;
		for (const { name, value } of entries) localStorage.setItem(name, value);
	}, origins[0]?.localStorage ?? []);
	await page.evaluate(() => undefined);
	await page.clock.install({ time: at(hour) });
}

/** What she does on a tablet at that hour; this phone learns of it later. */
async function onTablet(business: Business, hour: number, tap: string) {
	const login = business.email("maya");
	const { access_token } = await post("/api/tokens", { login, password: PASSWORD });
	const now = at(hour).toISOString();
	await business.tell("set", { now });
	const query = `mutation { ${tap.replace("NOW", JSON.stringify(now))} { userErrors { message } } }`;
	await fetch(`${process.env.SERVICE}/api/graphql`, {
		method: "POST",
		headers: { "Content-Type": "application/json", "x-api-access-token": access_token },
		body: JSON.stringify({ query }),
	});
}

interface Entry {
	startAt: string;
	endAt: string | null;
	visitId: string | null;
}
const tracked = async (business: Business, since: Date): Promise<(string | undefined)[][]> =>
	(await business.tell("records", { type: "TimeSheetEntry" }))
		.filter(({ startAt }: Entry) => startAt >= since.toISOString())
		.map(({ startAt, endAt }: Entry) => [startAt.slice(0, 16), endAt?.slice(0, 16)])
		.sort();
const minute = (hour: number) => at(hour).toISOString().slice(0, 16);

test("a timer begun past midnight can be stopped by its visit after every start", async ({
	page,
	context,
	business,
}) => {
	const visits = await business.tell("records", { type: "Visit" });
	const visit = visits.findLast(({ isComplete }: { isComplete: boolean }) => !isComplete);
	await page.goto("/");
	await openScreen(page, `VisitView ${visit.id}`);
	await expect(button(page, "Start Visit")).toBeVisible();
	await setNetwork(page, false);
	await button(page, "Start Visit").click();
	await expect(button(page, "Pause Time")).toBeVisible();
	await page.close();

	const online = await context.newPage();
	await context.unroute(`${process.env.SERVICE}/**`);
	await online.goto("/");
	await expect
		.poll(async () => (await business.tell("log", { operation: "VisitStartTimer" })).length)
		.toBe(1);
	await expect(online.getByTestId("runningClock").first()).toBeVisible();
	// The phone stores the day's data when it is idle.
	await online.waitForTimeout(5000);
	await online.close();

	const offline = await context.newPage();
	await startOffline(offline);
	await context.route(`${process.env.SERVICE}/**`, (route) => route.abort());
	await offline.goto("/");
	await expect(offline.getByTestId("runningClock").first()).toBeVisible();
	await picture(offline, "midnight-home");
	await openScreen(offline, `VisitView ${visit.id}`);
	await expect(button(offline, "Pause Time")).toBeVisible();
	await picture(offline, "midnight-visit");
});

test("Home knows after midnight that a visit's timer follows an evening's clock-in, and leaves out what ended then", async ({
	page,
	business,
}) => {
	const isOpen = ({ isComplete }: { isComplete: boolean }) => !isComplete;
	const visits = (await business.tell("records", { type: "Visit" })).filter(isOpen);
	const [late, next] = visits;
	// A whole minute would look like hours entered in a form.
	await beginDay(page, business, 21.807);
	const plan = async (id: string, from: number, until: number, title: string) => {
		const times = { startAt: at(from).toISOString(), endAt: at(until).toISOString() };
		await business.tell("update", { id, fields: { ...times, title } });
	};
	await plan(late.id, 22, 24, "Call-out");
	await plan(next.id, 34, 35, "Furnace");
	await onTablet(business, 21.807, "timeSheetClockIn(startAt: NOW)");
	await onTablet(business, 23.6, `visitStartTimer(visitId: "${late.id}", startAt: NOW)`);
	await business.tell("set", { now: at(24.1).toISOString() });
	await page.clock.setSystemTime(at(24.1));
	await page.goto("/");
	await expect(page.getByText("Furnace").first()).toBeVisible();
	await expect(button(page, "Clock Out for the Day")).toBeVisible();
	await picture(page, "after-midnight");
	await expect(page.getByText("Call-out")).toHaveCount(0);
});

test("hours tracked offline before a tablet's timer are on the timesheet too", async ({
	page,
	business,
}) => {
	await beginDay(page, business, 7);
	await openTimesheet(page);
	await setNetwork(page, false);
	// On a busy machine, the app's start has taken some time.
	await page.clock.setSystemTime(at(7));
	await clock(page).click();
	await expect(clock(page)).toHaveText("Clock Out");

	await onTablet(business, 9, "timeSheetClockIn(startAt: NOW)");
	await business.tell("set", { now: at(9.5).toISOString() });
	await page.clock.setSystemTime(at(9.5));
	await setNetwork(page, true);
	await expect
		.poll(() => tracked(business, at(6)), { timeout: 60_000 })
		.toEqual([
			[minute(7), minute(9)],
			[minute(9), undefined],
		]);
	await expect(page.getByTestId("trackedTime")).toHaveText("02:30");
	await picture(page, "tablet");
	await expect(page.getByText(/isn't on your timesheet/)).toHaveCount(0);
});

test("after an offline clock-in and a visit paused on a tablet, the day's timer runs on if the user says so", async ({
	page,
	business,
}) => {
	await beginDay(page, business, 7);
	const visits = await business.tell("records", { type: "Visit" });
	const visitId = visits.find(({ isComplete }: { isComplete: boolean }) => !isComplete).id;
	await openTimesheet(page);
	await setNetwork(page, false);
	await page.clock.setSystemTime(at(7));
	await clock(page).click();
	await expect(clock(page)).toHaveText("Clock Out");

	await onTablet(business, 8, `visitStartTimer(visitId: "${visitId}", startAt: NOW)`);
	await onTablet(business, 9, `visitStopTimer(visitId: "${visitId}", stopAt: NOW)`);
	await business.tell("set", { now: at(12).toISOString() });
	await page.clock.setSystemTime(at(12));
	await setNetwork(page, true);
	await expect(page.getByText("9:00 AM – 12:00 PM isn't on your timesheet")).toBeVisible();
	await picture(page, "runs-on");
	await button(page, "Add").click();
	await expect
		.poll(() => tracked(business, at(6)), { timeout: 60_000 })
		.toEqual([
			[minute(7), minute(8)],
			[minute(8), minute(9)],
			[minute(9), undefined],
		]);
	await expect(clock(page)).toHaveText("Clock Out");
	await expect(page.getByTestId("trackedTime")).toHaveText("05:00");
});

test("if the office has stopped a timer at noon, a clock-out at four asks whether the user worked on", async ({
	page,
	business,
}) => {
	await beginDay(page, business, 8);
	await openTimesheet(page);
	await page.clock.setSystemTime(at(8));
	await clock(page).click();
	await expect.poll(() => tracked(business, at(7))).toEqual([[minute(8), undefined]]);
	await setNetwork(page, false);
	const entries = await business.tell("records", { type: "TimeSheetEntry" });
	const { id } = entries.find(({ startAt }: Entry) => startAt.startsWith(minute(8)));
	const fields = { ticking: false, endAt: at(12).toISOString(), finalDuration: 4 * 3600 };
	await business.tell("update", { id, fields });
	// No entry may end after the service's own time.
	await business.tell("set", { now: at(16.015).toISOString() });
	await page.clock.setSystemTime(at(16));
	await page.waitForTimeout(600);
	await clock(page).click();
	await expect(clock(page)).toHaveText("Clock In");
	await setNetwork(page, true);
	await expect(page.getByText("12:00 PM – 4:00 PM isn't on your timesheet")).toBeVisible();
	await picture(page, "noon");
	await button(page, "Add").click();
	await expect
		.poll(() => tracked(business, at(7)), { timeout: 60_000 })
		.toEqual([
			[minute(8), minute(12)],
			[minute(12), minute(16)],
		]);
});

test("with two seconds of connection a minute everything arrives, without a question", async ({
	page,
	business,
}) => {
	const before = new Date();
	await openTimesheet(page);
	await setNetwork(page, false);
	for (const name of ["Clock Out", "Clock In", "Clock Out", "Clock In"]) {
		await clock(page).click();
		await expect(clock(page)).toHaveText(name);
		await page.waitForTimeout(1200);
	}
	await picture(page, "seconds-before");
	await business.tell("fail", { operation: "ClockIn", kind: "dropBefore", times: 1 });
	const isThere = async () => (await tracked(business, before)).filter(([, end]) => end).length;
	for (let count = 0; count < 15 && (await isThere()) < 2; count++) {
		await setNetwork(page, true);
		await page.waitForTimeout(2000);
		await setNetwork(page, false);
		await page.waitForTimeout(4000);
	}
	expect(await isThere()).toBe(2);
	await setNetwork(page, true);
	await expect(page.getByText("Not sent yet")).toHaveCount(0);
	await picture(page, "seconds-after");
});
