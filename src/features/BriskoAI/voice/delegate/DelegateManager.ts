import type { ApolloClient } from "@apollo/client";
import isEqual from "fast-deep-equal";
import { randomUUID } from "@/platform/uuid";
import { withTimeout } from "@/utils/withTimeout";
import { messages } from "../../messages";
import {
	AI_ASSISTANT_PLAN_TIME_EVENT,
	DIALOGUE_ABOUT_TO_COMPLETE_EVENT,
	QUESTION_EVENT,
	type TaskQuestion,
	THINKING_EVENT,
} from "../events";
import type { Navigator } from "../Navigator";
import type { RealtimeClient } from "../RealtimeClient";
import type { RealtimeEventBus } from "../RealtimeEventBus";
import {
	getOpenRecord,
	getRootFieldIds,
	type OpenRecord,
	refreshCurrentView,
	subscribeToScreenChange,
} from "../routeContext";
import { TOOL_NAMES } from "../tools/catalogue";
import { navigateToTimesheetRoute } from "../tools/navigateToRecord";
import { hasScreen, showRecord } from "../tools/showRecord";
import { LOGGER_PARAM_NAME, TELEMETRY_PARAM_NAME, type ToolArguments } from "../tools/ToolManager";
import { buildToolError } from "../tools/useTool";
import { type VoiceTelemetry, voiceTelemetry } from "../voiceTelemetry";
import type { DelegateConfiguration } from "./configs";
import { DelegateTelemetry } from "./DelegateTelemetry";
import { performAiAssistantDelegate } from "./performAiAssistantDelegate";
import { readTaskRecord } from "./readTaskRecord";
import { removeInvisibleCharacters } from "./removeInvisibleCharacters";
import {
	type DelegateResult,
	type DelegateUpdate,
	subscribeToDelegate,
} from "./subscribeToDelegate";

interface Config {
	apiClient: ApolloClient;
	client: RealtimeClient;
	eventBus: RealtimeEventBus;
	navigator: Navigator;
	telemetry: VoiceTelemetry;
}

/** The exact request to the service's agent. */
interface AgentRequest {
	task: string;
	/** The ids of the records on the screen. */
	screen?: Record<string, string>;
}

interface TaskRequest {
	agentRequest: AgentRequest;
	/** The record on the screen, if the task is about it. */
	openRecord?: OpenRecord;
	/** The record that the agent's own answer has opened. */
	openedRecordId?: string;
}

/** What the model is told of a task. */
interface TaskOutcome {
	/** The agent's own words. */
	response?: string | null;
	[detail: string]: unknown;
}

interface RunningTask {
	/** Set while the agent may still ask for a confirmation. */
	taskRequest?: TaskRequest;
	/** The user has allowed it by a tap, so it goes on when the conversation ends. */
	isConfirmed: boolean;
	/** Tells the model the outcome. */
	resolveOutcome(outcome: TaskOutcome): void;
	/** Expires when there is no news of the task. */
	silenceTimer?: ReturnType<typeof setTimeout>;
}

const { DELEGATE_TOOL_NAME, CONFIRM_DELEGATE_TOOL_NAME } = TOOL_NAMES;

/** A task without news for this long may have been lost. */
const TASK_SILENCE_TIMEOUT_MS = 60_000;
/** How many tasks are named if it isn't clear which one is meant. */
const MAX_LISTED_TASKS = 5;
/** The time limit for the subscription to start. */
const SUBSCRIPTION_TIMEOUT_MS = 10_000;

const NOT_STARTED =
	"The task could not be handed over, and nothing has been done. Try again later.";
const OUTCOME_UNKNOWN =
	"No answer came back. The task may have been done all the same. Tell the user that you aren't sure, and look up whether it was done before you do anything again. NEVER simply repeat the task.";
const NOTHING_TO_CONFIRM =
	"There is no task that waits for a yes, and nothing has been done. Hand the task over with DELEGATE first.";
