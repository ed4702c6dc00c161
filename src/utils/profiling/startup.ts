import { useEffect, useLayoutEffect } from "react";
import { recordLog } from "@/utils/logging";

export const APP_READY_MARK = "appReady";
export const STARTUP_PREFIX = "startup_timing_";
export const STARTUP_LOG_MESSAGE = "Mobile startup timing";

const PHASES = [
	{ name: "native_init", from: "nativeLaunchStart", to: "nativeLaunchEnd" },
	{ name: "native_to_bundle", from: "nativeLaunchEnd", to: "runJsBundleStart" },
	{ name: "js_bundle", from: "runJsBundleStart", to: "runJsBundleEnd" },
	{ name: "bundle_to_content", from: "runJsBundleEnd", to: "contentAppeared" },
	{ name: "content_to_app_ready", from: "contentAppeared", to: APP_READY_MARK },
] as const;

type MarkName = (typeof PHASES)[number]["from" | "to"];
type Marks = Partial<Record<MarkName, number | null>>;

/** What the app's script has recorded. */
const scriptMarks: Marks = {};
let isReported = false;
let onAppReady: (() => void) | undefined;

/** What the phone recorded before the app's script ran; browsers don't provide it. */
function readNativeMarks(): Marks {
	const timing = (performance as { rnStartupTiming?: Record<string, number | null> })
		.rnStartupTiming;
	return {
		nativeLaunchStart: timing?.startTime,
		nativeLaunchEnd: timing?.initializeRuntimeStart,
		runJsBundleStart: timing?.executeJavaScriptBundleEntryPointStart,
		runJsBundleEnd: timing?.endTime,
	};
}

/** Marks the first screen as ready to use. Only the first call of a launch counts. */
export function markAppReady(): void {
	if (scriptMarks.appReady !== undefined) return;
	scriptMarks.appReady = performance.now();
	performance.mark(APP_READY_MARK, { startTime: scriptMarks.appReady });
	onAppReady?.();
}

/** In milliseconds, with two decimals. */
function getDuration(from?: number | null, to?: number | null): number | undefined {
	if (from == null || to == null) return undefined;
	return Math.round((to - from) * 100) / 100;
}

/** One log line for the whole start, and one for each of its phases. */
export function startupReport(marks: Marks, launchId: string): Record<string, unknown>[] {
	const phases = PHASES.map(({ name, from, to }) => ({
		name,
		ms: getDuration(marks[from], marks[to]),
	}));
	const id = { [`${STARTUP_PREFIX}id`]: launchId };
	return [
		{
			...id,
			...Object.fromEntries(phases.map(({ name, ms }) => [`${STARTUP_PREFIX}${name}_ms`, ms])),
			[`${STARTUP_PREFIX}total_tti_ms`]: getDuration(marks.nativeLaunchStart, marks.appReady),
		},
		...phases
			.filter(({ ms }) => ms !== undefined)
			.map(({ name, ms }) => ({ ...id, startup_phase: name, startup_phase_ms: ms })),
	];
}

/** Used by the root component. Reports the start once per launch, when the first screen is ready. */
export function useStartupTelemetry(): void {
	// A layout effect runs before the effects in which screens report that they are ready.
	useLayoutEffect(() => {
		scriptMarks.contentAppeared ??= performance.now();
	}, []);
	useEffect(() => {
		const report = () => {
			if (isReported) return;
			isReported = true;
			const launchId = `${Date.now()}-${Math.random().toString(16).slice(2)}`;
			for (const line of startupReport({ ...readNativeMarks(), ...scriptMarks }, launchId)) {
				recordLog(STARTUP_LOG_MESSAGE, line);
			}
		};
		if (scriptMarks.appReady !== undefined) report();
		else onAppReady = report;
		return () => {
			onAppReady = undefined;
		};
	}, []);
}
