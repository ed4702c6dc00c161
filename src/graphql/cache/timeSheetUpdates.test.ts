/*
 * Runs the cache updates for clocking in and out and for visit timers through real Apollo clients
 * that share one cache, without a network. A tap sends a mutation through `writer`, whose
 * optimistic response changes the cache at once, while the mutation waits in `waiting` until
 * `answer` completes it. `watchDay` collects what a second client shows meanwhile, so the tests
 * can compare the list before, during and after the answers. Other tests fill the cache directly,
 * or call an update without a mutation. Cache and queue are shared by all tests and emptied after
 * each.
 */
import { ApolloClient, ApolloLink } from "@apollo/client";
import { Observable, type Subscriber } from "rxjs";
import { accountToday, memoizedStartOfDayISOString } from "@/utils/format";
import {
	CLOCKING_IN_MUTATION,
	CLOCKING_OUT_MUTATION,
	TIMESHEET_ENTRIES_QUERY,
	VISIT_TIMER_START,
	VISIT_TIMER_STOP,
} from "../documents";
import { TrackedVisitFragment } from "../documents/timeSheets";
import {
	createInMemoryCache,
	findRunningEntry,
	updateCacheAfterClockIn,
	updateCacheAfterClockOut,
	updateCacheAfterVisitTimerStart,
	updateCacheAfterVisitTimerStop,
	withLayerPrefix,
} from ".";

/**
 * The phone's own zone, so that the local times of `at` fall on the same day as the account's
 * lists.
 */
const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;
const cache = createInMemoryCache();
/** Mutations wait here until the test answers them; queries fail, as on a phone without a network. */
let waiting: Subscriber<ApolloLink.Result>[] = [];
const link = new ApolloLink(
	({ operationType }) =>
		new Observable((observer) => {
			if (operationType === "mutation") waiting.push(observer);
			else observer.error(new Error("Network request failed"));
		}),
);
/**
 * Each Apollo client numbers its own mutations and names optimistic layers after these numbers, so
 * two clients on one cache can arrive at the same name. The prefix keeps this client's layers
 * apart.
 */
const writer = new ApolloClient({ link, cache: withLayerPrefix(cache, "writer ") });

/**
 * A local time of today as an ISO string. Negative hours reach into yesterday: `at(-1, 50)` is
 * 23:50 of the evening before.
 */
const at = (hour: number, minute = 0, second = 0) => {
	const time = new Date();
	time.setHours(hour, minute, second, 0);
	return time.toISOString();
};
/**
 * The seconds between two instants, the unit of `finalDuration`: from 9:30:15 to 11:00 it is 5385.
 */
const ran = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / 1000;

/**
 * By default a running entry outside any visit. `more` is spread last, so it overrides these
 * values.
 */
const entry = (id: string, startAt: string, more: object = {}) => ({
	__typename: "TimeSheetEntry",
	id,
	startAt,
	ticking: true,
	finalDuration: 0,
	visitDurationTotal: 0,
	approved: false,
	note: null,
	user: { __typename: "User", id: "u" },
	visit: null,
	job: null,
	...more,
});
/**
 * `members` comes last and can replace the empty `userErrors`. The cast lets one helper serve the
 * differently typed mutations.
 */
const payload = (field: string, members: object) =>
	({ [field]: { __typename: "Payload", userErrors: [], ...members } }) as never;
const visit = {
	__typename: "Visit",
	id: "v",
	title: "Mow",
	startAt: null,
	endAt: null,
	completedAt: null,
	isComplete: false,
	allDay: false,
	client: { __typename: "Client", id: "c", name: "Ann Lee" },
};

/**
 * Not awaited by the tests: the returned promise stays pending until `answer` is called, while the
 * optimistic response is already in the cache.
 */
const clockIn = (data: never) =>
	writer.mutate({
		mutation: CLOCKING_IN_MUTATION,
		optimisticResponse: data,
		update: (shared, mutationData) =>
			updateCacheAfterClockIn({ cache: shared, timezone, mutationData }),
	});
/**
 * `updateCacheAfterClockOut` takes the entry itself instead of the mutation's result, so the entry
 * is unpacked here, and an answer without one is skipped.
 */
const clockOut = (data: never) =>
	writer.mutate({
		mutation: CLOCKING_OUT_MUTATION,
		optimisticResponse: data,
		update(shared, answer) {
			const stoppedTimer = answer.data?.timeSheetClockOut?.timeSheetEntry;
			if (stoppedTimer) updateCacheAfterClockOut({ cache: shared, timezone, stoppedTimer });
		},
	});