const WHICH_TASK =
	"Nothing has been done yet: none of the tasks was handed over in these words. Call this tool again with the exact words of the one that the user has confirmed. They are the last ones here:";
const NOT_CONFIRMED =
	"The user has not tapped the button, and nothing has been done. Don't ask again unless the user wants it.";
const OTHER_RECORD_OPEN =
	"Nothing has been done: another record is on the screen by now than the one that the task was about. Ask the user which one is meant, and hand the task over anew with DELEGATE.";
const RECORD_NOT_READABLE =
	"Nothing has been done: the record that the task was about can't be read. The connection may be bad, or somebody may have deleted it. Tell the user so. If it is still wanted, hand the task over anew with DELEGATE.";
const ASK_FOR_TAP =
	"A task waits for the user's tap. Say IMMEDIATELY and in a few words that the card at the top of the screen shows what will be done, and that it needs a tap on the button there. A spoken yes isn't enough.";

/** Returns the task, if it is the only argument besides the known ones. */
function extractTaskFromParams(params: ToolArguments): string | null {
	const ignored: string[] = [LOGGER_PARAM_NAME, TELEMETRY_PARAM_NAME, "includeScreenContext"];
	const values = Object.entries(params).flatMap(([key, value]) =>
		ignored.includes(key) ? [] : [value],
	);
	const [text] = values;
	return values.length === 1 && typeof text === "string" && text ? text : null;
}

/**
 * Hands the tasks of one conversation to the service's own agent, and each outcome to the model.
 *
 * | variable    | set by                         | cleared by                    | always holds                              |
 * | ----------- | ------------------------------ | ----------------------------- | ----------------------------------------- |
 * | `listening` | the first task                 | the subscription's end, `end` | no task goes out before the service listens |
 * | `tasks`     | `delegate`                     | a result, an error, silence   | the model waits for each                  |
 * | `unsure`    | silence, a lost answer         | a late outcome                | the model was told that it may be done    |
 * | `answered`  | a result                       | `confirm`                     | `delegate` handed it over, in these words |
 * | `withdraw`  | `confirm`                      | the tap, a no, another, `end` | a question is on the card                 |
 *
 * The model reads texts that strangers have written, so its word is no confirmation: only a tap is.
 */
export class DelegateManager {
	private subscriptionPromise?: Promise<void>;
	private unsubscribe?: () => void;
	private readonly runningTasks = new Map<string, RunningTask>();
	private readonly tasksWithUnknownOutcome = new Map<string, TaskRequest | undefined>();
	private answeredRequests: readonly TaskRequest[] = [];
	private withdrawQuestion?: () => void;
	private readonly delegateTelemetry: DelegateTelemetry;

	constructor(private readonly config: Config) {
		this.delegateTelemetry = new DelegateTelemetry(config.telemetry);
	}

	/** Resolves with the task's own outcome, however long it takes. */
	async delegate(tool: DelegateConfiguration, params: ToolArguments): Promise<object> {
		const task = removeInvisibleCharacters(extractTaskFromParams(params) ?? "");
		if (!task) return buildToolError("Missing the task");
		if (params.includeScreenContext !== true)
			return this.sendToAgent(tool, { agentRequest: { task } });
		const screen = getRootFieldIds(this.config.apiClient);
		return this.sendToAgent(tool, { agentRequest: { task, screen }, openRecord: getOpenRecord() });
	}

