import type { ApolloClient } from "@apollo/client";
import { randomUUID } from "@/platform/uuid";
import { messages } from "../../messages";
import {
	AI_ASSISTANT_PLAN_TIME_EVENT,
	DIALOGUE_ABOUT_TO_COMPLETE_EVENT,
	THINKING_EVENT,
} from "../events";
import type { Navigator } from "../Navigator";
import { getOpenRecord } from "../openScreen";
import type { RealtimeClient } from "../RealtimeClient";
import type { RealtimeEventBus } from "../RealtimeEventBus";
import { getRootFieldIds } from "../routeContext";
import { TOOL_NAMES } from "../tools/catalogue";
import { LOGGER_PARAM_NAME, TELEMETRY_PARAM_NAME, type ToolArguments } from "../tools/ToolManager";
import { buildToolError } from "../tools/useTool";
import type { VoiceTelemetry } from "../voiceTelemetry";
import { DelegateSubscription } from "./DelegateSubscription";
import { DelegateTelemetry } from "./DelegateTelemetry";
import type { DelegateConfiguration } from "./delegateConfigurations";
import { performAiAssistantDelegate } from "./performAiAssistantDelegate";
import { type RunningTask, RunningTasks, type TaskOutcome } from "./RunningTasks";
import { removeInvisibleCharacters } from "./removeInvisibleCharacters";
import {
	findReferenceWithScreen,
	navigateFromDelegateReferences,
	refreshChangedScreen,
} from "./showDelegateResult";
import type { DelegateResult, DelegateUpdate } from "./subscribeToDelegate";
import { TaskConfirmation, type TaskRequest } from "./TaskConfirmation";

interface Config {
	apiClient: ApolloClient;
	realtimeClient: RealtimeClient;
	eventBus: RealtimeEventBus;
	navigator: Navigator;
	telemetry: VoiceTelemetry;
}

interface TaskStart {
	tool: DelegateConfiguration;
	taskRequest: TaskRequest;
	/** Of the conversation with the voice service. */
	sessionId: string;
	/** Identifies the task in all updates. */
	interactionKey: string;
}

const { DELEGATE_TOOL_NAME, CONFIRM_DELEGATE_TOOL_NAME } = TOOL_NAMES;

const NOT_STARTED =
	"The task could not be handed over, and nothing has been done. Try again later.";
const OUTCOME_UNKNOWN =
	"No answer came back. The task may have been done all the same. Tell the user that you aren't sure, and look up whether it was done before you do anything again. NEVER simply repeat the task.";

/** The arguments of a delegate tool that aren't the task. */
const otherArguments: string[] = [LOGGER_PARAM_NAME, TELEMETRY_PARAM_NAME, "includeScreenContext"];

/** Returns the task. It is empty if the model gave none, or more than one text that may be meant. */
function extractTaskFromParams(params: ToolArguments): string {
	const taskNames = Object.keys(params).filter((name) => !otherArguments.includes(name));
	const [taskName] = taskNames;
	if (taskName === undefined || taskNames.length > 1) return "";
	const task = params[taskName];
	return typeof task === "string" ? removeInvisibleCharacters(task) : "";
}

/** Hands the tasks of one conversation to the service's own agent, and each outcome to the model. */
export class DelegateManager {
	private readonly runningTasks = new RunningTasks((interactionKey) =>
		this.markOutcomeUnknown(interactionKey, { isTimeout: true }),
	);
	/** By interaction key. The model was told that these may have been done. */
	private readonly tasksWithUnknownOutcome = new Map<string, TaskRequest | undefined>();
	private readonly subscription: DelegateSubscription;
	private readonly confirmation: TaskConfirmation;
	private readonly delegateTelemetry: DelegateTelemetry;

	constructor(private readonly config: Config) {
		this.subscription = new DelegateSubscription(config.apiClient, {
			onUpdate: (interactionKey, update) => this.handleUpdate(interactionKey, update),
			onEnd: (error) => this.handleSubscriptionEnd(error),
		});
		this.confirmation = new TaskConfirmation(config);
		this.delegateTelemetry = new DelegateTelemetry(config.telemetry);
	}

