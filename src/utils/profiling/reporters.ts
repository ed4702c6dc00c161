import { settings } from "@/platform/settings";
import { print } from "@/platform/telemetry";
import { recordProfilingResults } from "@/utils/logging";

export interface Mark {
	stepName: string;
	/** In milliseconds on the clock of `performance.now()`. */
	startTime: number;
}

interface Reporter {
	name: string;
	report(flow: string, marks: readonly Mark[]): void;
}

const reporters = new Map<string, Reporter>();

/** Replaces a reporter with the same name. */
export function addReporter(reporter: Reporter): void {
	reporters.set(reporter.name, reporter);
}

export function report(flow: string, marks: readonly Mark[]): void {
	for (const reporter of reporters.values()) reporter.report(flow, marks);
}

export const TelemetryReporter: Reporter = { name: "telemetry", report: recordProfilingResults };

export const PrettyConsoleLogReporter: Reporter = {
	name: "console",
	report(flow, marks) {
		const start = marks[0]?.startTime ?? 0;
		for (const { stepName, startTime } of marks) {
			print(`${flow} - ${stepName} - ${Math.round(startTime - start)}ms`);
		}
	},
};

export function initializePerformanceProfiling(): void {
	addReporter(TelemetryReporter);
	if (settings.FLOW_PROFILING_CONSOLE_REPORTER_ENABLED === "true") {
		addReporter(PrettyConsoleLogReporter);
	}
}
