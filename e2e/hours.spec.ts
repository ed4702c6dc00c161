/*
 * Checks that clock-ins, clock-outs and visit timers survive lost connections, a reopened page and
 * presses made on a second device. Tests that need a certain hour keep two clocks in step: the
 * service's, set through business.control, and the browser's, set through page.clock. The usual
 * path is to press on the phone while offline, change the service's records behind its back, move
 * both clocks on and reconnect. The outcome is then read in two places, the service's stored
 * entries and what the screen shows or asks.
 */
import type { Page } from "@playwright/test";
import { timeToday } from "./businessTime";
import { setNetwork, startOffline } from "./phone";
import { controlRequest, PASSWORD, signedInStorage } from "./session";
import { type Business, button, expect, openScreen, test } from "./walk";

/* Days on which tracked hours are easily lost. */

const takePicture = async (page: Page, name: string) => {
	if (process.env.PICTURES) await page.screenshot({ path: `${process.env.PICTURES}/${name}.png` });
};
/**
 * The button's test id changes with its state, so both endings are matched and one locator serves
 * before and after a press. Copies that aren't visible are dropped, as an action on a locator
 * fails if it matches several elements.
 */
const clockButton = (page: Page) =>
	page
		.locator("[data-testid$=clockIn-Button], [data-testid$=clockOut-Button]")
		.filter({ visible: true });
/**
 * Ends only when the button offers "Clock In", so callers must not have a timer running yet.
 */
const openTimesheet = async (page: Page) => {
	await page.goto("/");
	await page.getByRole("tab", { name: "Timesheet" }).click();
	await expect(clockButton(page)).toHaveText("Clock In");
};

/** Starts the business's day at this hour, with a signed-in user on a phone whose clock agrees. */
async function beginDay(page: Page, business: Business, hour: number) {
	await business.control("reset", { now: timeToday(hour).toISOString(), tokenLife: 10_000_000 });
	const { origins } = await signedInStorage(String(process.env.APP), business.email("maya"));
	await page.context().addInitScript((entries) => {
		// The script runs at each page load. Without this check, a reload would write the first
		// sign-in over what the app has stored since.
		if (localStorage.length) return;
		for (const { name, value } of entries) localStorage.setItem(name, value);
	}, origins[0]?.localStorage ?? []);
	await page.evaluate(() => undefined);
	await page.clock.install({ time: timeToday(hour) });
}

