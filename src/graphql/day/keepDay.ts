import type { DocumentNode } from "@apollo/client";
import { print } from "@apollo/client/utilities";
import { AppState } from "react-native";
import { merge } from "rxjs";
import { isAppAway } from "@/utils/appState";
import { idle } from "@/utils/idle";
import {
	type DayCopy,
	isOfHours,
	isSameOwner,
	readDay,
	rememberDay,
	signedInOwner,
} from "@/utils/storage";
import { createInMemoryCache, isAnswered } from "../cache";
import { storedWritesChanged } from "../offline/storedWrites";
import {
	type DayQuestion,
	dayQuestionAnswered,
	dayQuestions,
	keyOf,
	writeAnswered,
} from "./dayQuestions";
import { fitDay } from "./fitDay";
import { dayOf, nearDay } from "./nearDays";

/** The maximum length of the stored text. A usual day needs a tenth of it. */
const ROOM = 1_000_000;
/** Collects answers that arrive together, and lets the screens render first. */
const PAUSE = 1000;
/** A longer copy is written less often: each write blocks a slow phone, and colleagues keep changing the day. */
const LARGE = 300_000;
const LONG_PAUSE = 20_000;

/**
 * Stores the service's answers about the signed-in user's day on the phone, for a start without a network. Writes
 * that wait to be sent are stored separately. Returns a function that stops this.
 */
export function keepDay(): () => void {
	const owner = signedInOwner();
	const cache = createInMemoryCache();
	const stored = readDay();
	const documents = { ...stored?.documents };
	const copies = new Map(stored?.copies.map((copy) => [keyOf(copy), copy]));
	const watched = new Map<string, { query: DocumentNode; end: () => void }>();
	let timer: ReturnType<typeof setTimeout> | undefined;
	let isOutdated = false;
	let size = 0;

	const write = () => {
		clearTimeout(timer);
		timer = undefined;
		if (!isOutdated || !isSameOwner(owner, signedInOwner())) return;
		isOutdated = false;
		const days = [0, 1, -1].map((ahead) => nearDay(ahead).startAt);
		for (const [key, { day }] of copies) if (!days.includes(day)) copies.delete(key);
		const texts = fitDay([...copies.values()], days, ROOM);
		size = texts.reduce((sum, { length }) => sum + length, 0);
		rememberDay(documents, texts);
	};
	const change = (key: string, copy?: DayCopy) => {
		if (copy) copies.set(key, copy);
		else copies.delete(key);
		isOutdated = true;
		timer ??= setTimeout(() => idle().then(write), size > LARGE ? LONG_PAUSE : PAUSE);
	};

	const follow = (question: DayQuestion) => {
		const { name, query, variables, isCopy } = question;
		const key = keyOf(question);
		const day = (isCopy && copies.get(key)?.day) || dayOf(variables);
		const earlier = watched.get(key);
		// A copy's document may come from an earlier version of the app, which requested fewer fields.
		if (!day || earlier?.query === query) return;
		earlier?.end();
		if (!isCopy) documents[name] = print(query);
		const end = cache.watch<Record<string, unknown>>({
			query,
			variables,
			optimistic: false,
			returnPartialData: true,
			immediate: true,
			callback({ complete, result: data }) {
				if (!complete || !data) return;
				const hours = isOfHours(question) && data.timeSheetEntries;
				// The list only holds entries made on this phone, since the service hasn't answered about this day yet.
				const isPart = hours && !isAnswered(hours as Parameters<typeof isAnswered>[0]);
				change(key, isPart ? undefined : { name, variables, data, day, takenAt: Date.now() });
			},
		});
		watched.set(key, { query, end });
	};
	// Visits and forms that were opened on an earlier day aren't part of this one. An open screen refetches its own.
	for (const [key, { variables, answeredOn }] of dayQuestions) {
		const isDated = variables.startAt ?? variables.activeOnDate;
		if (!isDated && answeredOn !== nearDay(0).startAt) dayQuestions.delete(key);
	}
	dayQuestions.forEach(follow);

	/** Removes time entries stored before this start and not fetched since. They lack timers started meanwhile. */
	const forgetOldHours = () => {
		for (const [key, copy] of copies) if (isOfHours(copy) && !watched.has(key)) change(key);
	};

	const subscriptions = [
		dayQuestionAnswered.subscribe(follow),
		// Written at once. Otherwise the next start could offer "Clock In" to a user who is clocked in.
		merge(storedWritesChanged, writeAnswered).subscribe(() => {
			forgetOldHours();
			setTimeout(write);
		}),
	];
	// Phones may end apps in the background.
	const pocket = AppState.addEventListener("change", () => isAppAway() && write());
	return () => {
		clearTimeout(timer);
		pocket.remove();
		for (const subscription of subscriptions) subscription.unsubscribe();
		for (const { end } of watched.values()) end();
	};
}