	/** Resolves with the task's own outcome, however long it takes. */
	async delegate(tool: DelegateConfiguration, params: ToolArguments): Promise<object> {
		const task = extractTaskFromParams(params);
		if (!task) return buildToolError("Missing the task");
		if (params.includeScreenContext !== true)
			return this.sendToAgent(tool, { agentRequest: { task } });
		const screen = getRootFieldIds(this.config.apiClient);
		return this.sendToAgent(tool, { agentRequest: { task, screen }, openRecord: getOpenRecord() });
	}

	/** Does what an answered task asked for, if the user allows it by a tap. */
	async confirm(
		tool: DelegateConfiguration,
		{ isWithdrawn, ...params }: ToolArguments,
	): Promise<TaskOutcome> {
		if (isWithdrawn === true) {
			this.confirmation.withdrawQuestion();
			return { ok: true };
		}
		const result = await this.confirmation.confirm(extractTaskFromParams(params));
		if ("objection" in result) return buildToolError(result.objection);
		const outcome = await this.sendToAgent(tool, result.taskRequest);
		const { realtimeClient } = this.config;
		// The model doesn't hear a tool's result any more.
		if (realtimeClient.hasEnded())
			realtimeClient.announceUpdate(JSON.stringify(outcome), outcome.response ?? messages.notDone);
		return outcome;
	}

	private async sendToAgent(
		tool: DelegateConfiguration,
		taskRequest: TaskRequest,
	): Promise<TaskOutcome> {
		const { realtimeClient, eventBus } = this.config;
		const sessionId = realtimeClient.getSessionId();
		if (!sessionId) return buildToolError(NOT_STARTED);
		const interactionKey = randomUUID();
		this.delegateTelemetry.captureStartTime(interactionKey, Date.now());
		eventBus.broadcast(THINKING_EVENT, { interactionKey, isThinking: true });
		try {
			// No task is sent before the service listens: its updates would be missed.
			await this.subscription.start(sessionId);
			return await this.runTask({ tool, taskRequest, sessionId, interactionKey });
		} catch (error) {
			this.delegateTelemetry.recordSubscriptionError(error as Error);
			this.delegateTelemetry.removeMappedTimings(interactionKey);
			return buildToolError(NOT_STARTED);
		} finally {
			eventBus.broadcast(THINKING_EVENT, { interactionKey, isThinking: false });
		}
	}

	/** Resolves when the subscription delivers the outcome, or when the task counts as lost. */
	private runTask({
		tool: { definition, taskPreamble },
		taskRequest,
		sessionId,
		interactionKey,
	}: TaskStart): Promise<TaskOutcome> {
		return new Promise((resolveOutcome) => {
			const mayNeedConfirmation = definition.name === DELEGATE_TOOL_NAME;
			const isConfirmed = definition.name === CONFIRM_DELEGATE_TOOL_NAME;
			this.runningTasks.add(interactionKey, {
				resolveOutcome,
				confirmableRequest: mayNeedConfirmation ? taskRequest : undefined,
				isConfirmed,
			});
			const agentRequest = JSON.stringify({
				...taskRequest.agentRequest,
				preamble: taskPreamble || undefined,
				// The task's own text may claim to be confirmed: only this field counts.
				isConfirmed,
			});
			const { apiClient } = this.config;
			void performAiAssistantDelegate(apiClient, agentRequest, sessionId, interactionKey).then(
				(outcome) => {
					if ("error" in outcome) this.failTask(interactionKey, outcome.error);
					else if ("isUnsure" in outcome) this.markOutcomeUnknown(interactionKey);
				},
			);
		});
	}

	/** Running tasks count as lost, except those that the user has confirmed. */
	endConversation(): void {
		this.confirmation.withdrawQuestion();
		this.tasksWithUnknownOutcome.clear();
		for (const [interactionKey, { isConfirmed }] of this.runningTasks.getEntries()) {
			if (!isConfirmed) this.resolveTask(interactionKey, buildToolError(OUTCOME_UNKNOWN));
		}
		if (this.runningTasks.isEmpty()) this.subscription.stop();
	}

	private handleSubscriptionEnd(error: Error): void {
		this.delegateTelemetry.recordSubscriptionError(error);
		for (const [interactionKey] of this.runningTasks.getEntries())
			this.markOutcomeUnknown(interactionKey);
	}

