import type { CardReader, ReaderCommand, ReaderEvent, ReaderEvents } from "./types";

type Name = ReaderCommand["actionName"];
type CommandOf<Action extends Name> = Extract<ReaderCommand, { actionName: Action }>;

const replies = {
	fetchConnectionToken: "onFetchConnectionTokenComplete",
	createPaymentIntent: "onCreatePaymentIntentComplete",
	capturePaymentIntent: "onCapturePaymentIntentComplete",
} as const;
type Request = keyof typeof replies;

/** What each of these breaks off. */
const cancels: Partial<Record<Name, Name>> = {
	cancelCollectPayment: "collectPayment",
	cancelDiscoverReaders: "discoverReaders",
	disconnectReader: "connectReader",
};

export interface Talk {
	/** It was broken off: nobody hears of it any more. */
	isOver(): boolean;
	emit<Action extends keyof ReaderEvents>(
		action: Action,
		...extra: ReaderEvents[Action] extends undefined ? [] : [ReaderEvents[Action]]
	): void;
	/** Asks the app, and takes one answer. */
	ask<Asked extends Request>(request: Asked): Promise<CommandOf<(typeof replies)[Asked]>>;
}

export type Work = {
	[Action in Name]?: (command: CommandOf<Action>, talk: Talk) => Promise<void>;
} & Pick<CardReader, "supportsTapToPay">;
type AnyWork = (command: ReaderCommand, talk: Talk) => Promise<void>;

/**
 * What phones and the simulator have in common: a command runs once at a time, a request takes one answer,
 * and what was cancelled says nothing more. The work is loaded when somebody first takes a card.
 */
export function createReader(loadWork: (talk: Talk) => Promise<Work>): CardReader {
	const listeners = new Set<(event: ReaderEvent) => void>();
	const running = new Map<Name, { isOver: boolean }>();
	const asked = new Map<Name, (command: never) => void>();

	const talkOf = (run: { isOver: boolean }): Talk => {
		const emit: Talk["emit"] = (action, ...[extra]) => {
			if (run.isOver) return;
			const event = { detail: { action, extra } } as ReaderEvent;
			for (const listener of [...listeners]) listener(event);
		};
		const ask: Talk["ask"] = (request) =>
			new Promise((resolve) => {
				if (run.isOver) return;
				asked.set(replies[request], resolve as never);
				emit(request as "createPaymentIntent");
			});
		return { emit, ask, isOver: () => run.isOver };
	};
	let loaded: Promise<Work> | undefined;
	const load = () => {
		loaded ??= loadWork(talkOf({ isOver: false })).catch((error) => {
			loaded = undefined;
			throw error;
		});
		return loaded;
	};

	return {
		cardReaderPostMessageWithPayload(text) {
			const command: ReaderCommand = JSON.parse(text);
			const { actionName } = command;
			const answer = asked.get(actionName);
			asked.delete(actionName);
			if (answer) return answer(command as never);

			const cancelled = cancels[actionName];
			const broken = cancelled && running.get(cancelled);
			if (cancelled && broken) {
				broken.isOver = true;
				running.delete(cancelled);
			}
			if (running.has(actionName)) return;
			const run = { isOver: false };
			running.set(actionName, run);
			const end = () => {
				if (running.get(actionName) === run) running.delete(actionName);
			};
			load()
				.then((work) => (work[actionName] as AnyWork | undefined)?.(command, talkOf(run)))
				.then(end, end);
		},
		listen(listener) {
			listeners.add(listener);
			return () => listeners.delete(listener);
		},
		supportsTapToPay: async () => (await load()).supportsTapToPay(),
	};
}
