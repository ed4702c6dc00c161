import { createContext, type PropsWithChildren, useContext } from "react";

export interface RiskEvaluation {
	/** Goes with sign-in and GraphQL requests; empty while there is none. */
	sessionKey: string;
	clearRiskEvaluation(): void;
	trackTextChange(fieldId: string, text: string): void;
	trackFocusChange(fieldId: string, focused: boolean): void;
}

export const RiskEvaluationContext = createContext<RiskEvaluation>({
	sessionKey: "",
	clearRiskEvaluation: () => undefined,
	trackTextChange: () => undefined,
	trackFocusChange: () => undefined,
});
RiskEvaluationContext.displayName = "RiskEvaluationContext";

export const useRiskEvaluation = () => useContext(RiskEvaluationContext);

/** The device-risk session; so far it only renders the app. */
export function RiskEvaluationProvider({ children }: PropsWithChildren) {
	return children;
}
