import { waitUntilIdle } from "@/utils/idle";
import {
	isSameOwner,
	readStoredDay,
	type StoredDayQuery,
	signedInOwner,
	writeStoredDay,
} from "@/utils/storage";
import { dayQueryKey } from "./dayQueries";
import { accountDayRange } from "./nearDays";
import { selectCopies } from "./selectCopies";

/** The maximum length of the stored text. A usual day needs a tenth of it. */
const MAX_TEXT_LENGTH = 1_000_000;
/** Collects results that arrive together, and lets the screens render first. */
const WRITE_DELAY_MS = 1000;
/** A longer copy is written less often: each write blocks a slow phone, and colleagues keep changing the day. */
const LONG_TEXT_LENGTH = 300_000;
const LONG_TEXT_WRITE_DELAY_MS = 20_000;

/** Reads the stored copies of the signed-in user's day, and stores them again some time after a change. */
export function openDayCopies() {
	const owner = signedInOwner();
	const storedDay = readStoredDay();
	/** The queries' texts, by operation name. */
	const documents = { ...storedDay?.documents };
	/** By `dayQueryKey`. */
	const copies = new Map(storedDay?.copies.map((copy) => [dayQueryKey(copy), copy]));
	let timer: ReturnType<typeof setTimeout> | undefined;
	let hasChanged = false;
	let textLength = 0;

	/** Stores the copies at once, if they have changed and the user is still signed in. */
	const writeDay = () => {
		clearTimeout(timer);
		timer = undefined;
		if (!hasChanged || !isSameOwner(owner, signedInOwner())) return;
		hasChanged = false;
		// Today is the most important day, then tomorrow, then yesterday.
		const days = [0, 1, -1].map((daysAhead) => accountDayRange(daysAhead).startAt);
		for (const [key, { day }] of copies) if (!days.includes(day)) copies.delete(key);
		const texts = selectCopies([...copies.values()], days, MAX_TEXT_LENGTH);
		textLength = texts.reduce((sum, { length }) => sum + length, 0);
		writeStoredDay(documents, texts);
	};
	const scheduleWrite = () => {
		hasChanged = true;
		timer ??= setTimeout(
			() => waitUntilIdle().then(writeDay),
			textLength > LONG_TEXT_LENGTH ? LONG_TEXT_WRITE_DELAY_MS : WRITE_DELAY_MS,
		);
	};
	return {
		documents,
		copies: copies as ReadonlyMap<string, StoredDayQuery>,
		setCopy(key: string, copy: StoredDayQuery) {
			copies.set(key, copy);
			scheduleWrite();
		},
		removeCopy(key: string) {
			copies.delete(key);
			scheduleWrite();
		},
		writeDay,
		cancelWrite: () => clearTimeout(timer),
	};
}
