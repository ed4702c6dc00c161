import type { CardReader, ReaderCommand, ReaderEvent, ReaderEvents } from "./types";

type CommandName = ReaderCommand["actionName"];
type CommandOf<Action extends CommandName> = Extract<ReaderCommand, { actionName: Action }>;

const responseCommands = {
	fetchConnectionToken: "onFetchConnectionTokenComplete",
	createPaymentIntent: "onCreatePaymentIntentComplete",
	capturePaymentIntent: "onCapturePaymentIntentComplete",
} as const;
type RequestName = keyof typeof responseCommands;

/** The command that each of these cancels. */
const cancelledCommands: Partial<Record<CommandName, CommandName>> = {
	cancelCollectPayment: "collectPayment",
	cancelDiscoverReaders: "discoverReaders",
	disconnectReader: "connectReader",
};

export interface CommandContext {
	/** Whether the command was cancelled. Its events are dropped then. */
	isCancelled(): boolean;
	emit<Action extends keyof ReaderEvents>(
		action: Action,
		...extra: ReaderEvents[Action] extends undefined ? [] : [ReaderEvents[Action]]
	): void;
	/** Sends the app a request and waits for the answer. */
	request<Name extends RequestName>(
		requestName: Name,
	): Promise<CommandOf<(typeof responseCommands)[Name]>>;
}

export type CommandHandlers = {
	[Action in CommandName]?: (command: CommandOf<Action>, talk: CommandContext) => Promise<void>;
} & Pick<CardReader, "supportsTapToPay">;
type AnyCommandHandler = (command: ReaderCommand, talk: CommandContext) => Promise<void>;

/**
 * What phones and the simulator share:
 * - a command that is still running isn't started again,
 * - a request takes one answer,
 * - a cancelled command emits no more events.
 * The card processor's library loads at the first command.
 */
export function createReader(
	loadHandlers: (talk: CommandContext) => Promise<CommandHandlers>,
): CardReader {
	const listeners = new Set<(event: ReaderEvent) => void>();
	const runningCommands = new Map<CommandName, { isCancelled: boolean }>();
	const pendingRequests = new Map<CommandName, (command: never) => void>();

	const createContext = (execution: { isCancelled: boolean }): CommandContext => {
		const emit: CommandContext["emit"] = (action, ...[extra]) => {
			if (execution.isCancelled) return;
			const event = { detail: { action, extra } } as ReaderEvent;
			for (const listener of [...listeners]) listener(event);
		};
		const request: CommandContext["request"] = (requestName) =>
			new Promise((resolve) => {
				if (execution.isCancelled) return;
				pendingRequests.set(responseCommands[requestName], resolve as never);
				emit(requestName as "createPaymentIntent");
			});
		return { emit, request, isCancelled: () => execution.isCancelled };
	};
	let handlersPromise: Promise<CommandHandlers> | undefined;
	const load = () => {
		handlersPromise ??= loadHandlers(createContext({ isCancelled: false })).catch((error) => {
			handlersPromise = undefined;
			throw error;
		});
		return handlersPromise;
	};

	return {
		cardReaderPostMessageWithPayload(text) {
			const command: ReaderCommand = JSON.parse(text);
			const { actionName } = command;
			const sendResponse = pendingRequests.get(actionName);
			pendingRequests.delete(actionName);
			if (sendResponse) return sendResponse(command as never);

			const cancelled = cancelledCommands[actionName];
			const broken = cancelled && runningCommands.get(cancelled);
			if (cancelled && broken) {
				broken.isCancelled = true;
				runningCommands.delete(cancelled);
			}
			if (runningCommands.has(actionName)) return;
			const execution = { isCancelled: false };
			runningCommands.set(actionName, execution);
			const end = () => {
				if (runningCommands.get(actionName) === execution) runningCommands.delete(actionName);
			};
			load()
				.then((work) =>
					(work[actionName] as AnyCommandHandler | undefined)?.(command, createContext(execution)),
				)
				.then(end, end);
		},
		listen(listener) {
			listeners.add(listener);
			return () => listeners.delete(listener);
		},
		supportsTapToPay: async () => (await load()).supportsTapToPay(),
	};
}
