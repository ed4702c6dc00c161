/*
 * Plays a user at the clock button and compares the screen with the time entries and requests that
 * the test service has recorded. The tests cut the network, close or reload pages, and set the
 * page's clock apart from the service's clock. `business.control` reads and changes the service
 * directly, so its answers don't depend on what the page has stored. The order of steps matters: a
 * test waits for the button's text before it changes the network, the clock or the user, since
 * otherwise the press might not have been taken yet.
 */
import type { Page } from "@playwright/test";
import { timeToday } from "./businessTime";
import { recordTexts, setNetwork, startOffline } from "./phone";
import { logIn, signedInStorage } from "./session";
import { expect, openScreen, test } from "./walk";

/**
 * Matches both labels by the end of the test id, so the locator keeps working when a press turns
 * one button into the other.
 */
const CLOCK_BUTTONS = "[data-testid$=clockIn-Button], [data-testid$=clockOut-Button]";
/** Only the visible button: Home, which stays mounted behind the timesheet, has one too. */
const clockButton = (page: Page) => page.locator(CLOCK_BUTTONS).filter({ visible: true });
/**
 * Loads the app anew, so whatever a page needs from its first moment (an installed clock, init
 * scripts, the offline state) must be set up before this call.
 */
const openTimesheet = async (page: Page) => {
	await page.goto("/");
	await page.getByRole("tab", { name: "Timesheet" }).click();
};

interface Entry {
	startAt: string;
	/**
	 * Null while the timer runs; running timers are counted by this.
	 */
	endAt: string | null;
	/**
	 * Set on an entry started from a visit and empty on one from the clock button, which is how
	 * the shared-phone test tells them apart.
	 */
	visitId: string | null;
	userId: string;
}

test("a clock-in made offline arrives once, with the time of the press, although the app was killed", async ({
	page,
	context,
	business,
}) => {
	await openTimesheet(page);
	await expect(clockButton(page)).toHaveText("Clock In");
	await setNetwork(page, false);
	// The two times enclose the press. ISO strings in UTC sort in the order of time, so they can
	// be compared as text.
	const earliestPress = new Date().toISOString();
	await clockButton(page).click();
	const latestPress = new Date().toISOString();
	await expect(clockButton(page)).toHaveText("Clock Out");
	await expect(page.getByLabel("Active Timer Indicator", { exact: true })).toBeVisible();
	await expect(page.getByText("Not sent yet")).toBeVisible();
	// Closed while still offline, so the press has to survive in the storage that pages of this
	// context share.
	await page.close();

	const restarted = await context.newPage();
	// Routes on a context apply to its new pages too, so a block left there would keep the
	// restarted page offline.
	await context.unroute(`${process.env.SERVICE}/**`);
	await openTimesheet(restarted);
	await expect(clockButton(restarted)).toHaveText("Clock Out");
	// An entry stamped with the time of sending would lie after `latestPress` and be left out, so
	// the poll would fail.
	const loadNewEntries = async () =>
		(await business.control("records", { type: "TimeSheetEntry" })).filter(
			({ startAt }: Entry) => startAt >= earliestPress && startAt <= latestPress,
		);
	await expect.poll(loadNewEntries, { timeout: 15_000 }).toHaveLength(1);
	await expect(restarted.getByText("Stop Timer")).toBeVisible();
	// Checks the requests as well as the entries: a second request that the service had merged
	// into the first entry would show up here.
	expect(await business.control("log", { operation: "ClockIn" })).toHaveLength(1);
});

