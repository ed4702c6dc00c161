import type { Page } from "@playwright/test";
import { film, setNetwork, startOffline } from "./phone";
import { logIn, storedSession } from "./session";
import { expect, openScreen, test } from "./walk";

const CLOCK = "[data-testid$=clockIn-Button], [data-testid$=clockOut-Button]";
/** Only the visible button: Home, which stays mounted behind the timesheet, has one too. */
const clock = (page: Page) => page.locator(CLOCK).filter({ visible: true });
const openTimesheet = async (page: Page) => {
	await page.goto("/");
	await page.getByRole("tab", { name: "Timesheet" }).click();
};
const [today] = new Date().toLocaleDateString("sv", { timeZone: "America/Boise" }).split(" ");
/** The instant of this hour today, in the business's time zone. */
const at = (hour: number) => {
	const noon = new Date(`${today}T12:00:00Z`);
	const shown = Number(
		noon.toLocaleString("en-GB", { timeZone: "America/Boise", hour: "2-digit", hour12: false }),
	);
	return new Date(+noon + (hour - shown) * 3_600_000);
};

interface Entry {
	startAt: string;
	endAt: string | null;
	visitId: string | null;
	userId: string;
}

test("a clock-in made offline arrives once, with the time of the press, although the app was killed", async ({
	page,
	context,
	business,
}) => {
	await openTimesheet(page);
	await expect(clock(page)).toHaveText("Clock In");
	await setNetwork(page, false);
	const before = new Date().toISOString();
	await clock(page).click();
	const after = new Date().toISOString();
	await expect(clock(page)).toHaveText("Clock Out");
	await expect(page.getByLabel("Active Timer Indicator", { exact: true })).toBeVisible();
	await expect(page.getByText("Not sent yet")).toBeVisible();
	await page.close();

	const restarted = await context.newPage();
	await context.unroute(`${process.env.SERVICE}/**`);
	await openTimesheet(restarted);
	await expect(clock(restarted)).toHaveText("Clock Out");
	const entries = async () =>
		(await business.tell("records", { type: "TimeSheetEntry" })).filter(
			({ startAt }: Entry) => startAt >= before && startAt <= after,
		);
	await expect.poll(entries, { timeout: 15_000 }).toHaveLength(1);
	await expect(restarted.getByText("Stop Timer")).toBeVisible();
	expect(await business.tell("log", { operation: "ClockIn" })).toHaveLength(1);
});

test("a day tracked offline counts its eight hours, before and after a restart", async ({
	page,
	context,
	business,
}) => {
	// The token has expired long before the phone is back online.
	await business.tell("reset", { now: at(8).toISOString(), tokenLife: 900 });
	const { origins } = await storedSession(String(process.env.APP), business.email("maya"));
	await page.addInitScript((entries) => {
		for (const { name, value } of entries) localStorage.setItem(name, value);
	}, origins[0]?.localStorage ?? []);
	await page.clock.install({ time: at(8) });
	await openTimesheet(page);
	await expect(page.getByText("No time entries for today")).toBeVisible();
	await setNetwork(page, false);
	const seen = await film(page, CLOCK);
	await clock(page).click();
	await expect(clock(page)).toHaveText("Clock Out");
	await page.clock.setSystemTime(at(16.01));
	// Two quick taps would count as one.
	await page.waitForTimeout(600);
	await clock(page).click();
	await expect(clock(page)).toHaveText("Clock In");
	await expect(page.getByTestId("trackedTime")).toHaveText("08:00");
	expect(await seen()).toEqual(["Clock In", "Clock Out", "Clock In"]);
	await page.close();

	await business.tell("set", { now: at(16.02).toISOString() });
	const restarted = await context.newPage();
	await restarted.clock.install({ time: at(16.02) });
	await startOffline(restarted);
	await openTimesheet(restarted);
	await expect(clock(restarted)).toHaveText("Clock In");
	await expect(restarted.getByTestId("trackedTime")).toHaveText("08:00");
	for (const operation of ["ClockIn", "ClockOut", "TimeSheetEntries", "TrackedDay"])
		await business.tell("fail", { operation, kind: "delay", ms: 3000 });
	const seenLater = await film(restarted, CLOCK);
	await setNetwork(restarted, true);
	await expect(restarted.getByTestId("trackedTime")).toHaveText("08:00", { timeout: 30_000 });
	await expect(restarted.getByText("Stop Timer")).toBeHidden();
	expect(await seenLater()).toEqual(["Clock In"]);
	const tracked = async () => {
		const entries: Entry[] = await business.tell("records", { type: "TimeSheetEntry" });
		return entries
			.filter(({ startAt }) => startAt >= at(7).toISOString())
			.map(({ startAt, endAt }) => [startAt, endAt].map((time) => time?.slice(0, 16)));
	};
	// The screen shows the whole day before the service knows its end.
	await expect
		.poll(tracked, { timeout: 30_000 })
		.toEqual([[at(8), at(16)].map((time) => time.toISOString().slice(0, 16))]);
});

