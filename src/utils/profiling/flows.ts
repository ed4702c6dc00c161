import { useEffect } from "react";
import { settings } from "@/platform/settings";
import { pause } from "@/utils/pause";
import { type Mark, report } from "./reporters";

interface FlowOptions {
	/** A flow whose next step takes longer is dropped. In milliseconds. */
	timeoutDuration: number;
}
interface Timer {
	handle: ReturnType<typeof setTimeout>;
	options: FlowOptions;
}

const START = "START";
const REPORT_DELAY_MS = 10;

/** Kept here, because the phone's performance timeline returns marks without the step's name. */
const marks = new Map<string, Mark[]>();
const timers = new Map<string, Timer>();

const isDisabled = () => settings.FLOW_PROFILING_ENABLED !== "true";

function clearMarks(flow: string) {
	marks.delete(flow);
	performance.clearMarks(flow);
}

function restartTimeout(flow: string, options: FlowOptions) {
	clearTimeout(timers.get(flow)?.handle);
	const handle = setTimeout(() => {
		timers.delete(flow);
		clearMarks(flow);
	}, options.timeoutDuration);
	timers.set(flow, { handle, options });
}

function addMark(flow: string, stepName: string) {
	const startTime = performance.now();
	performance.mark(flow, { startTime, detail: { stepName } });
	marks.set(flow, [...(marks.get(flow) ?? []), { stepName, startTime }]);
}

export const hasStarted = (flow: string): boolean => marks.get(flow)?.[0]?.stepName === START;

/** Starts timing something that the user waits for. `profileFlow` adds steps, `logFlowIf` reports them. */
export function startProfilingFlow(flow: string, options: FlowOptions = { timeoutDuration: 3000 }) {
	if (isDisabled()) return;
	restartTimeout(flow, options);
	clearMarks(flow);
	addMark(flow, START);
}

/** Records a step and restarts the flow's timeout. */
export function profileFlow(flow: string, stepName: string): void {
	if (isDisabled()) return;
	addMark(flow, stepName);
	const timer = timers.get(flow);
	if (timer) restartTimeout(flow, timer.options);
}

/** Reports the flow's steps, if it was started and hasn't timed out. */
export async function logFlowIf(condition: boolean, flow: string): Promise<void> {
	if (isDisabled() || !condition || !hasStarted(flow)) return;
	const steps = marks.get(flow) ?? [];
	await pause(REPORT_DELAY_MS);
	report(flow, steps);
}

export function cancelProfilingFlows(...flows: string[]): void {
	if (isDisabled()) return;
	flows.forEach(clearMarks);
}

/** Records a step of one or several flows after every render of the component. */
export function useProfileFlow({
	flowName,
	stepName,
	logFlow = false,
	clear = false,
}: {
	flowName: string | string[];
	stepName: string;
	logFlow?: boolean;
	clear?: boolean;
}): void {
	useEffect(() => {
		if (isDisabled()) return;
		for (const flow of [flowName].flat()) {
			profileFlow(flow, stepName);
			void logFlowIf(logFlow, flow);
			if (clear) clearMarks(flow);
		}
	});
}
