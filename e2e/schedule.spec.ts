/*
 * Runs the schedule in a browser against a test business whose records are read and changed
 * through `business.control`. Each test first clears tasks and events and puts the users in
 * Denver's time zone, then opens the schedule and compares the screen with the records. Instants
 * are worked out in the account's zone, while each describe block sets the browser's own zone, so
 * a mix-up of the two can show. Several tests change records while the page is open, and there the
 * order matters: the page has to be listening, offline or hidden before the record is changed.
 */
import { TZDate } from "@date-fns/tz";
import type { Page } from "@playwright/test";
import { addDays, addMonths, format } from "date-fns";
import { pressDay, setNetwork, setVisibility } from "./phone";
import { type Business, expect, test } from "./walk";

/**
 * Both fields are optional because one predicate type serves clients, matched by `lastName`, and
 * users, matched by `name.first`.
 */
interface Person {
	lastName?: string;
	name?: { first: string };
}

const TIME_ZONE = "America/Denver";

/** An instant in the account's time zone, this many days from today. */
const timeOnDay = (days: number, hour: number) => {
	// The date parts are read in Denver, so "today" is the account's day even where the machine
	// that runs the tests has already reached the next one.
	const today = new TZDate(Date.now(), TIME_ZONE);
	// `dayButton` is a day of the month here and may run past its end. The date constructor
	// carries it over: on January 31 with `days` = 1, day 32 becomes February 1.
	const [year, month, dayButton] = [today.getFullYear(), today.getMonth(), today.getDate() + days];
	// The unary plus reduces the zoned date to its instant, and a plain `Date` then prints that in
	// UTC. Hour 14 in Denver becomes 20:00Z in summer and 21:00Z in winter.
	return new Date(+new TZDate(year, month, dayButton, hour, TIME_ZONE)).toISOString();
};

/** A business in Denver whose owner has no work yet. */
async function createEmptyDay(business: Business) {
	for (const type of ["Task", "Event"])
		for (const { id } of await business.control("records", { type }))
			await business.control("remove", { id });
	const users = await business.control("records", { type: "User" });
	// Every user gets the zone, not just the owner, so that the expected times don't depend on
	// whose settings are read.
	for (const { id } of users)
		await business.control("update", { id, fields: { timezone: TIME_ZONE } });
	const owner = users.find(({ isAccountOwner }: { isAccountOwner: boolean }) => isAccountOwner);
	// All added visits hang on the first job found. Without a job in the records, `job.id` below
	// throws.
	const [job] = await business.control("records", { type: "Job" });
	// Returns the id of the new visit, which a test needs in order to move it later. The visits
	// are assigned to the owner, so they belong in the owner's column.
	const addVisit = async (title: string, startAt: string, endAt: string): Promise<string> => {
		const fields = {
			title,
			startAt,
			endAt,
			jobId: job.id,
			allDay: false,
			isComplete: false,
			assignedUserIds: [owner.id],
		};
		return (await business.control("create", { type: "Visit", fields })).id;
	};
	return { owner, addVisit };
}

/** Drags so slowly that it could be mistaken for a press. */
async function drag(page: Page, from: { x: number; y: number }, to: { x: number; y: number }) {
	// Raw touch input goes through the DevTools protocol, which Playwright offers for Chromium
	// browsers only.
	const devTools = await page.context().newCDPSession(page);
	// `touchEnd` is sent without a point. The rest parameter then gives an empty list, which the
	// protocol expects once the last finger is lifted.
	const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: (typeof from)[]) =>
		devTools.send("Input.dispatchTouchEvent", { type, touchPoints });
	await touch("touchStart", from);
	for (let step = 1; step <= 20; step++) {
		// Moves in a straight line from start to end: for x from 320 to 90, step 10 of 20 lies at
		// 320 - 115 = 205.
		const positionOnAxis = (axis: "x" | "y") => from[axis] + ((to[axis] - from[axis]) * step) / 20;
		await touch("touchMove", { x: positionOnAxis("x"), y: positionOnAxis("y") });
		// Twenty pauses of 25 ms stretch the drag to at least half a second.
		await page.waitForTimeout(25);
	}
	await touch("touchEnd");
}