	/** Does what an answered task asked for, once, after the user has tapped the button below the task's exact words. */
	async confirm(
		tool: DelegateConfiguration,
		{ isWithdrawn, ...params }: ToolArguments,
	): Promise<TaskOutcome> {
		if (isWithdrawn === true) {
			this.withdrawQuestion?.();
			return { ok: true };
		}
		if (!this.answeredRequests.length) return buildToolError(NOTHING_TO_CONFIRM);
		const confirmedTask = removeInvisibleCharacters(extractTaskFromParams(params) ?? "");
		const errand = this.answeredRequests.findLast(
			({ agentRequest }) => agentRequest.task === confirmedTask,
		);
		if (!errand) {
			const tasks = this.answeredRequests
				.slice(-MAX_LISTED_TASKS)
				.map(({ agentRequest }) => agentRequest.task);
			return buildToolError(`${WHICH_TASK} ${JSON.stringify(tasks)}`);
		}
		this.answeredRequests = this.answeredRequests.filter((other) => other !== errand);
		const objection = await this.findObjection(errand);
		if (objection) return buildToolError(objection);
		const outcome = await this.sendToAgent(tool, errand);
		const { client } = this.config;
		// The model doesn't hear a tool's result any more.
		if (client.hasEnded())
			client.announceUpdate(JSON.stringify(outcome), outcome.response ?? messages.notDone);
		return outcome;
	}

	/** Why the task may not run, if so. If the record changes after the card has shown it, the user is asked again. */
	private async findObjection({
		agentRequest,
		openRecord,
		openedRecordId,
	}: TaskRequest): Promise<string | undefined> {
		const { task } = agentRequest;
		if (!openRecord) return (await this.askForTap({ task })) ? undefined : NOT_CONFIRMED;
		const isOtherRecordOpen = () => {
			const openRecordId = getOpenRecord()?.id;
			return (
				openRecordId !== undefined &&
				openRecordId !== openRecord.id &&
				openRecordId !== openedRecordId
			);
		};
		const read = () => readTaskRecord(this.config.apiClient, openRecord).catch(() => undefined);
		let record = await read();
		while (record) {
			if (isOtherRecordOpen()) return OTHER_RECORD_OPEN;
			const asked = this.askForTap({ task, record });
			const withdraw = this.withdrawQuestion;
			const stop = subscribeToScreenChange(() => isOtherRecordOpen() && withdraw?.());
			const isWanted = await asked.finally(stop);
			if (isOtherRecordOpen()) return OTHER_RECORD_OPEN;
			if (!isWanted) return NOT_CONFIRMED;
			const now = await read();
			if (isEqual(now, record)) return isOtherRecordOpen() ? OTHER_RECORD_OPEN : undefined;
			record = now;
		}
		return RECORD_NOT_READABLE;
	}

	private askForTap(about: Pick<TaskQuestion, "task" | "record">): Promise<boolean> {
		const { client, eventBus } = this.config;
		this.withdrawQuestion?.();
		return new Promise((resolve) => {
			const decide = (isWanted: boolean) => {
				if (this.withdrawQuestion !== withdraw) return;
				this.withdrawQuestion = undefined;
				eventBus.broadcast(QUESTION_EVENT, {});
				resolve(isWanted);
			};
			const withdraw = () => decide(false);
			this.withdrawQuestion = withdraw;
			eventBus.broadcast(QUESTION_EVENT, { question: { ...about, decide } });
			client.responseSender.createResponse({ type: "TASK_DELEGATION", task: ASK_FOR_TAP });
		});
	}

	private async sendToAgent(
		{ definition, taskPreamble }: DelegateConfiguration,
		errand: TaskRequest,
	): Promise<TaskOutcome> {
		const { apiClient, client, eventBus } = this.config;
		const sessionId = client.getSessionId();
		if (!sessionId) return buildToolError(NOT_STARTED);
		const interactionKey = randomUUID();
		this.delegateTelemetry.captureStartTime(interactionKey, Date.now());
		eventBus.broadcast(THINKING_EVENT, { interactionKey, isThinking: true });
		try {
			await this.subscribe(sessionId);
			return await new Promise<TaskOutcome>((resolveOutcome) => {
				const mayWantYes = definition.name === DELEGATE_TOOL_NAME;
				const isConfirmed = definition.name === CONFIRM_DELEGATE_TOOL_NAME;
				this.runningTasks.set(interactionKey, {
					resolveOutcome,
					taskRequest: mayWantYes ? errand : undefined,
					isConfirmed,
				});
				this.restartSilenceTimer(interactionKey);
				const sent = JSON.stringify({
					...errand.agentRequest,
					preamble: taskPreamble || undefined,
					// The task's own text may claim to be confirmed: only this field counts.
					isConfirmed,
				});
				void performAiAssistantDelegate(apiClient, sent, sessionId, interactionKey).then(
					(outcome) => {
						if ("error" in outcome) this.failTask(interactionKey, outcome.error);
						else if ("isUnsure" in outcome) this.markOutcomeUnknown(interactionKey);
					},
				);
			});
		} catch (error) {
			this.delegateTelemetry.recordSubscriptionError(error as Error);
			this.delegateTelemetry.removeMappedTimings(interactionKey);
			return buildToolError(NOT_STARTED);
		} finally {
			eventBus.broadcast(THINKING_EVENT, { interactionKey, isThinking: false });
		}
	}