test("on a shared phone each user has a timer of their own", async ({ page, business }) => {
	const since = new Date().toISOString();
	const tracked = async (): Promise<Entry[]> =>
		(await business.tell("records", { type: "TimeSheetEntry" })).filter(
			({ startAt }: Entry) => startAt >= since,
		);
	/** The service ends the session, and the next user signs in. */
	const handOver = async (person: string) => {
		const refusal = { operation: "POST /tokens/refresh", kind: "status", status: 401 };
		await business.tell("fail", refusal);
		await page.evaluate(() => localStorage.removeItem("brisko secret:@accessToken"));
		await page.reload();
		await expect(page.getByTestId("TSL-LandingLogIn-Button")).toBeVisible();
		await business.tell("heal");
		await logIn(page, business.email(person));
		await page.getByRole("tab", { name: "Timesheet" }).click();
	};

	await openTimesheet(page);
	await expect(clock(page)).toHaveText("Clock In");
	await setNetwork(page, false);
	await clock(page).click();
	await expect(clock(page)).toHaveText("Clock Out");
	await setNetwork(page, true, "ClockIn");

	await handOver("tom");
	await setNetwork(page, true);
	await expect(clock(page)).toHaveText("Clock In");
	const visits: { id: string; isComplete: boolean }[] = await business.tell("records", {
		type: "Visit",
	});
	const someVisit = visits.find(({ isComplete }) => !isComplete);
	await openScreen(page, `VisitView ${someVisit?.id}`);
	await page.getByRole("button", { name: "Start Visit" }).click();
	await page.waitForTimeout(600);
	await page.getByRole("button", { name: "Pause Time" }).click();
	await expect.poll(async () => (await tracked())[0]?.endAt).toBeTruthy();
	const [visit, ...others] = await tracked();
	expect(others).toEqual([]);
	expect(visit?.endAt).not.toBeNull();

	await handOver("maya");
	await expect(clock(page)).toHaveText("Clock Out");
	await expect.poll(tracked, { timeout: 15_000 }).toHaveLength(2);
	const own = (await tracked()).find(({ visitId }) => !visitId);
	expect(own?.userId).not.toBe(visit?.userId);
	expect(String(own?.startAt) < String(visit?.startAt)).toBe(true);
});

test("a phone that dies after a clock-in and restarts offline offers to clock out, on Home too", async ({
	page,
	context,
	business,
}) => {
	await openTimesheet(page);
	await clock(page).click();
	await expect(page.getByText("Stop Timer")).toBeVisible();
	await expect
		.poll(async () => (await business.tell("log", { operation: "ClockIn" })).length)
		.toBe(1);
	await page.close();

	const cellar = await context.newPage();
	await startOffline(cellar);
	await context.route(`${process.env.SERVICE}/**`, (route) => route.abort());
	await cellar.goto("/");
	await expect(clock(cellar)).toHaveText(/^Clock Out/);
	await cellar.getByRole("tab", { name: "Timesheet" }).click();
	await expect(clock(cellar)).toHaveText("Clock Out");
});

test("two tabs that find the same waiting write send it once", async ({
	page,
	context,
	business,
}) => {
	await openTimesheet(page);
	await expect(clock(page)).toHaveText("Clock In");
	await setNetwork(page, false);
	await clock(page).click();
	await expect(clock(page)).toHaveText("Clock Out");
	const other = await context.newPage();
	await startOffline(other);
	await openTimesheet(other);
	await expect(clock(other)).toHaveText("Clock Out");
	await business.tell("fail", { operation: "ClockIn", kind: "delay", ms: 1000 });
	await Promise.all([setNetwork(page, true), setNetwork(other, true)]);
	const sent = () => business.tell("log", { operation: "ClockIn" });
	await expect.poll(sent).toHaveLength(1);
	await expect(page.getByText("Not sent yet")).toBeHidden();
	// The other tab looks for queued writes after five seconds, and would send the clock-in again then.
	await other.waitForTimeout(7000);
	expect(await sent()).toHaveLength(1);
});

test("timers that a phone's fast clock started two hours ahead stop with one press each", async ({
	page,
	business,
}) => {
	await business.tell("reset", { now: at(10).toISOString() });
	const { origins } = await storedSession(String(process.env.APP), business.email("maya"));
	await page.addInitScript((entries) => {
		for (const { name, value } of entries) localStorage.setItem(name, value);
	}, origins[0]?.localStorage ?? []);
	const tracked = async () => {
		const entries: Entry[] = await business.tell("records", { type: "TimeSheetEntry" });
		return entries.filter(({ startAt }) => startAt >= at(9.95).toISOString());
	};
	await page.clock.install({ time: at(12) });
	await openTimesheet(page);
	await clock(page).click();
	await expect(clock(page)).toHaveText("Clock Out");
	await expect.poll(tracked).toHaveLength(1);

	// The phone's clock is correct again.
	await business.tell("set", { now: at(10.1).toISOString() });
	await page.clock.setSystemTime(at(10.1));
	await page.waitForTimeout(600);
	await clock(page).click();
	await expect(clock(page)).toHaveText("Clock In");
	const running = async () => (await tracked()).filter(({ endAt }) => !endAt).length;
	await expect.poll(running).toBe(0);

	const visits: { id: string; isComplete: boolean }[] = await business.tell("records", {
		type: "Visit",
	});
	await openScreen(page, `VisitView ${visits.find(({ isComplete }) => !isComplete)?.id}`);
	await expect(page.getByRole("button", { name: "Start Visit" })).toBeVisible();
	// An answer that is still under way would bring back the earlier time.
	await page.waitForTimeout(1000);
	await business.tell("set", { now: at(10.15).toISOString() });
	await page.clock.setSystemTime(at(13));
	await page.getByRole("button", { name: "Start Visit" }).click();
	await expect.poll(running).toBe(1);
	await business.tell("set", { now: at(10.2).toISOString() });
	await page.clock.setSystemTime(at(10.2));
	await page.waitForTimeout(600);
	await page.getByRole("button", { name: "Pause Time" }).click();
	await expect(page.getByRole("button", { name: "Pause Time" })).toBeHidden();
	await expect.poll(running).toBe(0);
	expect(await tracked()).toHaveLength(2);
});
