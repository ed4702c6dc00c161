import { setTimeout as wait } from "node:timers/promises";
import type { MutationArguments } from "../../../core/arguments.generated";
import { UserError } from "../../../core/errors";
import { checkRight } from "../../../core/rights";
import type { Context, Fields } from "../../../core/types";
import { answerTo } from "../answers";
import { type AgentTask, findSkill, needsConfirmation, resultWith } from "./agentTasks";

const SHORT_DELAY_MS = 300;
/** How long a task with several steps takes. */
const STEPS_DURATION_MS = 1500;

/** The agent's last message: a question if the task needs a confirmation, or else what came of it. */
function carryOut(task: AgentTask, context: Context): Fields {
	if (needsConfirmation(task))
		return resultWith(`Do you really want this? ${task.task} Confirm it first.`);
	const skill = findSkill(task);
	if (skill) return skill.run(task, context);
	// Any other task is a question.
	return resultWith(answerTo(task.task, context)?.response ?? "I don't know.");
}

/**
 * Works on a task and publishes its progress. A fault for `agent plan` or `agent result` drops or delays that
 * message.
 */
export function runAgentTask(
	{ input, sessionId, interactionKey }: MutationArguments["aiAssistantDelegate"],
	context: Context,
): void {
	const { business } = context;
	const task: AgentTask = JSON.parse(input.task);
	if (!task.task) throw new UserError("task", "There is nothing to do");
	if (/silence/i.test(task.task)) return;

	const publishUpdate = async (kind: "plan" | "result", update: Fields) => {
		const fault = business.takeFault(`agent ${kind}`);
		if (fault?.kind === "delay") await wait(fault.ms ?? 1000, undefined, { ref: false });
		else if (fault) return;
		business.publish("aiAssistant", { sessionId, interactionKey, update });
	};
	const run = async () => {
		await wait(SHORT_DELAY_MS, undefined, { ref: false });
		const { mutation, steps } = findSkill(task) ?? {};
		if (mutation) checkRight(mutation, {}, context);
		const hasSteps = steps && !needsConfirmation(task);
		if (hasSteps) await publishUpdate("plan", { __typename: "AiAssistantPlan", steps });
		await wait(hasSteps ? STEPS_DURATION_MS : SHORT_DELAY_MS, undefined, { ref: false });
		await publishUpdate("result", carryOut(task, context));
	};
	run().catch((error: Error) =>
		publishUpdate("result", { __typename: "AiAssistantError", message: error.message }),
	);
}
