import { pause } from "@/utils/pause";

/**
 * The world outside the app, as browser builds and tests simulate it. The app asks questions, sends
 * reports and listens for news. A test prepares the answers, sends the news and reads the reports. An
 * answer that wasn't prepared is success.
 *
 * Each service declares its own names:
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
export interface Events {}

/** An answer that never arrives. */
export const NO_ANSWER = Symbol("never");

type Answer<Q extends keyof Questions> = Questions[Q] | Error | typeof NO_ANSWER;
type Listener = (value: never) => unknown;

let answers = new Map<string, unknown[]>();
let reports: { name: string; details: unknown }[] = [];
const listeners = new Map<string, Set<Listener>>();

/** Unit tests, which have no page, don't wait. */
const DEFAULT_STEP_TIME_MS = globalThis.document ? 1000 : 0;

export const outside = {
	/** How long a device takes for each step, such as a card reader that connects, in milliseconds. */
	stepTime: DEFAULT_STEP_TIME_MS,

	/** For the app: returns the prepared answer, or else the usual one. A prepared error is thrown. */
	async ask<Q extends keyof Questions>(
		question: Q,
		defaultAnswer: Questions[Q],
	): Promise<Questions[Q]> {
		const preparedAnswers = answers.get(question);
		const answer = preparedAnswers?.length ? preparedAnswers.shift() : defaultAnswer;
		if (answer instanceof Error) throw answer;
		if (answer === NO_ANSWER) return new Promise(() => undefined);
		return answer as Questions[Q];
	},

	/** For the app: reports what it did. Never pass secrets. */
	report<R extends keyof Reports>(name: R, details: Reports[R]): void {
		reports.push({ name, details });
		// Limits the memory of a page that stays open all day.
		if (reports.length > 1000) reports = reports.slice(-500);
	},

	/** For the app: calls the listener with news, until the returned function is called. */
	listen<N extends keyof Events>(event: N, listener: (value: Events[N]) => unknown): () => void {
		const eventListeners = listeners.get(event) ?? new Set();
		listeners.set(event, eventListeners.add(listener as Listener));
		return () => eventListeners.delete(listener as Listener);
	},

	/** Prepares answers to the next calls with this question, in order. */
	answer<Q extends keyof Questions>(question: Q, ...newAnswers: Answer<Q>[]): void {
		answers.set(question, [...(answers.get(question) ?? []), ...newAnswers]);
	},

	/** Sends news to the app and waits until the listeners have finished. */
	async send<N extends keyof Events>(event: N, value: Events[N]): Promise<void> {
		const eventListeners = [...(listeners.get(event) ?? [])];
		await Promise.all(eventListeners.map((listener) => listener(value as never)));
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
		outside.stepTime = DEFAULT_STEP_TIME_MS;
	},
};

/** The yes-or-no questions. */
type YesOrNo = {
	[Q in keyof Questions]: Questions[Q] extends boolean ? Q : never;
}[keyof Questions];

/**
 * For simulators: waits as long as a phone would take. If the answer to `question` is `false`, the step then
 * fails.
 */
export async function simulateStep(steps = 1, question?: YesOrNo): Promise<void> {
	await pause(outside.stepTime * steps);
	if (question && !(await outside.ask(question, true as never))) throw new Error(`No: ${question}`);
}

// Only browser builds and tests contain this file. End-to-end tests use it from the page.
if (globalThis.document) Object.assign(globalThis, { outside });
