/*
 * What a timesheet would be had every tap reached the service in time, and the calls that make it so.
 *
 * The service has none that adds hours to a day that has gone on. But a clock that begins and ends at one moment leaves
 * an empty entry, and that can be given its true times.
 */

/** What is tracked: time on a visit (its id), time outside visits (""), or none. */
type State = string | null;

interface Entry {
	id: string;
	startAt: string;
	endAt?: string | null;
	finalDuration: number;
	ticking: boolean;
	approved: boolean;
	visit?: { id: string } | null;
}

export interface Tap {
	at: number;
	/** What is tracked from then on. */
	state: State;
	/** It does nothing where something else was tracked. */
	ends?: State;
	/** It stops a visit: whoever is clocked in goes on. The phone knew him to be so as of then, or didn't (0). */
	mark?: number;
}

export interface Span {
	start: number;
	end: number;
	state: State;
	/** What the service has of it. */
	entry?: Entry;
}

/** A clock that was pressed by mistake is nobody's working time. */
const WORTH_TELLING = 60_000;
const GRACE = 3000;
export type Times = Pick<Span, "start" | "end">;
export const isWorthTelling = ({ start, end }: Times) => end - start >= WORTH_TELLING;

/** Durations are kept in whole seconds. */
export const endOf = ({ startAt, endAt, finalDuration, ticking }: Entry): number =>
	ticking
		? Number.POSITIVE_INFINITY
		: Math.max(Date.parse(startAt) + finalDuration * 1000, Date.parse(endAt ?? startAt));
const stateOf = ({ visit }: Entry): State => visit?.id ?? "";

/** Taps have seconds, and picked times are whole minutes. */
export const isPicked = (startAt: string) => Date.parse(startAt) % 60_000 === 0;
/** The service keeps how many seconds somebody has picked, as an end or as whole minutes. */
const isEndPicked = (start: number, end: number) =>
	(end - start) % 60_000 === 0 || ((end - start) % 1000 === 0 && (end + 999) % 60_000 < 1000);

/** Somebody has approved it or put its times right: that stays. */
const isSettled = (entry: Entry): boolean =>
	entry.approved ||
	(!entry.ticking &&
		(isPicked(entry.startAt) || isEndPicked(Date.parse(entry.startAt), endOf(entry))));

/**
 * Since when somebody is clocked in behind a visit, or 0: there is time outside visits among what leads up to that moment
 * without a gap. A phone that knew him to be clocked in at `mark` goes by what follows: the hours before may have been
 * corrected since, and a gap there is no clock-out.
 */
export function clockedInSince(at: number, spans: readonly Span[], mark = 0): number {
	let since = mark;
	// Entries are kept in whole seconds.
	let end = mark + GRACE;
	for (const span of [...spans].sort(byStart)) {
		// An empty entry is one that another phone is about to fill.
		if (span.start >= at || span.state === null || span.start === span.end) continue;
		if (span.start > end) since = 0;
		if (span.state === "") since = span.start;
		end = Math.max(end, span.end + GRACE);
	}
	return at > end ? 0 : since;
}

export const spanAt = (at: number, spans: readonly Span[]) =>
	spans.find(({ start, end }) => start <= at && at < end);

/** From its moment on a tap holds until the next one, whatever it was. */
function place(spans: Span[], { at, ends, mark, ...tap }: Tap): void {
	const state = mark !== undefined && clockedInSince(at, spans, mark) ? "" : tap.state;
	const now = spanAt(at, spans);
	const before = now?.state ?? null;
	if ((ends !== undefined && ends !== before) || (now?.entry && isSettled(now.entry))) return;
	// What begins again is kept apart: a stop between the two may be still to come.
	const isAgain = now?.entry && isWorthTelling({ start: now.start, end: at });
	if (state === before && !isAgain) return;
	const end =
		now?.end ?? Math.min(...spans.map(({ start }) => start).filter((start) => start > at));
	if (now) now.end = at;
	spans.push({ start: at, end, state });
}

const byStart = (one: Times, other: Times) => one.start - other.start;