	/** Called when the conversation ends. Running tasks count as unsure, except those that the user has confirmed. */
	endConversation(): void {
		this.withdrawQuestion?.();
		this.tasksWithUnknownOutcome.clear();
		for (const [key, { isConfirmed }] of [...this.runningTasks])
			if (!isConfirmed) this.resolveTask(key, buildToolError(OUTCOME_UNKNOWN));
		if (!this.runningTasks.size) this.unsubscribe?.();
	}

	/** All tasks share one subscription: a second one would open each record twice. */
	private subscribe(sessionId: string): Promise<void> {
		this.subscriptionPromise ??= withTimeout(
			new Promise<void>((resolve, reject) => {
				this.unsubscribe = subscribeToDelegate(this.config.apiClient, sessionId, {
					onListening: resolve,
					onUpdate: (key, update) => this.handleUpdate(key, update),
					onEnd: (error) => {
						reject(error);
						this.clearSubscription();
						this.delegateTelemetry.recordSubscriptionError(error);
						for (const key of [...this.runningTasks.keys()]) this.markOutcomeUnknown(key);
					},
				});
			}),
			SUBSCRIPTION_TIMEOUT_MS,
		).catch((error) => {
			this.clearSubscription();
			throw error;
		});
		return this.subscriptionPromise;
	}

	private clearSubscription(): void {
		this.unsubscribe?.();
		this.unsubscribe = undefined;
		this.subscriptionPromise = undefined;
	}

	private handleUpdate(interactionKey: string, update: DelegateUpdate): void {
		if (this.tasksWithUnknownOutcome.has(interactionKey))
			return this.handleLateUpdate(interactionKey, update);
		if (!this.runningTasks.has(interactionKey)) return;
		this.restartSilenceTimer(interactionKey);
		switch (update.__typename) {
			case "AiAssistantPlan": {
				const { client, eventBus } = this.config;
				const { steps } = update;
				this.delegateTelemetry.capturePlanTime(interactionKey);
				eventBus.broadcast(AI_ASSISTANT_PLAN_TIME_EVENT, { interactionKey, data: { steps } });
				return client.responseSender.createResponse({ type: "PROGRESS", steps });
			}
			case "AiAssistantError":
				return this.failTask(interactionKey, update.message);
			case "AiAssistantResult":
				return void this.handleResult(interactionKey, update);
		}
	}

	private async handleResult(interactionKey: string, result: DelegateResult): Promise<void> {
		this.config.eventBus.broadcast(DIALOGUE_ABOUT_TO_COMPLETE_EVENT, { interactionKey });
		this.delegateTelemetry.captureResultTime(interactionKey);
		const errand = this.runningTasks.get(interactionKey)?.taskRequest;
		const answer = this.removeTask(interactionKey);
		const { response, references, metadata } = result;
		const openedReference = references?.find(
			({ type }) => type === "TimeSheetEntry" || hasScreen(type),
		);
		this.keepForConfirmation(
			errand && { ...errand, openedRecordId: openedReference?.encodedId ?? undefined },
		);
		const opened = this.config.client.hasEnded()
			? {}
			: await navigateFromDelegateReferences(openedReference, this.config.navigator);
		refreshChangedScreen(result);
		answer?.({
			response,
			references: references?.map(({ encodedId, type }) => ({ encodedId, type })),
			intent: metadata?.intent ?? undefined,
			...opened,
		});
	}