/**
 * The update gets the visit's id separately. An entry with `visit: null` therefore still ends up
 * on visit "v".
 */
const startTimer = (data: never) =>
	writer.mutate({
		mutation: VISIT_TIMER_START,
		variables: { visitId: "v" },
		optimisticResponse: data,
		update: (shared, mutationData) =>
			updateCacheAfterVisitTimerStart({ cache: shared, timezone, visitId: "v", mutationData }),
	});
const stopTimer = (data: never) =>
	writer.mutate({
		mutation: VISIT_TIMER_STOP,
		variables: { visitId: "v" },
		optimisticResponse: data,
		update: (shared, mutationData) =>
			updateCacheAfterVisitTimerStop({ cache: shared, timezone, mutationData }),
	});

/** The day as a screen shows it: begin, seconds, and the visit's total. */
function watchDay(zone = timezone) {
	const shown: unknown[] = [];
	const variables = {
		activeOnDate: memoizedStartOfDayISOString(zone, accountToday(zone)),
		currentUserOnly: true,
		canViewJobs: true,
	};
	// Reads the cache without the prefix and learns of the writer's changes only through the
	// cache. Its own request to the network fails in `link`.
	const reader = new ApolloClient({ link, cache });
	const subscription = reader
		.watchQuery({ query: TIMESHEET_ENTRIES_QUERY, variables, fetchPolicy: "cache-and-network" })
		.subscribe(({ data }) => {
			const nodes = data?.timeSheetEntries?.nodes;
			if (nodes)
				shown.push(
					nodes.map((one) => [
						one?.startAt,
						one?.ticking ? "runs" : one?.finalDuration,
						one?.visit && [one.visit.id, one.visitDurationTotal],
					]),
				);
		});
	return { shown, end: () => subscription.unsubscribe() };
}
/**
 * Apollo notifies watchers asynchronously, so a test waits a moment before it looks at what was
 * shown.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
/**
 * Answers the mutation that has waited longest, so calls must follow the order of the taps unless
 * a test reorders `waiting`.
 */
async function answer(data: never) {
	const observer = waiting.shift();
	observer?.next({ data });
	observer?.complete();
	await settle();
}

// The reset drops the optimistic layers too, so unanswered mutations don't leak into the next
// test. It keeps the watches, which is why tests end their `watchDay` themselves.
afterEach(async () => {
	waiting = [];
	await cache.reset();
});

// At any hour, one of these two time zones has another date than the phone.
test.each(["Pacific/Kiritimati", "Pacific/Pago_Pago"])(
	"a new entry is listed on the current day of %s",
	async (zone) => {
		const day = watchDay(zone);
		await settle();
		// The real current time, since `at` builds times of the phone's day, which may be another
		// day in `zone`.
		const now = new Date().toISOString();
		const data = payload("timeSheetClockIn", { timeSheetEntry: entry("1", now) });
		updateCacheAfterClockIn({ cache, timezone: zone, mutationData: { data } });
		await settle();
		expect(day.shown.at(-1)).toEqual([[now, "runs", null]]);
		day.end();
	},
);