/**
 * Loads the app afresh, so what a test has put into the page itself, such as a counter on
 * `globalThis`, is gone after a second call.
 */
async function openSchedule(page: Page) {
	await page.goto("/");
	await page.getByRole("tab", { name: "Schedule" }).click();
}
/**
 * The name is built from the date's own fields, for example "March 05 2025". A `TZDate` therefore
 * gives the day in its zone, a plain `Date` the day in the zone of the test runner.
 */
const dayButton = (page: Page, date: Date) =>
	page.getByRole("button", { name: format(date, "MMMM dd yyyy") }).filter({ visible: true });

// Phoenix shares Denver's offset in winter and is an hour behind it in summer, so a time shown in
// the browser's zone is wrong for part of the year.
test.describe("in Phoenix, where the clocks never change", () => {
	test.use({ timezoneId: "America/Phoenix" });

	test("a pressed hour and an event keep the account's time beyond the next change of its clocks", async ({
		page,
		business,
	}) => {
		const { owner } = await createEmptyDay(business);
		const now = new TZDate(Date.now(), TIME_ZONE);
		const offsetIn = (months: number) => addMonths(now, months).getTimezoneOffset();
		// Finds the first month ahead with another offset. Eight are enough because summer time
		// lasts about that long. On January 15 the offset first differs on March 15, so `months`
		// is 2 and `month` falls in April.
		const months = [1, 2, 3, 4, 5, 6, 7, 8].find((n) => offsetIn(n) !== offsetIn(0)) ?? 0;
		// A month later, so that the week doesn't contain the clock change itself.
		const month = addMonths(now, months + 1);
		// `linePosition` is an hour in Denver on the 14th of the target month, converted with the
		// offset that is valid on that day and not with today's.
		const timeInMonth = (linePosition: number) =>
			new Date(
				+new TZDate(month.getFullYear(), month.getMonth(), 14, linePosition, TIME_ZONE),
			).toISOString();
		await business.control("create", {
			type: "Event",
			fields: {
				title: "Trade fair",
				startAt: timeInMonth(10),
				endAt: timeInMonth(11),
				allDay: false,
				assignedUserIds: [owner.id],
			},
		});

		await openSchedule(page);
		// The control may carry these words as its text or as its label, so either is accepted.
		await page.getByText("Collapse calendar").or(page.getByLabel("Collapse calendar")).click();
		// The week above it collapses meanwhile: a press on the moving arrow gets lost.
		const lastDayOfMonth = new Date(now.getFullYear(), now.getMonth() + 1, 0);
		// Day 0 of the next month is the last day of this one. Once it is wholly in view, the
		// calendar has finished opening and the arrow stands still.
		await expect(dayButton(page, lastDayOfMonth)).toBeInViewport({ ratio: 1 });
		// Runs `months` + 1 times, to match the `addMonths` above: with `months` = 2 it presses
		// three times, from January to April.
		for (let i = 0; i <= months; i++)
			await page.getByRole("button", { name: "Next month" }).click();
		await dayButton(page, new Date(month.getFullYear(), month.getMonth(), 14)).click();
		await page.getByLabel("Collapse calendar").click();

		await page.getByTestId("hourIndex-9").tap();
		// In a summer month the same instant would read 8:00 AM in the browser's zone.
		await expect(page.getByText(`9:00 AM on ${format(month, "MMMM")} 14`)).toBeVisible();
		await page.getByRole("button", { name: "New Job" }).click();
		// The digits in the format string pass through unchanged, so this names the 14th. A count
		// of one below also rules out a second day shown as chosen.
		const chosenDay = { name: format(month, "MMMM 14 yyyy"), pressed: true };
		await expect(page.getByRole("button", chosenDay).filter({ visible: true })).toHaveCount(1);
		await expect(page.getByText("9:00 AM – 10:00 AM")).toBeVisible();
		await page.goBack();

		const event = page.getByTestId("dayViewScheduleColumn").getByText("Trade fair");
		const hourLine = page.getByTestId("hourIndex-10");
		await expect(event).toBeVisible();
		const [eventPosition, hour] = [await event.boundingBox(), await hourLine.boundingBox()];
		// The fallbacks differ on purpose: if neither box exists, the distance is 99 and the check
		// fails, where two zeros would have passed.
		expect(Math.abs((eventPosition?.y ?? 0) - (hour?.y ?? 99))).toBeLessThan(10);
		await event.click();
		await expect(page.getByText(`${format(month, "MMM")} 14, 10:00 AM`)).toBeVisible();
	});
});

