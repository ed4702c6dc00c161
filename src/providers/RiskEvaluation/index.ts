export {
	type RiskEvaluation,
	RiskEvaluationContext,
	RiskEvaluationProvider,
	useRiskEvaluation,
} from "./RiskEvaluationProvider";