test("a day tracked offline counts its eight hours, before and after a restart", async ({
	page,
	context,
	business,
}) => {
	// The token has expired long before the phone is back online.
	await business.control("reset", { now: timeToday(8).toISOString(), tokenLife: 900 });
	const { origins } = await signedInStorage(String(process.env.APP), business.email("maya"));
	// Runs before the app's own scripts, so the first load already finds the session. It belongs
	// to this page alone; the restarted page lives on what the context's storage holds.
	await page.addInitScript((entries) => {
		for (const { name, value } of entries) localStorage.setItem(name, value);
	}, origins[0]?.localStorage ?? []);
	await page.clock.install({ time: timeToday(8) });
	await openTimesheet(page);
	await expect(page.getByText("No time entries for today")).toBeVisible();
	await setNetwork(page, false);
	// Collects the labels from here on, so a wrong label that flashes up briefly fails the test,
	// which a check of the final text would miss.
	const loadShownLabels = await recordTexts(page, CLOCK_BUTTONS);
	await clockButton(page).click();
	await expect(clockButton(page)).toHaveText("Clock Out");
	// The installed clock runs on, so the first press came slightly after 8:00 and a stop at
	// exactly 16:00 would fall short of eight hours. The extra 0.01 hours are 36 seconds, which
	// make up for that and stay within the minute 16:00.
	await page.clock.setSystemTime(timeToday(16.01));
	// Two quick taps would count as one.
	await page.waitForTimeout(600);
	await clockButton(page).click();
	await expect(clockButton(page)).toHaveText("Clock In");
	await expect(page.getByTestId("trackedTime")).toHaveText("08:00");
	expect(await loadShownLabels()).toEqual(["Clock In", "Clock Out", "Clock In"]);
	await page.close();

	await business.control("set", { now: timeToday(16.02).toISOString() });
	const restarted = await context.newPage();
	// An installed clock belongs to one page, so the new page needs its own, in step with the
	// service's.
	await restarted.clock.install({ time: timeToday(16.02) });
	await startOffline(restarted);
	await openTimesheet(restarted);
	await expect(clockButton(restarted)).toHaveText("Clock In");
	await expect(restarted.getByTestId("trackedTime")).toHaveText("08:00");
	// Slow answers stretch the time in which the queued writes are sent and the day is loaded
	// again, so a screen that briefly believed the older state of the service would be caught.
	for (const operation of ["ClockIn", "ClockOut", "TimeSheetEntries", "TrackedDay"])
		await business.control("fail", { operation, kind: "delay", ms: 3000 });
	const loadLabelsOnline = await recordTexts(restarted, CLOCK_BUTTONS);
	await setNetwork(restarted, true);
	await expect(restarted.getByTestId("trackedTime")).toHaveText("08:00", { timeout: 30_000 });
	await expect(restarted.getByText("Stop Timer")).toBeHidden();
	expect(await loadLabelsOnline()).toEqual(["Clock In"]);
	const tracked = async () => {
		const entries: Entry[] = await business.control("records", { type: "TimeSheetEntry" });
		// Entries from before 7:00 don't count. The first 16 characters of an ISO time end with
		// the minutes, so seconds are ignored. An entry without an end gives undefined there,
		// which keeps the poll going until the clock-out has arrived.
		return entries
			.filter(({ startAt }) => startAt >= timeToday(7).toISOString())
			.map(({ startAt, endAt }) => [startAt, endAt].map((time) => time?.slice(0, 16)));
	};
	// The screen shows the whole day before the service knows its end.
	await expect
		.poll(tracked, { timeout: 30_000 })
		.toEqual([[timeToday(8), timeToday(16)].map((time) => time.toISOString().slice(0, 16))]);
});

test("on a shared phone each user has a timer of their own", async ({ page, business }) => {
	const testStart = new Date().toISOString();
	const loadTrackedTimes = async (): Promise<Entry[]> =>
		(await business.control("records", { type: "TimeSheetEntry" })).filter(
			({ startAt }: Entry) => startAt >= testStart,
		);
	/** The service ends the session, and the next user signs in. */
	const handOver = async (person: string) => {
		const refusal = { operation: "POST /tokens/refresh", kind: "status", status: 401 };
		await business.control("fail", refusal);
		// Without a stored access token the reloaded app has to ask for a new one, and the 401 set
		// above turns that into a sign-out.
		await page.evaluate(() => localStorage.removeItem("brisko secret:@accessToken"));
		await page.reload();
		await expect(page.getByTestId("TSL-LandingLogIn-Button")).toBeVisible();
		// The refusal must be lifted before the login, or it would hit the next user's session as
		// well.
		await business.control("heal");
		await logIn(page, business.email(person));
		await page.getByRole("tab", { name: "Timesheet" }).click();
	};

	await openTimesheet(page);
	await expect(clockButton(page)).toHaveText("Clock In");
	await setNetwork(page, false);
	await clockButton(page).click();
	await expect(clockButton(page)).toHaveText("Clock Out");
	// ClockIn is held back, so the first user's press is still waiting on the phone when the
	// second user signs in.
	await setNetwork(page, true, "ClockIn");

	await handOver("tom");
	await setNetwork(page, true);
	await expect(clockButton(page)).toHaveText("Clock In");
	const visits: { id: string; isComplete: boolean }[] = await business.control("records", {
		type: "Visit",
	});
	const openVisit = visits.find(({ isComplete }) => !isComplete);
	await openScreen(page, `VisitView ${openVisit?.id}`);
	await page.getByRole("button", { name: "Start Visit" }).click();
	await page.waitForTimeout(600);
	await page.getByRole("button", { name: "Pause Time" }).click();
	// With no entry yet, the optional access gives undefined, so the poll waits for the entry as
	// well as for its end.
	await expect.poll(async () => (await loadTrackedTimes())[0]?.endAt).toBeTruthy();
	const [visitEntry, ...others] = await loadTrackedTimes();
	// The network is fully back, yet the first user's waiting clock-in must not have gone out
	// under the second user's session.
	expect(others).toEqual([]);
	expect(visitEntry?.endAt).not.toBeNull();

	await handOver("maya");
	await expect(clockButton(page)).toHaveText("Clock Out");
	await expect.poll(loadTrackedTimes, { timeout: 15_000 }).toHaveLength(2);
	const clockEntry = (await loadTrackedTimes()).find(({ visitId }) => !visitId);
	expect(clockEntry?.userId).not.toBe(visitEntry?.userId);
	// The clock entry reaches the service last but must carry the earlier start, that of the
	// press.
	expect(String(clockEntry?.startAt) < String(visitEntry?.startAt)).toBe(true);
});

