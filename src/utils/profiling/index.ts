export {
	cancelProfilingFlows,
	hasStarted,
	logFlowIf,
	profileFlow,
	startProfilingFlow,
	useProfileFlow,
} from "./flows";
export { isE2E } from "./isE2E";
export {
	addReporter,
	initializePerformanceProfiling,
	PrettyConsoleLogReporter,
	TelemetryReporter,
} from "./reporters";
export { APP_READY_MARK, markAppReady, useStartupTelemetry } from "./startup";
