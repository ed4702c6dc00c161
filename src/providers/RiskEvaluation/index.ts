export {
	createRiskEvaluationContext,
	RiskEvaluationContext,
	RiskEvaluationProvider,
	useRiskEvaluation,
} from "./RiskEvaluationProvider";
export {
	initializeSardine,
	trackFocusChange,
	trackTextChange,
	updateSardineTracker,
} from "./sardine";