test("a phone that dies after a clock-in and restarts offline offers to clock out, on Home too", async ({
	page,
	context,
	business,
}) => {
	await openTimesheet(page);
	await clockButton(page).click();
	await expect(page.getByText("Stop Timer")).toBeVisible();
	// The service has received the clock-in before the page closes, so this restart is about
	// remembering a running timer, not about sending a waiting write.
	await expect
		.poll(async () => (await business.control("log", { operation: "ClockIn" })).length)
		.toBe(1);
	await page.close();

	const offlinePage = await context.newPage();
	await startOffline(offlinePage);
	await context.route(`${process.env.SERVICE}/**`, (route) => route.abort());
	await offlinePage.goto("/");
	// The pattern accepts further text after the words on Home, while the string used for the
	// timesheet must match the whole label.
	await expect(clockButton(offlinePage)).toHaveText(/^Clock Out/);
	await offlinePage.getByRole("tab", { name: "Timesheet" }).click();
	await expect(clockButton(offlinePage)).toHaveText("Clock Out");
});

test("two tabs that find the same waiting write send it once", async ({
	page,
	context,
	business,
}) => {
	await openTimesheet(page);
	await expect(clockButton(page)).toHaveText("Clock In");
	await setNetwork(page, false);
	await clockButton(page).click();
	await expect(clockButton(page)).toHaveText("Clock Out");
	// Shares its storage with the first tab, and so finds the same waiting clock-in.
	const otherTab = await context.newPage();
	await startOffline(otherTab);
	await openTimesheet(otherTab);
	await expect(clockButton(otherTab)).toHaveText("Clock Out");
	// Keeps the first request under way for a second, so the other tab comes online while the
	// write is not yet confirmed.
	await business.control("fail", { operation: "ClockIn", kind: "delay", ms: 1000 });
	await Promise.all([setNetwork(page, true), setNetwork(otherTab, true)]);
	const loadSentClockIns = () => business.control("log", { operation: "ClockIn" });
	await expect.poll(loadSentClockIns).toHaveLength(1);
	await expect(page.getByText("Not sent yet")).toBeHidden();
	// The other tab looks for queued writes after five seconds, and would send the clock-in again then.
	await otherTab.waitForTimeout(7000);
	expect(await loadSentClockIns()).toHaveLength(1);
});

test("timers that a phone's fast clock started two hours ahead stop with one press each", async ({
	page,
	business,
}) => {
	await business.control("reset", { now: timeToday(10).toISOString() });
	const { origins } = await signedInStorage(String(process.env.APP), business.email("maya"));
	await page.addInitScript((entries) => {
		for (const { name, value } of entries) localStorage.setItem(name, value);
	}, origins[0]?.localStorage ?? []);
	const loadEntries = async () => {
		const entries: Entry[] = await business.control("records", { type: "TimeSheetEntry" });
		// 9.95 is 9:57, just before the service's 10:00, so new entries count whether they are
		// stamped with the service's time or the phone's.
		return entries.filter(({ startAt }) => startAt >= timeToday(9.95).toISOString());
	};
	// The phone says 12:00 while the service says 10:00.
	await page.clock.install({ time: timeToday(12) });
	await openTimesheet(page);
	await clockButton(page).click();
	await expect(clockButton(page)).toHaveText("Clock Out");
	await expect.poll(loadEntries).toHaveLength(1);

	// The phone's clock is correct again.
	await business.control("set", { now: timeToday(10.1).toISOString() });
	// 10.1 is 10:06, so the stop comes before a start at 12:00. One press must end the timer all
	// the same.
	await page.clock.setSystemTime(timeToday(10.1));
	await page.waitForTimeout(600);
	await clockButton(page).click();
	await expect(clockButton(page)).toHaveText("Clock In");
	const countRunningTimers = async () => (await loadEntries()).filter(({ endAt }) => !endAt).length;
	await expect.poll(countRunningTimers).toBe(0);

	const visits: { id: string; isComplete: boolean }[] = await business.control("records", {
		type: "Visit",
	});
	await openScreen(page, `VisitView ${visits.find(({ isComplete }) => !isComplete)?.id}`);
	await expect(page.getByRole("button", { name: "Start Visit" })).toBeVisible();
	// An answer that is still under way would bring back the earlier time.
	await page.waitForTimeout(1000);
	await business.control("set", { now: timeToday(10.15).toISOString() });
	// The phone runs ahead once more, 13:00 against the service's 10:09, this time for a timer
	// started from a visit.
	await page.clock.setSystemTime(timeToday(13));
	await page.getByRole("button", { name: "Start Visit" }).click();
	await expect.poll(countRunningTimers).toBe(1);
	await business.control("set", { now: timeToday(10.2).toISOString() });
	await page.clock.setSystemTime(timeToday(10.2));
	await page.waitForTimeout(600);
	await page.getByRole("button", { name: "Pause Time" }).click();
	await expect(page.getByRole("button", { name: "Pause Time" })).toBeHidden();
	await expect.poll(countRunningTimers).toBe(0);
	// One entry from the clock button and one from the visit: the presses that stopped them
	// created no others.
	expect(await loadEntries()).toHaveLength(2);
});
