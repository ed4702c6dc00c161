import { pause } from "@/utils/pause";

/**
 * The world outside the app, as the simulators of a browser build and of tests see it. The app asks
 * it, reports to it and listens for its news; whoever plays the world prepares answers, sends news
 * and reads the reports. The usual answer is success, so nobody has to prepare anything.
 *
 * Each service declares its own words:
 *
 *     declare module "../outside" {
 *     	interface Questions { "allow the camera?": boolean }
 *     	interface Reports { "notice shown": { title: string } }
 *     	interface News { "phone moved": { latitude: number; longitude: number } }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the services fill it
export interface Questions {}
// biome-ignore lint/suspicious/noEmptyInterface: the services fill it
export interface Reports {}
// biome-ignore lint/suspicious/noEmptyInterface: the services fill it
export interface News {}

/** An answer that never comes. */
export const never = Symbol("never");

type Answer<Q extends keyof Questions> = Questions[Q] | Error | typeof never;
type Listener = (value: never) => unknown;

let answers = new Map<string, unknown[]>();
let reports: { name: string; details: unknown }[] = [];
const listeners = new Map<string, Set<Listener>>();

/** In tests without a page nobody waits. */
const usualStepTime = globalThis.document ? 1000 : 0;

export const outside = {
	/** How long a device takes for each of its steps, such as a card reader for its connection. */
	stepTime: usualStepTime,

	/** For the app: the prepared answer, or the usual one. A prepared error is thrown. */
	async ask<Q extends keyof Questions>(question: Q, usual: Questions[Q]): Promise<Questions[Q]> {
		const prepared = answers.get(question);
		const answer = prepared?.length ? prepared.shift() : usual;
		if (answer instanceof Error) throw answer;
		if (answer === never) return new Promise(() => undefined);
		return answer as Questions[Q];
	},

	/** For the app: tells the world what it did. Never pass anything secret. */
	report<R extends keyof Reports>(name: R, details: Reports[R]): void {
		reports.push({ name, details });
		// A page that stays open all day must not fill the memory.
		if (reports.length > 1000) reports = reports.slice(-500);
	},

	/** For the app: hears news until the returned function is called. */
	listen<N extends keyof News>(news: N, listener: (value: News[N]) => unknown): () => void {
		const all = listeners.get(news) ?? new Set();
		listeners.set(news, all.add(listener as Listener));
		return () => all.delete(listener as Listener);
	},

	/** Prepares answers to the next askings of a question, in order. */
	answer<Q extends keyof Questions>(question: Q, ...next: Answer<Q>[]): void {
		answers.set(question, [...(answers.get(question) ?? []), ...next]);
	},

	/** Sends news to the app and waits until it has dealt with it. */
	async send<N extends keyof News>(news: N, value: News[N]): Promise<void> {
		const all = [...(listeners.get(news) ?? [])];
		await Promise.all(all.map((listener) => listener(value as never)));
	},

	/** What the app has reported under a name, oldest first. */
	reported<R extends keyof Reports>(name: R): Reports[R][] {
		return reports
			.filter((report) => report.name === name)
			.map(({ details }) => details as Reports[R]);
	},

	/** Forgets answers and reports; the app's listeners stay. */
	reset(): void {
		answers = new Map();
		reports = [];
		outside.stepTime = usualStepTime;
	},
};

/** The questions whose usual answer is yes. */
type YesOrNo = {
	[Q in keyof Questions]: Questions[Q] extends boolean ? Q : never;
}[keyof Questions];

/**
 * For the simulators of what takes its time on a phone. Whoever plays the world cuts a step by answering its
 * question with `false`: it then fails in the end.
 */
export async function takeStep(steps = 1, question?: YesOrNo): Promise<void> {
	await pause(outside.stepTime * steps);
	if (question && !(await outside.ask(question, true as never))) throw new Error(`No: ${question}`);
}

// Only browser builds and tests hold this file. Walks through the app play the world from the page.
if (globalThis.document) Object.assign(globalThis, { outside });
