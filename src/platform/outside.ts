import { pause } from "@/utils/pause";

/**
 * The world outside the app, as browser builds and tests simulate it:
 * - The app's simulated services ask questions (`ask`), report what they did (`report`), and listen for events
 *   (`listen`).
 * - A test prepares the answers (`answer`), reads the reports (`reported`), and sends the events (`send`).
 *
 * An answer that wasn't prepared is success. Each service declares its own names:
 *
 *     declare module "../outside" {
 *     	interface Questions { "allow the camera?": boolean }
 *     	interface Reports { "notice shown": { title: string } }
 *     	interface Events { "phone moved": { latitude: number; longitude: number } }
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

type Answer<Question extends keyof Questions> = Questions[Question] | Error | typeof NO_ANSWER;
/** The maps below hold values of all names, which have different types. */
type Listener = (value: unknown) => unknown;

let preparedAnswers = new Map<string, unknown[]>();
let reports: { name: string; details: unknown }[] = [];
const listeners = new Map<string, Set<Listener>>();

/** Limits the memory of a page that stays open all day. */
const MAX_REPORTS = 1000;

/** Unit tests, which have no page, don't wait. */
const DEFAULT_STEP_TIME_MS = globalThis.document ? 1000 : 0;

export const outside = {
	/** How long a device takes for each step, such as a card reader that connects, in milliseconds. */
	stepTime: DEFAULT_STEP_TIME_MS,

	/** For the app: returns the prepared answer, or else the default one. A prepared error is thrown. */
	async ask<Question extends keyof Questions>(
		question: Question,
		defaultAnswer: Questions[Question],
	): Promise<Questions[Question]> {
		const answers = preparedAnswers.get(question);
		const answer = answers?.length ? answers.shift() : defaultAnswer;
		if (answer instanceof Error) throw answer;
		if (answer === NO_ANSWER) return new Promise(() => undefined);
		return answer as Questions[Question];
	},

	/** For the app: reports what it did. Never pass secrets. */
	report<Name extends keyof Reports>(name: Name, details: Reports[Name]): void {
		reports.push({ name, details });
		if (reports.length > MAX_REPORTS) reports = reports.slice(-MAX_REPORTS / 2);
	},

	/** For the app: calls the listener at each event of this name, until the returned function is called. */
	listen<Name extends keyof Events>(
		name: Name,
		listener: (value: Events[Name]) => unknown,
	): () => void {
		const eventListeners = listeners.get(name) ?? new Set();
		listeners.set(name, eventListeners);
		eventListeners.add(listener as Listener);
		return () => eventListeners.delete(listener as Listener);
	},

	/** For tests: prepares answers to the next calls with this question, in order. */
	answer<Question extends keyof Questions>(
		question: Question,
		...newAnswers: Answer<Question>[]
	): void {
		const earlierAnswers = preparedAnswers.get(question) ?? [];
		preparedAnswers.set(question, [...earlierAnswers, ...newAnswers]);
	},

	/** For tests: sends an event to the app, and waits until the listeners have finished. */
	async send<Name extends keyof Events>(name: Name, value: Events[Name]): Promise<void> {
		const eventListeners = [...(listeners.get(name) ?? [])];
		await Promise.all(eventListeners.map((listener) => listener(value)));
	},

	/** For tests: what the app has reported under a name, oldest first. */
	reported<Name extends keyof Reports>(name: Name): Reports[Name][] {
		return reports
			.filter((report) => report.name === name)
			.map(({ details }) => details as Reports[Name]);
	},

	/** For tests: forgets answers and reports; the app's listeners stay. */
	reset(): void {
		preparedAnswers = new Map();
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
	if (!question) return;
	// The cast: TypeScript doesn't see that each of these questions has a boolean answer.
	const hasSucceeded = await outside.ask(question, true as Questions[YesOrNo]);
	if (!hasSucceeded) throw new Error(`No: ${question}`);
}

// Only browser builds and tests contain this file. End-to-end tests use it from the page.
if (globalThis.document) Object.assign(globalThis, { outside });