export function placeTaps(entries: readonly Entry[], taps: readonly Tap[] = []): Span[] {
	const spans = entries.map(
		(entry): Span => ({
			start: Date.parse(entry.startAt),
			end: endOf(entry),
			state: stateOf(entry),
			entry,
		}),
	);
	for (const tap of [...taps].sort((one, other) => one.at - other.at)) place(spans, tap);
	return spans.sort(byStart);
}

const iso = (time: number) => JSON.stringify(new Date(Math.round(time)).toISOString());
const begin = (state: string, at: number) =>
	state
		? `visitStartTimer(visitId: ${JSON.stringify(state)}, startAt: ${iso(at)}) { startedTimer { id } }`
		: `timeSheetClockIn(startAt: ${iso(at)}) { timeSheetEntry { id } }`;
const stop = (at: number) => `timeSheetClockOut(stopAt: ${iso(at)}) { timeSheetEntry { id } }`;
/** Both times, since somebody else may change the entry at this very moment. */
const edit = ({ id }: Entry, start: number, seconds: number) =>
	`timeSheetEntryEdit(timeSheetEntryId: ${JSON.stringify(id)}, input: { startAt: ${iso(start)}, duration: ${seconds} }) { userErrors { message } }`;
const remove = ({ id }: Entry) =>
	`timeSheetEntryDelete(timeSheetEntryId: ${JSON.stringify(id)}) { userErrors { message } }`;
/** They mustn't look picked. */
const secondsOf = ({ start, end }: Times) => {
	const seconds = Math.floor((end - start) / 1000);
	return seconds && isEndPicked(start, start + seconds * 1000) ? seconds - 1 : seconds;
};
const shorten = (entry: Entry, times: Times) => edit(entry, times.start, secondsOf(times));
/** What is left of a second goes from the start, or it would seem to end a minute early. */
const fill = (entry: Entry, times: Times) =>
	edit(entry, times.end - secondsOf(times) * 1000, secondsOf(times));

/** When the last clock began that runs, or ended. */
export function latestOf(entries: readonly Entry[]): number {
	const running = entries.find(({ ticking }) => ticking);
	return running ? Date.parse(running.startAt) : Math.max(...entries.map(endOf));
}

/**
 * The next calls that bring the service nearer to these spans, all to be made at once; none when it has them. `isOwn`
 * tells which empty entries the last ones have made.
 */
export function nextCalls(
	entries: readonly Entry[],
	spans: readonly Span[],
	isOwn: (entry: Entry) => boolean,
) {
	const running = entries.find(({ ticking }) => ticking);
	const latest = latestOf(entries);
	const made = spans.filter(({ entry }) => !entry);

	// What comes after all that the service has can be said as if it was tapped now.
	const now = made.filter(({ start }) => start >= latest);
	if (now.length)
		return {
			calls: now.flatMap(({ state, start }) => [
				// It doesn't begin anew what runs on a visit.
				...(state === null || (running && state === stateOf(running)) ? [stop(start)] : []),
				...(state === null ? [] : [begin(state, start)]),
			]),
		};

	const empty = entries.filter((entry) => !entry.ticking && !entry.finalDuration && isOwn(entry));
	const missing = made.filter((span) => span.state !== null && isWorthTelling(span));
	const filled = missing.map((span) => {
		const [entry] = empty.filter((one) => stateOf(one) === span.state);
		if (entry) empty.splice(empty.indexOf(entry), 1);
		return { span, entry };
	});
	const lacking = filled.filter(({ entry }) => !entry);
	if (lacking.length) {
		// What runs begins anew at its own moment. Without it the last one may have ended within that second.
		const at = latest + (running ? 0 : 1000);
		const added = lacking.flatMap(({ span }) => [begin(span.state ?? "", at), stop(at)]);
		return {
			isEdit: true,
			calls: running ? [stop(at), ...added, begin(stateOf(running) ?? "", at)] : added,
		};
	}
	const changes = [
		...spans.flatMap(({ entry, start, end }) =>
			entry && isWorthTelling({ start: end, end: endOf(entry) })
				? [shorten(entry, { start, end })]
				: [],
		),
		...filled.flatMap(({ span, entry }) => (entry ? [fill(entry, span)] : [])),
	];
	return { isEdit: true, calls: changes.length ? [...changes, ...empty.map(remove)] : [] };
}