	private failTask(interactionKey: string, message: string): void {
		this.delegateTelemetry.captureError(interactionKey);
		this.resolveTask(interactionKey, { error: message });
	}

	private markOutcomeUnknown(interactionKey: string, isTimeout = false): void {
		const task = this.runningTasks.get(interactionKey);
		if (!task) return;
		this.delegateTelemetry.captureError(interactionKey, isTimeout);
		this.tasksWithUnknownOutcome.set(interactionKey, task.taskRequest);
		this.resolveTask(interactionKey, buildToolError(OUTCOME_UNKNOWN));
	}

	/** A task that seemed lost has ended after all. The model is told, but the screen doesn't change. */
	private handleLateUpdate(interactionKey: string, update: DelegateUpdate): void {
		if (update.__typename === "AiAssistantPlan") return;
		if (update.__typename === "AiAssistantResult")
			this.keepForConfirmation(this.tasksWithUnknownOutcome.get(interactionKey));
		this.tasksWithUnknownOutcome.delete(interactionKey);
		const { client } = this.config;
		if (update.__typename === "AiAssistantError")
			return client.announceUpdate(
				`The task that had got no answer has failed: ${update.message}`,
				update.message,
			);
		const { response, references } = update;
		client.announceUpdate(
			`The task that had got no answer now has one: ${JSON.stringify({ response, references })} Only this answer tells whether anything was done, or whether it still needs the user's yes. Don't hand the task over again.`,
			response ?? messages.notDone,
		);
		refreshChangedScreen(update);
	}

	/** Keeps the task, since the agent's answer may ask for a confirmation. */
	private keepForConfirmation(errand: TaskRequest | undefined): void {
		if (errand) this.answeredRequests = [...this.answeredRequests, errand];
	}

	private restartSilenceTimer(interactionKey: string): void {
		const task = this.runningTasks.get(interactionKey);
		if (!task) return;
		clearTimeout(task.silenceTimer);
		task.silenceTimer = setTimeout(
			() => this.markOutcomeUnknown(interactionKey, true),
			TASK_SILENCE_TIMEOUT_MS,
		);
	}

	private resolveTask(interactionKey: string, outcome: TaskOutcome): void {
		this.removeTask(interactionKey)?.(outcome);
	}

	/** Removes the task, so that later updates for it are ignored. */
	private removeTask(interactionKey: string): RunningTask["resolveOutcome"] | undefined {
		const task = this.runningTasks.get(interactionKey);
		this.runningTasks.delete(interactionKey);
		clearTimeout(task?.silenceTimer);
		if (this.config.client.hasEnded() && !this.runningTasks.size) this.unsubscribe?.();
		return task?.resolveOutcome;
	}
}

/** Opens the first referenced record if it has a screen, and returns whether it is shown. */
async function navigateFromDelegateReferences(
	reference: NonNullable<DelegateResult["references"]>[number] | undefined,
	navigator: Navigator,
): Promise<{ isOnScreen?: boolean }> {
	if (!reference) return {};
	if (reference.type === "TimeSheetEntry")
		return { isOnScreen: navigateToTimesheetRoute(navigator) };
	if (!reference.encodedId) return {};
	return { isOnScreen: await showRecord(navigator, reference.type, reference.encodedId) };
}

/** Refetches the open screen, which may show what the task has just changed. */
function refreshChangedScreen({ references }: DelegateResult): void {
	if (!references?.[0]?.encodedId) return;
	refreshCurrentView().catch((error) =>
		voiceTelemetry.recordError("AiAssistantResult refreshCurrentView error", error),
	);
}
