export {
	cancelProfilingFlows,
	hasStarted,
	logFlowIf,
	profileFlow,
	startProfilingFlow,
	useProfileFlow,
} from "./flows";
export {
	addReporter,
	initializePerformanceProfiling,
	type Mark,
	PrettyConsoleLogReporter,
	type Reporter,
	TelemetryReporter,
} from "./reporters";
export { APP_READY_MARK, markAppReady, useStartupTelemetry } from "./startup";
