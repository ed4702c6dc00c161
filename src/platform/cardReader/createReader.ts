import type { CardReader, ReaderCommand, ReaderEvent, ReaderEvents } from "./types";

type CommandName = ReaderCommand["actionName"];
type CommandOf<Action extends CommandName> = Extract<ReaderCommand, { actionName: Action }>;

/** The command with which the app answers each request. */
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
	[Action in CommandName]?: (command: CommandOf<Action>, context: CommandContext) => Promise<void>;
} & Pick<CardReader, "supportsTapToPay">;
type AnyCommandHandler = (command: ReaderCommand, context: CommandContext) => Promise<void>;

/** One run of a command. */
interface Execution {
	isCancelled: boolean;
}

/**
 * What phones and the simulator share:
 * - a command that is still running isn't started again,
 * - a request takes one answer,
 * - a cancelled command emits no more events.
 * The card processor's library loads at the first command.
 */
export function createReader(
	loadHandlers: (context: CommandContext) => Promise<CommandHandlers>,
): CardReader {
	const listeners = new Set<(event: ReaderEvent) => void>();
	const executions = new Map<CommandName, Execution>();
	/** For each request without a response yet: the function that takes the app's response. */
	const pendingRequests = new Map<CommandName, (response: ReaderCommand) => void>();

	const createContext = (execution: Execution): CommandContext => {
		const emit: CommandContext["emit"] = (action, ...[extra]) => {
			if (execution.isCancelled) return;
			const event = { detail: { action, extra } } as ReaderEvent;
			for (const listener of [...listeners]) listener(event);
		};
		const request: CommandContext["request"] = (requestName) =>
			new Promise((resolve) => {
				if (execution.isCancelled) return;
				const takeResponse = resolve as (response: ReaderCommand) => void;
				pendingRequests.set(responseCommands[requestName], takeResponse);
				// The cast names one of the requests for all of them: none has data.
				emit(requestName as "createPaymentIntent");
			});
		return { emit, request, isCancelled: () => execution.isCancelled };
	};
	let handlersPromise: Promise<CommandHandlers> | undefined;
	const loadOnce = () => {
		handlersPromise ??= loadHandlers(createContext({ isCancelled: false })).catch((error) => {
			handlersPromise = undefined;
			throw error;
		});
		return handlersPromise;
	};

	function cancel(commandName: CommandName): void {
		const execution = executions.get(commandName);
		if (!execution) return;
		execution.isCancelled = true;
		executions.delete(commandName);
	}

	async function execute(command: ReaderCommand): Promise<void> {
		const { actionName } = command;
		const execution: Execution = { isCancelled: false };
		executions.set(actionName, execution);
		try {
			const handlers = await loadOnce();
			const handle = handlers[actionName] as AnyCommandHandler | undefined;
			await handle?.(command, createContext(execution));
		} catch {
			// The handlers report errors as events. A library that couldn't load is tried again at the next command.
		} finally {
			// A cancelled command may have been started again meanwhile.
			if (executions.get(actionName) === execution) executions.delete(actionName);
		}
	}

	return {
		cardReaderPostMessageWithPayload(text) {
			const command: ReaderCommand = JSON.parse(text);
			const { actionName } = command;
			const takeResponse = pendingRequests.get(actionName);
			if (takeResponse) {
				pendingRequests.delete(actionName);
				takeResponse(command);
				return;
			}
			const cancelledCommand = cancelledCommands[actionName];
			if (cancelledCommand) cancel(cancelledCommand);
			if (!executions.has(actionName)) void execute(command);
		},
		listen(listener) {
			listeners.add(listener);
			return () => listeners.delete(listener);
		},
		async supportsTapToPay() {
			const handlers = await loadOnce();
			return handlers.supportsTapToPay();
		},
	};
}
