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

/** Of text on the phone; a usual day takes a tenth of it. */
const ROOM = 1_000_000;
/** Answers come in groups, and the screens are drawn first. */
const PAUSE = 1000;
/** A whole team's day holds up a small phone each time that it is written, and colleagues change it all the time. */
const LARGE = 300_000;
const LONG_PAUSE = 20_000;

/**
 * Keeps on the phone what the service has said of the signed-in person's day, for a start without a network. What
 * still waits to be sent has a store of its own, and isn't part of it. Returns what ends it.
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
		// That of a copy may be an earlier version's, which asked for less.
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
				// The phone itself has begun this day, and the service hasn't told of it.
				const isPart = hours && !isAnswered(hours as Parameters<typeof isAnswered>[0]);
				change(key, isPart ? undefined : { name, variables, data, day, takenAt: Date.now() });
			},
		});
		watched.set(key, { query, end });
	};
	dayQuestions.forEach(follow);

	/** Hours from before this start know nothing of a clock that has begun or ended since. */
	const forgetOldHours = () => {
		for (const [key, copy] of copies) if (isOfHours(copy) && !watched.has(key)) change(key);
	};

	const subscriptions = [
		dayQuestionAnswered.subscribe(follow),
		// At once, or the next start would offer to clock in whoever is clocked in.
		merge(storedWritesChanged, writeAnswered).subscribe(() => {
			forgetOldHours();
			setTimeout(write);
		}),
	];
	// Phones end apps in people's pockets.
	const pocket = AppState.addEventListener("change", () => isAppAway() && write());
	return () => {
		clearTimeout(timer);
		pocket.remove();
		for (const subscription of subscriptions) subscription.unsubscribe();
		for (const { end } of watched.values()) end();
	};
}