	private handleUpdate(interactionKey: string, update: DelegateUpdate): void {
		if (this.tasksWithUnknownOutcome.has(interactionKey))
			return this.handleLateUpdate(interactionKey, update);
		if (!this.runningTasks.get(interactionKey)) return;
		this.runningTasks.restartSilenceTimer(interactionKey);
		switch (update.__typename) {
			case "AiAssistantPlan": {
				const { realtimeClient, eventBus } = this.config;
				const { steps } = update;
				this.delegateTelemetry.capturePlanTime(interactionKey);
				eventBus.broadcast(AI_ASSISTANT_PLAN_TIME_EVENT, { interactionKey, data: { steps } });
				return realtimeClient.responseSender.createResponse({ type: "PROGRESS", steps });
			}
			case "AiAssistantError":
				return this.failTask(interactionKey, update.message);
			case "AiAssistantResult":
				void this.handleResult(interactionKey, update);
				return;
		}
	}

	private async handleResult(interactionKey: string, result: DelegateResult): Promise<void> {
		this.config.eventBus.broadcast(DIALOGUE_ABOUT_TO_COMPLETE_EVENT, { interactionKey });
		this.delegateTelemetry.captureResultTime(interactionKey);
		const task = this.removeTask(interactionKey);
		const { response, references, metadata } = result;
		const openedReference = findReferenceWithScreen(result);
		if (task?.confirmableRequest) {
			const openedRecordId = openedReference?.encodedId ?? undefined;
			this.confirmation.addAnsweredRequest({ ...task.confirmableRequest, openedRecordId });
		}
		const navigationResult = this.config.realtimeClient.hasEnded()
			? {}
			: await navigateFromDelegateReferences(openedReference, this.config.navigator);
		refreshChangedScreen(result);
		task?.resolveOutcome({
			response,
			references: references?.map(({ encodedId, type }) => ({ encodedId, type })),
			intent: metadata?.intent ?? undefined,
			...navigationResult,
		});
	}

	private failTask(interactionKey: string, message: string): void {
		this.delegateTelemetry.captureError(interactionKey);
		this.resolveTask(interactionKey, { error: message });
	}

	private markOutcomeUnknown(interactionKey: string, { isTimeout = false } = {}): void {
		const task = this.runningTasks.get(interactionKey);
		if (!task) return;
		this.delegateTelemetry.captureError(interactionKey, isTimeout);
		this.tasksWithUnknownOutcome.set(interactionKey, task.confirmableRequest);
		this.resolveTask(interactionKey, buildToolError(OUTCOME_UNKNOWN));
	}

	/** A task that seemed lost has ended after all. The model is told, but the screen doesn't change. */
	private handleLateUpdate(interactionKey: string, update: DelegateUpdate): void {
		if (update.__typename === "AiAssistantPlan") return;
		const taskRequest = this.tasksWithUnknownOutcome.get(interactionKey);
		this.tasksWithUnknownOutcome.delete(interactionKey);
		const { realtimeClient } = this.config;
		if (update.__typename === "AiAssistantError") {
			realtimeClient.announceUpdate(
				`The task that had got no answer has failed: ${update.message}`,
				update.message,
			);
			return;
		}
		if (taskRequest) this.confirmation.addAnsweredRequest(taskRequest);
		const { response, references } = update;
		realtimeClient.announceUpdate(
			`The task that had got no answer now has one: ${JSON.stringify({ response, references })} Only this answer tells whether anything was done, or whether it still needs the user's yes. Don't hand the task over again.`,
			response ?? messages.notDone,
		);
		refreshChangedScreen(update);
	}

	private resolveTask(interactionKey: string, outcome: TaskOutcome): void {
		this.removeTask(interactionKey)?.resolveOutcome(outcome);
	}

	/** Removes the task, so that later updates for it are ignored. */
	private removeTask(interactionKey: string): RunningTask | undefined {
		const task = this.runningTasks.remove(interactionKey);
		if (this.config.realtimeClient.hasEnded() && this.runningTasks.isEmpty())
			this.subscription.stop();
		return task;
	}
}