test("a day without a network shows each tap, and doesn't change while the answers arrive", async () => {
	const day = watchDay();
	await settle();
	clockIn(payload("timeSheetClockIn", { timeSheetEntry: entry("temp-1", at(8)) }));
	await settle();
	expect(day.shown.at(-1)).toEqual([[at(8), "runs", null]]);

	const started = entry("temp-2", at(9, 30, 15));
	// This update doesn't read `stoppedTimer`. `addStartedEntry` itself ends whatever the user has
	// running, here the entry from 8:00.
	startTimer(payload("visitStartTimer", { startedTimer: started, stoppedTimer: null }));
	await settle();
	const running = findRunningEntry({ cache, timezone }, at(11), "v");
	expect(running?.id).toBe("temp-2");

	const times = { ticking: false, finalDuration: ran(at(9, 30, 15), at(11)), endAt: at(11) };
	const stoppedTimer = entry("temp-2", at(9, 30, 15), {
		...times,
		visit,
		visitDurationTotal: times.finalDuration,
	});
	const resumed = entry("temp-3", at(11));
	stopTimer(payload("visitStopTimer", { stoppedTimer, startedTimer: resumed }));
	await settle();
	const ended = { ticking: false, finalDuration: ran(at(11), at(12)) };
	clockOut(payload("timeSheetClockOut", { timeSheetEntry: entry("temp-3", at(11), ended) }));
	await settle();
	// The first entry ends when the visit timer starts: 8:00 to 9:30:15 is 5415 seconds. The visit
	// takes 5385 seconds, which are also its total, and the last hour 3600.
	const expected = [
		[at(8), 5415, null],
		[at(9, 30, 15), times.finalDuration, ["v", times.finalDuration]],
		[at(11), 3600, null],
	];
	expect(day.shown.at(-1)).toEqual(expected);

	const before = day.shown.length;
	await answer(payload("timeSheetClockIn", { timeSheetEntry: entry("1", at(8)) }));
	const general = entry("1", at(8), { ticking: false, finalDuration: 5415 });
	const onVisit = entry("2", at(9, 30, 15), { visit });
	await answer(payload("visitStartTimer", { startedTimer: onVisit, stoppedTimer: general }));
	await answer(
		payload("visitStopTimer", {
			stoppedTimer: { ...stoppedTimer, id: "2" },
			startedTimer: entry("3", at(11)),
		}),
	);
	await answer(payload("timeSheetClockOut", { timeSheetEntry: entry("3", at(11), ended) }));
	// Each answer swaps a temporary id for a real one and makes Apollo reapply the updates still
	// waiting. No list shown in between may lack an entry, repeat one or change a time.
	for (const shown of day.shown.slice(before)) expect(shown).toEqual(expected);
	// Without anything shown since `before`, the loop above would pass without checking a single
	// list.
	expect(day.shown.length).toBeGreaterThan(before);
	day.end();
});

test("a manager's own timer starts and stops in the whole team's day without stopping colleagues' timers", async () => {
	const day = {
		query: TIMESHEET_ENTRIES_QUERY,
		variables: {
			activeOnDate: memoizedStartOfDayISOString(timezone, accountToday(timezone)),
			currentUserOnly: false,
			canViewJobs: true,
		},
	};
	const pageInfo = { hasNextPage: false, endCursor: null, startCursor: null };
	// Only the whole team's list holds this entry. `runningEntries` looks into the signed-in
	// user's lists alone, so a new timer doesn't end it.
	const nodes = [entry("colleague", at(0), { user: { __typename: "User", id: "other" } })];
	const timeSheetEntries = {
		__typename: "TimeSheetEntryConnection",
		nodes,
		totalCount: 1,
		pageInfo,
	};
	cache.writeQuery({ ...day, data: { timeSheetEntries } as never });
	// Reads the cache directly, including optimistic layers, so no `settle` is needed. It gives
	// the visit id of each running entry, and undefined for the colleague's, which has no visit.
	const running = () =>
		cache
			.readQuery(day, true)
			?.timeSheetEntries.nodes.flatMap((one) => (one.ticking ? [one.visit?.id] : []));
	const startedTimer = entry("temp-1", at(0, 0, 5));
	startTimer(payload("visitStartTimer", { startedTimer, stoppedTimer: null }));
	expect(running()).toEqual([undefined, "v"]);
	const started = { startedTimer: { ...startedTimer, id: "1" }, stoppedTimer: null };
	await answer(payload("visitStartTimer", started));
	expect(running()).toEqual([undefined, "v"]);
	const stoppedTimer = entry("1", at(0, 0, 5), {
		ticking: false,
		finalDuration: 5,
		endAt: at(0, 0, 10),
		visit,
	});
	stopTimer(payload("visitStopTimer", { stoppedTimer, startedTimer: null }));
	expect(running()).toEqual([undefined]);
});

test("another client's answer leaves a waiting write on the screen", async () => {
	const day = watchDay();
	clockIn(payload("timeSheetClockIn", { timeSheetEntry: entry("temp-1", at(8)) }));
	const other = new ApolloClient({ link, cache });
	const data = payload("timeSheetClockIn", { timeSheetEntry: entry("9", at(7)) });
	// Has no `update`, so entry "9" isn't added to the day's list.
	other.mutate({ mutation: CLOCKING_IN_MUTATION, optimisticResponse: data });
	// The other client's mutation was sent last but is to be answered first, while the writer's
	// still waits.
	waiting.reverse();
	await answer(data);
	expect(day.shown.at(-1)).toEqual([[at(8), "runs", null]]);
	day.end();
});

