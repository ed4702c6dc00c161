import { outside } from "@/platform/outside";
import { settings } from "@/platform/settings";
import {
	addReporter,
	initializePerformanceProfiling,
	logFlowIf,
	profileFlow,
	startProfilingFlow,
} from "./index";
import { startupReport } from "./startup";

const report = jest.fn();
const steps = () =>
	report.mock.calls.map(([, marks]) => marks.map((mark: { stepName: string }) => mark.stepName));

beforeEach(() => {
	jest.useFakeTimers();
	report.mockClear();
	settings.FLOW_PROFILING_ENABLED = "true";
	addReporter({ name: "test", report });
});
afterEach(() => jest.useRealTimers());

test("each step restarts the flow's timeout, and a step that takes too long drops the flow", async () => {
	startProfilingFlow("search");
	jest.advanceTimersByTime(2000);
	profileFlow("search", "loaded");
	jest.advanceTimersByTime(2000);
	void logFlowIf(true, "search");
	await jest.advanceTimersByTimeAsync(10);
	expect(steps()).toEqual([["START", "loaded"]]);

	jest.advanceTimersByTime(3000);
	void logFlowIf(true, "search");
	await jest.advanceTimersByTimeAsync(10);
	expect(report).toHaveBeenCalledTimes(1);
});

test("a restarted flow forgets its first run and that run's timeout", async () => {
	startProfilingFlow("search");
	profileFlow("search", "old");
	jest.advanceTimersByTime(2900);
	startProfilingFlow("search");
	jest.advanceTimersByTime(200);
	void logFlowIf(true, "search");
	await jest.advanceTimersByTimeAsync(10);
	expect(steps()).toEqual([["START"]]);
});

test("nothing is recorded unless profiling is switched on", async () => {
	settings.FLOW_PROFILING_ENABLED = "";
	startProfilingFlow("quiet");
	await logFlowIf(true, "quiet");
	expect(report).not.toHaveBeenCalled();
});

test("the log gets each step's milliseconds", async () => {
	initializePerformanceProfiling();
	outside.reset();
	startProfilingFlow("visit");
	void logFlowIf(true, "visit");
	await jest.advanceTimersByTimeAsync(10);
	expect(outside.reported("event")).toMatchObject([
		{ name: "visit", details: { milliseconds: { START: 0 } } },
	]);
});

test("the start is reported as a whole and by the phases that the phone has recorded", () => {
	const [whole, ...phases] = startupReport(
		{ nativeLaunchStart: 100.123, nativeLaunchEnd: 250.456, contentAppeared: 900, appReady: 950 },
		"1-a",
	);
	expect(whole).toEqual({
		startup_timing_id: "1-a",
		startup_timing_native_init_ms: 150.33,
		startup_timing_native_to_bundle_ms: undefined,
		startup_timing_js_bundle_ms: undefined,
		startup_timing_bundle_to_content_ms: undefined,
		startup_timing_content_to_app_ready_ms: 50,
		startup_timing_total_tti_ms: 849.88,
	});
	expect(phases.map((phase) => [phase.startup_phase, phase.startup_phase_ms])).toEqual([
		["native_init", 150.33],
		["content_to_app_ready", 50],
	]);
});
