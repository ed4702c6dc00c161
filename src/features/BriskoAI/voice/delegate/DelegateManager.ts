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
	onOtherScreen,
	refreshCurrentView,
} from "../routeContext";
import { TOOL_NAMES } from "../tools/catalogue";
import { navigateToTimesheetRoute } from "../tools/navigateToRecord";
import { hasScreen, showRecord } from "../tools/showRecord";
import { LOGGER_PARAM_NAME, TELEMETRY_PARAM_NAME, type ToolArguments } from "../tools/ToolManager";
import { refuse } from "../tools/useTool";
import { type VoiceTelemetry, voiceTelemetry } from "../voiceTelemetry";
import { asShown } from "./asShown";
import type { DelegateConfiguration } from "./configs";
import { DelegateTelemetry } from "./DelegateTelemetry";
import { performAiAssistantDelegate } from "./performAiAssistantDelegate";
import {
	type DelegateResult,
	type DelegateUpdate,
	subscribeToDelegate,
} from "./subscribeToDelegate";
import { readTaskRecord } from "./taskRecord";

interface Config {
	apiClient: ApolloClient;
	client: RealtimeClient;
	eventBus: RealtimeEventBus;
	navigator: Navigator;
	telemetry: VoiceTelemetry;
}

/** The exact request to the service's agent. */
interface Request {
	task: string;
	/** The ids of the records on the screen. */
	screen?: Record<string, string>;
}

interface Errand {
	request: Request;
	/** The record on the screen, if the task is about it. */
	about?: OpenRecord;
	/** The record that the agent's own answer has opened. */
	openedId?: string;
}

/** What the model is told of a task. */
interface Outcome {
	/** The agent's own words. */
	response?: string | null;
	[detail: string]: unknown;
}

interface Task {
	/** Set while the agent may still ask for a confirmation. */
	errand?: Errand;
	/** The user has allowed it by a tap, so it goes on when the conversation ends. */
	isConfirmed: boolean;
	/** Tells the model the outcome. */
	answer(outcome: Outcome): void;
	/** Expires when there is no news of the task. */
	silence?: ReturnType<typeof setTimeout>;
}

const { DELEGATE_TOOL_NAME, CONFIRM_DELEGATE_TOOL_NAME } = TOOL_NAMES;

/** A task without news for this long may have been lost. */
const SILENCE = 60_000;
/** How many tasks are named if it isn't clear which one is meant. */
const MOST_NAMED = 5;
/** The time limit for the subscription to start. */
const LISTENING = 10_000;

const NOT_STARTED =
	"The task could not be handed over, and nothing has been done. Try again later.";
const UNSURE =
	"No answer came back. The task may have been done all the same. Tell the user that you aren't sure, and look up whether it was done before you do anything again. NEVER simply repeat the task.";
const NOTHING_TO_CONFIRM =
	"There is no task that waits for a yes, and nothing has been done. Hand the task over with DELEGATE first.";
const WHICH_TASK =
	"Nothing has been done yet: none of the tasks was handed over in these words. Call this tool again with the exact words of the one that the user has confirmed. They are the last ones here:";
const NOT_CONFIRMED =
	"The user has not tapped the button, and nothing has been done. Don't ask again unless the user wants it.";
const OTHER_IN_FRONT =
	"Nothing has been done: another record is on the screen by now than the one that the task was about. Ask the user which one is meant, and hand the task over anew with DELEGATE.";