test("a visit that wasn't in the cache gets its name once the optimistic responses are reapplied", async () => {
	// Null means that the running entry's visit is known without a title; undefined would mean
	// that no such entry was found.
	const title = () => findRunningEntry({ cache, timezone }, at(9), "v")?.visit?.title;
	clockIn(payload("timeSheetClockIn", { timeSheetEntry: entry("temp-1", at(8)) }));
	const started = entry("temp-2", at(9));
	startTimer(payload("visitStartTimer", { startedTimer: started, stoppedTimer: null }));
	expect(title()).toBeNull();
	cache.writeFragment({
		fragment: TrackedVisitFragment,
		fragmentName: "TrackedVisit",
		data: { ...visit, client: { ...visit.client, firstName: "Ann" } } as never,
	});
	// Like a screen, reads the title after each change.
	title();
	// Removing the clock-in's layer makes Apollo run the later timer start again. Until then, that
	// layer's copy of the visit, without a title, hides the one written above.
	await answer(payload("timeSheetClockIn", { timeSheetEntry: entry("1", at(8)) }));
	expect(title()).toBe("Mow");
});

test("a day is also shown if a late clock-out returns a job that isn't in the cache", async () => {
	const day = watchDay();
	const job = { __typename: "Job", id: "j" };
	// The job has only an id, while the watched query asks for jobs with `canViewJobs: true`.
	const ended = { ticking: false, finalDuration: 3600, visit, job };
	const sent = writer.mutate({
		mutation: CLOCKING_OUT_MUTATION,
		update(shared, { data }) {
			const stoppedTimer = data?.timeSheetClockOut?.timeSheetEntry;
			if (stoppedTimer) updateCacheAfterClockOut({ cache: shared, timezone, stoppedTimer });
		},
	});
	await answer(payload("timeSheetClockOut", { timeSheetEntry: entry("1", at(8), ended) }));
	// Awaited only after the answer, as the mutation can't finish before it.
	await sent;
	expect(day.shown.at(-1)).toEqual([[at(8), 3600, ["v", 0]]]);
	day.end();
});

/** The service answers with the entries of the day of this instant. */
const answerDay = (instant: string, nodes: object[]) =>
	cache.writeQuery({
		query: TIMESHEET_ENTRIES_QUERY,
		variables: {
			activeOnDate: memoizedStartOfDayISOString(timezone, new Date(instant)),
			currentUserOnly: true,
			canViewJobs: false,
		},
		data: {
			timeSheetEntries: {
				__typename: "TimeSheetEntryConnection",
				nodes,
				totalCount: nodes.length,
				pageInfo: { hasNextPage: false, endCursor: null, startCursor: null },
			},
		} as never,
	});

test("the running entry is found also for people who may not see jobs", () => {
	// `job: undefined` replaces the default null, as a service that isn't asked for the job
	// doesn't return the field.
	answerDay(at(8), [{ ...entry("1", at(8)), job: undefined }]);
	expect(findRunningEntry({ cache, timezone }, at(9))?.startAt).toBe(at(8));
});

test("last night's timer runs until the service answers with a day that lacks it", async () => {
	const lastNight = at(-1, 50);
	const running = () => findRunningEntry({ cache, timezone }, at(7))?.id;
	answerDay(lastNight, [entry("1", lastNight)]);
	expect(running()).toBe("1");
	// The office has corrected its end.
	answerDay(at(7), []);
	// Today's list now counts as fetched, so `entriesAround` no longer adds yesterday's. The
	// second search of `findRunningEntry`, one day ahead, covers tomorrow and today, and finds
	// nothing either.
	expect(running()).toBeUndefined();
});

test("a timer that was started before midnight is also listed today, while it runs", async () => {
	const day = watchDay();
	await settle();
	// Starts yesterday at 23:50. As it is still ticking, `addStartedEntry` also puts it into the
	// list of the current day.
	clockIn(payload("timeSheetClockIn", { timeSheetEntry: entry("temp-1", at(-1, 50)) }));
	await settle();
	expect(day.shown.at(-1)).toEqual([[at(-1, 50), "runs", null]]);
	day.end();
});

test.each([
	["errors", { errors: [{ message: "Broken" }], data: undefined }],
	[
		"user errors",
		{
			data: payload("timeSheetClockIn", { timeSheetEntry: null, userErrors: [{ message: "No" }] }),
		},
	],
])("an answer with %s changes nothing", (_what, mutationData) => {
	// The update is called outside a mutation, so any change would land in the base data, which
	// `extract` returns by default.
	const before = cache.extract();
	updateCacheAfterClockIn({ cache, timezone, mutationData });
	expect(cache.extract()).toEqual(before);
});