test.describe("in Denver", () => {
	test.use({ timezoneId: TIME_ZONE });

	test("appointments that others move disappear at once, even if the connection was down", async ({
		page,
		business,
	}) => {
		const { addVisit } = await createEmptyDay(business);
		const hedge = await addVisit("Hedge", timeOnDay(0, 14), timeOnDay(0, 15));
		const patio = await addVisit("Patio", timeOnDay(0, 15), timeOnDay(0, 16));
		const pond = await addVisit("Pond", timeOnDay(0, 16), timeOnDay(0, 17));
		const fence = await addVisit("Fence", timeOnDay(0, 17), timeOnDay(0, 18));
		const moveToTomorrow = (id: string) =>
			business.control("update", {
				id,
				fields: { startAt: timeOnDay(1, 9), endAt: timeOnDay(1, 10) },
			});
		await openSchedule(page);
		const appointmentBlock = (title: string) => page.getByTestId("scheduleItem").getByText(title);
		// `\s` also matches the no-break spaces that localized times can have before "PM".
		await expect(
			page.getByRole("button", { name: /^Hedge, .*2:00\sPM - 3:00\sPM$/ }),
		).toBeVisible();
		const dayView = page.getByTestId("dayViewScroll");
		// A position away from the top, read again at the end to show that none of the refreshes
		// moved the view.
		await dayView.evaluate((area) => {
			area.scrollTop = 1350;
		});
		// Installed after the first load, whose spinner is allowed. It counts batches of changes
		// during which the spinner is present, so only zero has an exact meaning. It lives in the
		// page, so the test must not reload before reading it.
		await page.evaluate(() => {
			const seen = { spinners: 0 };
			Object.assign(globalThis, { seen });
			new MutationObserver(() => {
				if (document.querySelector("[data-testid=LoadingSchedule]")) seen.spinners++;
			}).observe(document.body, { childList: true, subtree: true });
		});

		// Waits until the page has subscribed. A visit moved earlier could be missed by a page
		// that isn't listening yet.
		await expect
			.poll(() => business.control("log", { operation: "ScheduleDidChange" }))
			.toHaveLength(1);
		await moveToTomorrow(hedge);
		await expect(appointmentBlock("Hedge")).toHaveCount(0);

		// The page has to learn of this move although its connection was cut just before.
		await business.control("drop-sockets");
		await moveToTomorrow(patio);
		await expect(appointmentBlock("Patio")).toHaveCount(0);

		// The event still arrives, but the refetch that it causes fails.
		await setNetwork(page, false);
		// The wait is set up before the move, so that a quick failure isn't missed, and is awaited
		// before the network returns. Otherwise the refetch might succeed and the case wouldn't be
		// tested.
		const failedRequest = page.waitForEvent("requestfailed");
		await moveToTomorrow(fence);
		await failedRequest;
		await setNetwork(page, true);
		await expect(appointmentBlock("Fence")).toHaveCount(0);

		// The phone is asleep.
		await setVisibility(page, "hidden");
		await moveToTomorrow(pond);
		await setVisibility(page, "visible");
		// The short limit asks for a refresh on waking, not at some later occasion.
		await expect(appointmentBlock("Pond")).toHaveCount(0, { timeout: 1000 });

		expect(await dayView.evaluate((area) => area.scrollTop)).toBe(1350);
		expect(await page.evaluate(() => (globalThis as never as { seen: object }).seen)).toEqual({
			spinners: 0,
		});
		// The visits were moved, not deleted: each must appear exactly once on the next day,
		// though all four share the hour from nine to ten.
		await pressDay(page, addDays(new TZDate(Date.now(), TIME_ZONE), 1));
		for (const title of ["Hedge", "Patio", "Pond", "Fence"])
			await expect(appointmentBlock(title)).toHaveCount(1);
	});

	test("the columns of fifteen members stay under their names, and only a tap opens a free time", async ({
		page,
		business,
	}) => {
		const { owner } = await createEmptyDay(business);
		// The helpers copy the owner's fields except for the identifiers, which must not occur
		// twice.
		const { id: _, uuid: __, ...fields } = owner;
		for (let n = 1; n <= 5; n++) {
			const name = { first: "Helper", last: `${n}`, full: `Helper ${n}` };
			await business.control("create", {
				type: "User",
				fields: {
					...fields,
					name,
					isAccountOwner: false,
					email: { raw: `h${n}@greenfield.example` },
				},
			});
		}
		await openSchedule(page);
		await page.getByRole("button", { name: "Filter" }).click();
		await expect(page.getByTestId("ScheduleTeamFilter").getByRole("checkbox")).toHaveCount(15);
		await page.getByText("Select all").click();
		await page.getByRole("button", { name: "Apply" }).click();
		await expect(page.getByTestId("ScheduleTeamFilter")).toBeHidden();

		const teamColumns = page.getByTestId("teamViewColumns");
		// `scrollWidth` is more than can be scrolled, so the browser stops at the right end, where
		// the last column is.
		await teamColumns.evaluate((area) => {
			area.scrollLeft = area.scrollWidth;
		});
		const grid = page.getByTestId("schedule-day-grid").last();
		const header = page.locator("[data-testid^=columnHeaderFor]").last();
		// Polled because header and grid may settle at different moments. Both left edges are read
		// together and must meet at the same x, which holds for this screen width only.
		await expect
			.poll(async () => [(await header.boundingBox())?.x, (await grid.boundingBox())?.x])
			.toEqual([256, 256]);

		// Starts to scroll on a free time.
		const teamView = page.getByTestId("teamViewScroll");
		await teamView.evaluate((view) => {
			view.scrollTop = 700;
		});
		// A touch while it still scrolls only stops it.
		await page.waitForTimeout(400);
		await drag(page, { x: 300, y: 600 }, { x: 300, y: 480 });
		// The finger travels 120 pixels up from 700, so about 820 is the most to expect. The
		// margin allows for movement spent before the browser takes it for a scroll.
		expect(await teamView.evaluate((view) => view.scrollTop)).toBeGreaterThan(760);
		await expect(page.getByText("New job").filter({ visible: true })).toHaveCount(0);
		await grid.getByTestId("hourIndex-12").tap();
		await expect(page.getByText(/^12:00 PM on .* for Helper 5$/)).toBeVisible();
		await page.keyboard.press("Escape");
		await expect(page.getByText("New job").filter({ visible: true })).toHaveCount(0);

		// A drag over more than half the strip turns one page.
		const weekStrip = page.getByTestId("MiniWeekFlatList");
		const scrollPositionBefore = await weekStrip.evaluate((list) => list.scrollLeft);
		// 230 pixels of a page 390 wide, where half would be 195.
		await drag(page, { x: 320, y: 140 }, { x: 90, y: 140 });
		await expect
			.poll(() => weekStrip.evaluate((list) => list.scrollLeft))
			.toBe(scrollPositionBefore + 390);
	});

	test("a map shows only its own day's pins, and a week shows all selected members, without a network too", async ({
		page,
		business,
	}) => {
		const { addVisit } = await createEmptyDay(business);
		await addVisit("Hedge", timeOnDay(0, 14), timeOnDay(0, 15));
		await openSchedule(page);
		// Leaves the filter open, so that the caller can also change the members before pressing
		// "Apply".
		const chooseView = async (view: string) => {
			await page.getByRole("button", { name: "Filter" }).click();
			await page.getByTestId("ScheduleViewPicker").getByRole("radio", { name: view }).click();
		};
		await chooseView("Map");
		await page.getByText("Select all").click();
		await page.getByRole("button", { name: "Apply" }).click();
		const pins = page.getByTestId("base-map-view").getByRole("button");
		await expect(pins.first()).toBeVisible();

		await setNetwork(page, false);
		const today = new TZDate(Date.now(), TIME_ZONE);
		await pressDay(page, addDays(today, 1));
		await expect(page.getByText("This needs the internet.")).toBeVisible();
		// Today's pins must go even though nothing can replace them. The next check keeps the
		// missing network from being presented as an empty day.
		await expect(pins).toHaveCount(0);
		await expect(page.getByText("No scheduled appointments")).toHaveCount(0);

		await pressDay(page, today);
		await chooseView("Week");
		await page.getByRole("button", { name: "Apply" }).click();
		await expect(page.getByTestId("WeekView")).toBeVisible();
		await setNetwork(page, true);
		// Columns are numbered by weekday from 0 for Sunday, taken from the Denver date.
		const column = page.getByTestId(`scheduleColumnFor${today.getDay()}`);
		await expect(column.getByRole("button", { name: /^Hedge/ })).toBeAttached();
		await page.getByRole("button", { name: "Filter" }).click();
		// This label shows that the members selected for the map are still selected in the week.
		await expect(page.getByText("Deselect all")).toBeVisible();
	});

	test("after names have changed, the map and the columns of the schedule show the new ones", async ({
		page,
		business,
	}) => {
		const { addVisit } = await createEmptyDay(business);
		await addVisit("Hedge", timeOnDay(0, 14), timeOnDay(0, 15));
		const renameRecord = async (
			type: string,
			fields: object,
			isMeant: (one: Person) => boolean,
		) => {
			// If no record matches, `find` gives undefined and the destructuring throws, so a
			// wrong predicate fails here and not later on the screen.
			const { id } = (await business.control("records", { type })).find(isMeant);
			await business.control("update", { id, fields });
		};
		await openSchedule(page);
		await page.getByRole("button", { name: "Filter" }).click();
		await page.getByTestId("ScheduleViewPicker").getByRole("radio", { name: "Map" }).click();
		await page.getByText("Select all").click();
		await page.getByRole("button", { name: "Apply" }).click();
		await page.getByTestId("CarouselToggle").click();
		await page
			.getByText(/^Harriet Bloom, /)
			.first()
			.click();
		// The rename has to wait until the visit is open, so that the map is in the background
		// when the name changes. Going back then shows whether it was updated without a reload.
		await expect(page).toHaveURL(/VisitView/);
		await renameRecord("Client", { lastName: "Field" }, ({ lastName }) => lastName === "Bloom");
		await page.goBack();
		await expect(page.getByText(/^Harriet Field, /).first()).toBeVisible();

		await page.getByRole("button", { name: "Filter" }).click();
		await page.getByTestId("ScheduleViewPicker").getByRole("radio", { name: "List" }).click();
		await page.getByRole("button", { name: "Apply" }).click();
		await expect(page.getByText("Dana Whitehorse").first()).toBeVisible();
		const name = { first: "Dana", last: "Rivers", full: "Dana Rivers" };
		await renameRecord("User", { name }, (one) => one.name?.first === "Dana");
		await openSchedule(page);
		// The new name is awaited first, because a count of zero for the old one would also hold
		// on a page that is still empty.
		await expect(page.getByText("Dana Rivers").first()).toBeVisible();
		await expect(page.getByText("Dana Whitehorse")).toHaveCount(0);
	});
});
