import { useEffect, useLayoutEffect } from "react";
import { recordLog } from "@/utils/logging";

export const APP_READY_MARK = "appReady";
export const STARTUP_PREFIX = "startup_timing_";
export const STARTUP_LOG_MESSAGE = "Mobile startup timing";

const PHASES = [
	["native_init", "nativeLaunchStart", "nativeLaunchEnd"],
	["native_to_bundle", "nativeLaunchEnd", "runJsBundleStart"],
	["js_bundle", "runJsBundleStart", "runJsBundleEnd"],
	["bundle_to_content", "runJsBundleEnd", "contentAppeared"],
	["content_to_app_ready", "contentAppeared", APP_READY_MARK],
] as const;

type MarkName = (typeof PHASES)[number][1 | 2];
type Marks = Partial<Record<MarkName, number | null>>;

const own: Marks = {};
let isReported = false;
let onReady: (() => void) | undefined;

/** What the phone recorded before the app's script ran; browsers don't provide it. */
function nativeMarks(): Marks {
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
	if (own.appReady !== undefined) return;
	own.appReady = performance.now();
	performance.mark(APP_READY_MARK, { startTime: own.appReady });
	onReady?.();
}

const between = (from?: number | null, to?: number | null) =>
	from == null || to == null ? undefined : Math.round((to - from) * 100) / 100;

/** One log line for the whole start, and one for each of its phases. */
export function startupReport(marks: Marks, launchId: string): Record<string, unknown>[] {
	const phases = PHASES.map(([name, from, to]) => ({ name, ms: between(marks[from], marks[to]) }));
	const id = { [`${STARTUP_PREFIX}id`]: launchId };
	return [
		{
			...id,
			...Object.fromEntries(phases.map(({ name, ms }) => [`${STARTUP_PREFIX}${name}_ms`, ms])),
			[`${STARTUP_PREFIX}total_tti_ms`]: between(marks.nativeLaunchStart, marks.appReady),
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
		own.contentAppeared ??= performance.now();
	}, []);
	useEffect(() => {
		const report = () => {
			if (isReported) return;
			isReported = true;
			const launchId = `${Date.now()}-${Math.random().toString(16).slice(2)}`;
			for (const line of startupReport({ ...nativeMarks(), ...own }, launchId)) {
				recordLog(STARTUP_LOG_MESSAGE, line);
			}
		};
		if (own.appReady !== undefined) report();
		else onReady = report;
		return () => {
			onReady = undefined;
		};
	}, []);
}