/** What she does on a tablet at that hour; this phone learns of it later. */
async function pressOnTablet(business: Business, hour: number, mutation: string) {
	const login = business.email("maya");
	const { access_token } = await controlRequest("/api/tokens", { login, password: PASSWORD });
	const now = timeToday(hour).toISOString();
	await business.control("set", { now });
	const query = `mutation { ${mutation.replace("NOW", JSON.stringify(now))} { userErrors { message } } }`;
	// This request comes from the test process and not from the page, so it gets through while the
	// phone is offline.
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
/**
 * Gives [start, end] pairs cut to the minute, such as "2026-05-04T07:00", so that seconds spent by
 * the test don't matter. A running entry has undefined as its end. ISO strings in UTC sort as text
 * in order of time, which both the comparison with since and the final sort rely on.
 */
const loadTrackedTimes = async (
	business: Business,
	since: Date,
): Promise<(string | undefined)[][]> =>
	(await business.control("records", { type: "TimeSheetEntry" }))
		.filter(({ startAt }: Entry) => startAt >= since.toISOString())
		.map(({ startAt, endAt }: Entry) => [startAt.slice(0, 16), endAt?.slice(0, 16)])
		.sort();
const minuteToday = (hour: number) => timeToday(hour).toISOString().slice(0, 16);

test("a timer begun past midnight can be stopped by its visit after every start", async ({
	page,
	context,
	business,
}) => {
	const visits = await business.control("records", { type: "Visit" });
	const visit = visits.findLast(({ isComplete }: { isComplete: boolean }) => !isComplete);
	await page.goto("/");
	await openScreen(page, `VisitView ${visit.id}`);
	await expect(button(page, "Start Visit")).toBeVisible();
	await setNetwork(page, false);
	await button(page, "Start Visit").click();
	await expect(button(page, "Pause Time")).toBeVisible();
	// The press has not been sent yet. A new page in the same context shares this one's storage,
	// and so can send it.
	await page.close();

	const onlinePage = await context.newPage();
	await context.unroute(`${process.env.SERVICE}/**`);
	await onlinePage.goto("/");
	// Exactly one start must arrive: a press that was lost keeps the count at 0, and one sent
	// twice would take it to 2.
	await expect
		.poll(async () => (await business.control("log", { operation: "VisitStartTimer" })).length)
		.toBe(1);
	await expect(onlinePage.getByTestId("runningClock").first()).toBeVisible();
	// The phone stores the day's data when it is idle.
	await onlinePage.waitForTimeout(5000);
	await onlinePage.close();

	const offlinePage = await context.newPage();
	await startOffline(offlinePage);
	// Requests are blocked before the page is opened, so the running clock seen below can't come
	// from the service.
	await context.route(`${process.env.SERVICE}/**`, (route) => route.abort());
	await offlinePage.goto("/");
	await expect(offlinePage.getByTestId("runningClock").first()).toBeVisible();
	await takePicture(offlinePage, "midnight-home");
	await openScreen(offlinePage, `VisitView ${visit.id}`);
	await expect(button(offlinePage, "Pause Time")).toBeVisible();
	await takePicture(offlinePage, "midnight-visit");
});

test("Home knows after midnight that a visit's timer follows an evening's clock-in, and leaves out what ended then", async ({
	page,
	business,
}) => {
	const isOpenVisit = ({ isComplete }: { isComplete: boolean }) => !isComplete;
	const visits = (await business.control("records", { type: "Visit" })).filter(isOpenVisit);
	// Two open visits are needed: one to be timed across midnight and one that belongs to the next
	// day.
	const [lateVisit, nextVisit] = visits;
	// A whole minute would look like hours entered in a form.
	await beginDay(page, business, 21.807);
	const scheduleVisit = async (id: string, from: number, until: number, title: string) => {
		const times = { startAt: timeToday(from).toISOString(), endAt: timeToday(until).toISOString() };
		await business.control("update", { id, fields: { ...times, title } });
	};
	// Hours count on from the first day's midnight: 22 to 24 ends just as that day does, and 34 to
	// 35 is ten to eleven the next morning.
	await scheduleVisit(lateVisit.id, 22, 24, "Call-out");
	await scheduleVisit(nextVisit.id, 34, 35, "Furnace");
	await pressOnTablet(business, 21.807, "timeSheetClockIn(startAt: NOW)");
	await pressOnTablet(business, 23.6, `visitStartTimer(visitId: "${lateVisit.id}", startAt: NOW)`);
	await business.control("set", { now: timeToday(24.1).toISOString() });
	// The page is first opened at 00:06, after both tablet presses at about 21:48 and 23:36, so
	// Home has to work out the state from what the service tells it.
	await page.clock.setSystemTime(timeToday(24.1));
	await page.goto("/");
	await expect(page.getByText("Furnace").first()).toBeVisible();
	await expect(button(page, "Clock Out for the Day")).toBeVisible();
	await takePicture(page, "after-midnight");
	// Checked after "Furnace" has appeared, because a count of zero would also hold on a screen
	// that is still empty.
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
	await page.clock.setSystemTime(timeToday(7));
	await clockButton(page).click();
	await expect(clockButton(page)).toHaveText("Clock Out");

	await pressOnTablet(business, 9, "timeSheetClockIn(startAt: NOW)");
	await business.control("set", { now: timeToday(9.5).toISOString() });
	await page.clock.setSystemTime(timeToday(9.5));
	await setNetwork(page, true);
	// The phone's entry from 7 has to end where the tablet's begins, at 9, with the tablet's still
	// running. At half past nine that makes 2 hours and 0.5 hours, hence the 02:30 below.
	await expect
		.poll(() => loadTrackedTimes(business, timeToday(6)), { timeout: 60_000 })
		.toEqual([
			[minuteToday(7), minuteToday(9)],
			[minuteToday(9), undefined],
		]);
	await expect(page.getByTestId("trackedTime")).toHaveText("02:30");
	await takePicture(page, "tablet");
	await expect(page.getByText(/isn't on your timesheet/)).toHaveCount(0);
});

test("after an offline clock-in and a visit paused on a tablet, the day's timer runs on if the user says so", async ({
	page,
	business,
}) => {
	await beginDay(page, business, 7);
	const visits = await business.control("records", { type: "Visit" });
	const visitId = visits.find(({ isComplete }: { isComplete: boolean }) => !isComplete).id;
	await openTimesheet(page);
	await setNetwork(page, false);
	await page.clock.setSystemTime(timeToday(7));
	await clockButton(page).click();
	await expect(clockButton(page)).toHaveText("Clock Out");

	await pressOnTablet(business, 8, `visitStartTimer(visitId: "${visitId}", startAt: NOW)`);
	await pressOnTablet(business, 9, `visitStopTimer(visitId: "${visitId}", stopAt: NOW)`);
	await business.control("set", { now: timeToday(12).toISOString() });
	await page.clock.setSystemTime(timeToday(12));
	await setNetwork(page, true);
	// The phone's own timer would have run from 7 to 12, but the tablet's visit ended at 9. Only
	// the three hours after it are in doubt, so only they are asked about.
	await expect(page.getByText("9:00 AM – 12:00 PM isn't on your timesheet")).toBeVisible();
	await takePicture(page, "runs-on");
	await button(page, "Add").click();
	await expect
		.poll(() => loadTrackedTimes(business, timeToday(6)), { timeout: 60_000 })
		.toEqual([
			[minuteToday(7), minuteToday(8)],
			[minuteToday(8), minuteToday(9)],
			[minuteToday(9), undefined],
		]);
	await expect(clockButton(page)).toHaveText("Clock Out");
	// One hour before the visit, one on it and three since then make five.
	await expect(page.getByTestId("trackedTime")).toHaveText("05:00");
});

test("if the office has stopped a timer at noon, a clock-out at four asks whether the user worked on", async ({
	page,
	business,
}) => {
	await beginDay(page, business, 8);
	await openTimesheet(page);
	await page.clock.setSystemTime(timeToday(8));
	await clockButton(page).click();
	// The entry must have reached the service before the connection is cut, or there would be
	// nothing for the office to stop.
	await expect
		.poll(() => loadTrackedTimes(business, timeToday(7)))
		.toEqual([[minuteToday(8), undefined]]);
	await setNetwork(page, false);
	const entries = await business.control("records", { type: "TimeSheetEntry" });
	const { id } = entries.find(({ startAt }: Entry) => startAt.startsWith(minuteToday(8)));
	// Four hours from 8 to 12, given in seconds: 14,400.
	const fields = { ticking: false, endAt: timeToday(12).toISOString(), finalDuration: 4 * 3600 };
	await business.control("update", { id, fields });
	// No entry may end after the service's own time.
	await business.control("set", { now: timeToday(16.015).toISOString() });
	await page.clock.setSystemTime(timeToday(16));
	await page.waitForTimeout(600);
	await clockButton(page).click();
	await expect(clockButton(page)).toHaveText("Clock In");
	await setNetwork(page, true);
	// The phone had not heard of the stop at noon, so its clock-out covers 8 to 4. The first four
	// hours are stored already and the rest becomes the question; "Add" makes a second entry and
	// leaves the first ending at noon.
	await expect(page.getByText("12:00 PM – 4:00 PM isn't on your timesheet")).toBeVisible();
	await takePicture(page, "noon");
	await button(page, "Add").click();
	await expect
		.poll(() => loadTrackedTimes(business, timeToday(7)), { timeout: 60_000 })
		.toEqual([
			[minuteToday(8), minuteToday(12)],
			[minuteToday(12), minuteToday(16)],
		]);
});

test("with two seconds of connection a minute everything arrives, without a question", async ({
	page,
	business,
}) => {
	const testStart = new Date();
	await openTimesheet(page);
	await setNetwork(page, false);
	// These are the labels expected after a press, not before it. Four presses make two complete
	// pairs, so two finished entries are due.
	for (const name of ["Clock Out", "Clock In", "Clock Out", "Clock In"]) {
		await clockButton(page).click();
		await expect(clockButton(page)).toHaveText(name);
		await page.waitForTimeout(1200);
	}
	await takePicture(page, "seconds-before");
	await business.control("fail", { operation: "ClockIn", kind: "dropBefore", times: 1 });
	const countFinishedEntries = async () =>
		(await loadTrackedTimes(business, testStart)).filter(([, end]) => end).length;
	// A round is about two seconds online and four offline, and at most 15 are tried. The count is
	// asked for by the test itself, so it works while the page is offline.
	for (let count = 0; count < 15 && (await countFinishedEntries()) < 2; count++) {
		await setNetwork(page, true);
		await page.waitForTimeout(2000);
		await setNetwork(page, false);
		await page.waitForTimeout(4000);
	}
	// The loop also ends on more than two entries, so this exact check is what catches a pair that
	// was stored twice.
	expect(await countFinishedEntries()).toBe(2);
	await setNetwork(page, true);
	await expect(page.getByText("Not sent yet")).toHaveCount(0);
	await takePicture(page, "seconds-after");
});