const NOT_FOUND =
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
	private listening?: Promise<void>;
	private stopListening?: () => void;
	private readonly tasks = new Map<string, Task>();
	private readonly unsure = new Map<string, Errand | undefined>();
	private answered: readonly Errand[] = [];
	private withdraw?: () => void;
	private readonly timings: DelegateTelemetry;

	constructor(private readonly config: Config) {
		this.timings = new DelegateTelemetry(config.telemetry);
	}

	/** Resolves with the task's own outcome, however long it takes. */
	async delegate(tool: DelegateConfiguration, params: ToolArguments): Promise<object> {
		const task = asShown(extractTaskFromParams(params) ?? "");
		if (!task) return refuse("Missing the task");
		if (params.includeScreenContext !== true) return this.handOver(tool, { request: { task } });
		const screen = getRootFieldIds(this.config.apiClient);
		return this.handOver(tool, { request: { task, screen }, about: getOpenRecord() });
	}

	/** Does what an answered task asked for, once, after the user has tapped the button below the task's exact words. */
	async confirm(
		tool: DelegateConfiguration,
		{ isWithdrawn, ...params }: ToolArguments,
	): Promise<Outcome> {
		if (isWithdrawn === true) {
			this.withdraw?.();
			return { ok: true };
		}
		if (!this.answered.length) return refuse(NOTHING_TO_CONFIRM);
		const named = asShown(extractTaskFromParams(params) ?? "");
		const errand = this.answered.findLast(({ request }) => request.task === named);
		if (!errand) {
			const tasks = this.answered.slice(-MOST_NAMED).map(({ request }) => request.task);
			return refuse(`${WHICH_TASK} ${JSON.stringify(tasks)}`);
		}
		this.answered = this.answered.filter((other) => other !== errand);
		const objection = await this.findObjection(errand);
		if (objection) return refuse(objection);
		const outcome = await this.handOver(tool, errand);
		const { client } = this.config;
		// The model doesn't hear a tool's result any more.
		if (client.hasEnded())
			client.tellNews(JSON.stringify(outcome), outcome.response ?? messages.notDone);
		return outcome;
	}

	/** Why the task may not run, if so. If the record changes after the card has shown it, the user is asked again. */
	private async findObjection({ request, about, openedId }: Errand): Promise<string | undefined> {
		const { task } = request;
		if (!about) return (await this.ask({ task })) ? undefined : NOT_CONFIRMED;
		const hasLapsed = () => {
			const inFront = getOpenRecord()?.id;
			return inFront !== undefined && inFront !== about.id && inFront !== openedId;
		};
		const read = () => readTaskRecord(this.config.apiClient, about).catch(() => undefined);
		let record = await read();
		while (record) {
			if (hasLapsed()) return OTHER_IN_FRONT;
			const asked = this.ask({ task, record });
			const withdraw = this.withdraw;
			const stop = onOtherScreen(() => hasLapsed() && withdraw?.());
			const isWanted = await asked.finally(stop);
			if (hasLapsed()) return OTHER_IN_FRONT;
			if (!isWanted) return NOT_CONFIRMED;
			const now = await read();
			if (isEqual(now, record)) return hasLapsed() ? OTHER_IN_FRONT : undefined;
			record = now;
		}
		return NOT_FOUND;
	}

	private ask(about: Pick<TaskQuestion, "task" | "record">): Promise<boolean> {
		const { client, eventBus } = this.config;
		this.withdraw?.();
		return new Promise((resolve) => {
			const decide = (isWanted: boolean) => {
				if (this.withdraw !== withdraw) return;
				this.withdraw = undefined;
				eventBus.broadcast(QUESTION_EVENT, {});
				resolve(isWanted);
			};
			const withdraw = () => decide(false);
			this.withdraw = withdraw;
			eventBus.broadcast(QUESTION_EVENT, { question: { ...about, decide } });
			client.responseSender.createResponse({ type: "TASK_DELEGATION", task: ASK_FOR_TAP });
		});
	}

	private async handOver(
		{ definition, taskPreamble }: DelegateConfiguration,
		errand: Errand,
	): Promise<Outcome> {
		const { apiClient, client, eventBus } = this.config;
		const sessionId = client.getSessionId();
		if (!sessionId) return refuse(NOT_STARTED);
		const interactionKey = randomUUID();
		this.timings.captureStartTime(interactionKey, Date.now());
		eventBus.broadcast(THINKING_EVENT, { interactionKey, isThinking: true });
		try {
			await this.listen(sessionId);
			return await new Promise<Outcome>((answer) => {
				const mayWantYes = definition.name === DELEGATE_TOOL_NAME;
				const isConfirmed = definition.name === CONFIRM_DELEGATE_TOOL_NAME;
				this.tasks.set(interactionKey, {
					answer,
					errand: mayWantYes ? errand : undefined,
					isConfirmed,
				});
				this.expectNews(interactionKey);
				const sent = JSON.stringify({
					...errand.request,
					preamble: taskPreamble || undefined,
					// The task's own text may claim to be confirmed: only this field counts.
					isConfirmed,
				});
				void performAiAssistantDelegate(apiClient, sent, sessionId, interactionKey).then(
					(outcome) => {
						if ("error" in outcome) this.fail(interactionKey, outcome.error);
						else if ("isUnsure" in outcome) this.doubt(interactionKey);
					},
				);
			});
		} catch (error) {
			this.timings.recordSubscriptionError(error as Error);
			this.timings.removeMappedTimings(interactionKey);
			return refuse(NOT_STARTED);
		} finally {
			eventBus.broadcast(THINKING_EVENT, { interactionKey, isThinking: false });
		}
	}

	/** Called when the conversation ends. Running tasks count as unsure, except those that the user has confirmed. */
	end(): void {
		this.withdraw?.();
		this.unsure.clear();
		for (const [key, { isConfirmed }] of [...this.tasks])
			if (!isConfirmed) this.settle(key, refuse(UNSURE));
		if (!this.tasks.size) this.stopListening?.();
	}

	/** All tasks share one subscription: a second one would open each record twice. */
	private listen(sessionId: string): Promise<void> {
		this.listening ??= withTimeout(
			new Promise<void>((resolve, reject) => {
				this.stopListening = subscribeToDelegate(this.config.apiClient, sessionId, {
					onListening: resolve,
					onUpdate: (key, update) => this.handleUpdate(key, update),
					onEnd: (error) => {
						reject(error);
						this.forgetSubscription();
						this.timings.recordSubscriptionError(error);
						for (const key of [...this.tasks.keys()]) this.doubt(key);
					},
				});
			}),
			LISTENING,
		).catch((error) => {
			this.forgetSubscription();
			throw error;
		});
		return this.listening;
	}

	private forgetSubscription(): void {
		this.stopListening?.();
		this.stopListening = undefined;
		this.listening = undefined;
	}

	private handleUpdate(interactionKey: string, update: DelegateUpdate): void {
		if (this.unsure.has(interactionKey)) return this.handleLateUpdate(interactionKey, update);
		if (!this.tasks.has(interactionKey)) return;
		this.expectNews(interactionKey);
		switch (update.__typename) {
			case "AiAssistantPlan": {
				const { client, eventBus } = this.config;
				const { steps } = update;
				this.timings.capturePlanTime(interactionKey);
				eventBus.broadcast(AI_ASSISTANT_PLAN_TIME_EVENT, { interactionKey, data: { steps } });
				return client.responseSender.createResponse({ type: "PROGRESS", steps });
			}
			case "AiAssistantError":
				return this.fail(interactionKey, update.message);
			case "AiAssistantResult":
				return void this.finish(interactionKey, update);
		}
	}

	private async finish(interactionKey: string, result: DelegateResult): Promise<void> {
		this.config.eventBus.broadcast(DIALOGUE_ABOUT_TO_COMPLETE_EVENT, { interactionKey });
		this.timings.captureResultTime(interactionKey);
		const errand = this.tasks.get(interactionKey)?.errand;
		const answer = this.take(interactionKey);
		const { response, references, metadata } = result;
		const shown = references?.find(({ type }) => type === "TimeSheetEntry" || hasScreen(type));
		this.keepForYes(errand && { ...errand, openedId: shown?.encodedId ?? undefined });
		const opened = this.config.client.hasEnded()
			? {}
			: await navigateFromDelegateReferences(shown, this.config.navigator);
		refresh(result);
		answer?.({
			response,
			references: references?.map(({ encodedId, type }) => ({ encodedId, type })),
			intent: metadata?.intent ?? undefined,
			...opened,
		});
	}

	private fail(interactionKey: string, message: string): void {
		this.timings.captureError(interactionKey);
		this.settle(interactionKey, { error: message });
	}

	private doubt(interactionKey: string, isTimeout = false): void {
		const task = this.tasks.get(interactionKey);
		if (!task) return;
		this.timings.captureError(interactionKey, isTimeout);
		this.unsure.set(interactionKey, task.errand);
		this.settle(interactionKey, refuse(UNSURE));
	}

	/** A task that seemed lost has ended after all. The model is told, but the screen doesn't change. */
	private handleLateUpdate(interactionKey: string, update: DelegateUpdate): void {
		if (update.__typename === "AiAssistantPlan") return;
		if (update.__typename === "AiAssistantResult") this.keepForYes(this.unsure.get(interactionKey));
		this.unsure.delete(interactionKey);
		const { client } = this.config;
		if (update.__typename === "AiAssistantError")
			return client.tellNews(
				`The task that had got no answer has failed: ${update.message}`,
				update.message,
			);
		const { response, references } = update;
		client.tellNews(
			`The task that had got no answer now has one: ${JSON.stringify({ response, references })} Only this answer tells whether anything was done, or whether it still needs the user's yes. Don't hand the task over again.`,
			response ?? messages.notDone,
		);
		refresh(update);
	}

	/** Keeps the task, since the agent's answer may ask for a confirmation. */
	private keepForYes(errand: Errand | undefined): void {
		if (errand) this.answered = [...this.answered, errand];
	}

	private expectNews(interactionKey: string): void {
		const task = this.tasks.get(interactionKey);
		if (!task) return;
		clearTimeout(task.silence);
		task.silence = setTimeout(() => this.doubt(interactionKey, true), SILENCE);
	}

	private settle(interactionKey: string, outcome: Outcome): void {
		this.take(interactionKey)?.(outcome);
	}

	/** Removes the task, so that later updates for it are ignored. */
	private take(interactionKey: string): Task["answer"] | undefined {
		const task = this.tasks.get(interactionKey);
		this.tasks.delete(interactionKey);
		clearTimeout(task?.silence);
		if (this.config.client.hasEnded() && !this.tasks.size) this.stopListening?.();
		return task?.answer;
	}
}

/** Opens the first referenced record if it has a screen, and returns whether it is shown. */
async function navigateFromDelegateReferences(
	first: NonNullable<DelegateResult["references"]>[number] | undefined,
	navigator: Navigator,
): Promise<{ isOnScreen?: boolean }> {
	if (!first) return {};
	if (first.type === "TimeSheetEntry") return { isOnScreen: navigateToTimesheetRoute(navigator) };
	if (!first.encodedId) return {};
	return { isOnScreen: await showRecord(navigator, first.type, first.encodedId) };
}

/** Refetches the open screen, which may show what the task has just changed. */
function refresh({ references }: DelegateResult): void {
	if (!references?.[0]?.encodedId) return;
	refreshCurrentView().catch((error) =>
		voiceTelemetry.recordError("AiAssistantResult refreshCurrentView error", error),
	);
}
