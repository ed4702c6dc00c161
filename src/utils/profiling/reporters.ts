import { settings } from "@/platform/settings";
import { print } from "@/platform/telemetry";
import { recordProfilingResults } from "@/utils/logging";

export interface Mark {
	stepName: string;
	/** Milliseconds on the app's own clock. */
	startTime: number;
}

interface Reporter {
	name: string;
	report(flow: string, marks: readonly Mark[]): void;
}

const reporters = new Map<string, Reporter>();

/** A second reporter of the same name takes the place of the first. */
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
