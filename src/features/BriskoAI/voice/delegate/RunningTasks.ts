import type { TaskRequest } from "./TaskConfirmation";

/** What the model is told of a task. */
export interface TaskOutcome {
	/** The agent's own words. */
	response?: string | null;
	[detail: string]: unknown;
}

export interface RunningTask {
	/** Set if the agent's answer may ask for a confirmation. */
	confirmableRequest?: TaskRequest;
	/** The user has allowed it by a tap, so it goes on when the conversation ends. */
	isConfirmed: boolean;
	/** Tells the model the outcome. */
	resolveOutcome(outcome: TaskOutcome): void;
}

/** A task without an update for this long may have been lost. */
const TASK_SILENCE_TIMEOUT_MS = 60_000;

/** The tasks whose outcome the model waits for, by interaction key. */
export class RunningTasks {
	private readonly tasks = new Map<string, RunningTask>();
	private readonly silenceTimers = new Map<string, ReturnType<typeof setTimeout>>();

	constructor(private readonly onSilence: (interactionKey: string) => void) {}

	isEmpty(): boolean {
		return this.tasks.size === 0;
	}

	get(interactionKey: string): RunningTask | undefined {
		return this.tasks.get(interactionKey);
	}

	/** A copy, so that tasks can be removed meanwhile. */
	getEntries(): [interactionKey: string, task: RunningTask][] {
		return [...this.tasks];
	}

	add(interactionKey: string, task: RunningTask): void {
		this.tasks.set(interactionKey, task);
		this.restartSilenceTimer(interactionKey);
	}

	/** Called for each update of a running task. */
	restartSilenceTimer(interactionKey: string): void {
		clearTimeout(this.silenceTimers.get(interactionKey));
		const silenceTimer = setTimeout(() => this.onSilence(interactionKey), TASK_SILENCE_TIMEOUT_MS);
		this.silenceTimers.set(interactionKey, silenceTimer);
	}

	remove(interactionKey: string): RunningTask | undefined {
		const task = this.tasks.get(interactionKey);
		this.tasks.delete(interactionKey);
		clearTimeout(this.silenceTimers.get(interactionKey));
		this.silenceTimers.delete(interactionKey);
		return task;
	}
}
