import { BehaviorSubject, Observable } from "rxjs";

/** Why only its writer can say whether a write is to go out. */
export type WriteDoubt =
	/** It may have arrived and been taken back by somebody, or never have arrived. */
	| "isGone"
	/** The visit that it reopens has been billed since. */
	| "isBilled"
	/** Time has begun since: this clock, put right by somebody, or another one. */
	| "isOther";

interface Question {
	/** The write's key in the phone's store. */
	key: string;
	doubt: WriteDoubt;
	answer: (isWanted: boolean) => void;
}

const open = new BehaviorSubject<readonly Question[]>([]);

/** What the phone can't decide by itself, oldest first. */
export const writeQuestions = {
	changes: open.asObservable(),
	get: () => open.value,
};

/** Asks the writer whether a write is to be sent, as soon as somebody can ask him. */
export const askAbout = (key: string, doubt: WriteDoubt): Observable<boolean> =>
	new Observable((observer) => {
		const question: Question = {
			key,
			doubt,
			answer(isWanted) {
				observer.next(isWanted);
				observer.complete();
			},
		};
		open.next([...open.value, question]);
		return () => open.next(open.value.filter((other) => other !== question));
	});
