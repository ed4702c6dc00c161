import { useRiskEvaluation } from "@/providers/RiskEvaluation";

/** Tells the device-risk service how a field is filled in; what is typed only where `reportsText` is used. */
export function useRiskTracking(key: string) {
	const { trackFocusChange, trackTextChange } = useRiskEvaluation();
	return {
		reportsFocus: {
			onFocus: () => trackFocusChange(key, true),
			onBlur: () => trackFocusChange(key, false),
		},
		reportsText: { onChangeText: (text?: string) => trackTextChange(key, text ?? "") },
	};
}
