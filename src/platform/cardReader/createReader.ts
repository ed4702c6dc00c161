import type { CardReader, ReaderCommand, ReaderEvent, ReaderEvents } from "./types";

type Name = ReaderCommand["actionName"];
type CommandOf<Action extends Name> = Extract<ReaderCommand, { actionName: Action }>;

const replies = {
	fetchConnectionToken: "onFetchConnectionTokenComplete",
	createPaymentIntent: "onCreatePaymentIntentComplete",
	capturePaymentIntent: "onCapturePaymentIntentComplete",
} as const;
type Request = keyof typeof replies;

/** The command that each of these cancels. */
const cancels: Partial<Record<Name, Name>> = {
	cancelCollectPayment: "collectPayment",
	cancelDiscoverReaders: "discoverReaders",
	disconnectReader: "connectReader",
};

export interface Talk {
	/** Whether the command was cancelled. Its events are dropped then. */
	isOver(): boolean;
	emit<Action extends keyof ReaderEvents>(
		action: Action,
		...extra: ReaderEvents[Action] extends undefined ? [] : [ReaderEvents[Action]]
	): void;
	/** Sends the app a request and waits for the answer. */
	ask<Asked extends Request>(request: Asked): Promise<CommandOf<(typeof replies)[Asked]>>;
}

export type Work = {
	[Action in Name]?: (command: CommandOf<Action>, talk: Talk) => Promise<void>;
} & Pick<CardReader, "supportsTapToPay">;
type AnyWork = (command: ReaderCommand, talk: Talk) => Promise<void>;

/**
 * What phones and the simulator share:
 * - a command that is still running isn't started again,
 * - a request takes one answer,
 * - a cancelled command emits no more events.
 * The card processor's library loads at the first command.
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
