import { useRiskEvaluation } from "@/providers/RiskEvaluation";

/** Reports to the device-risk service how a field is filled in. The text itself is reported only with `textHandlers`. */
export function useRiskTracking(key: string) {
	const { trackFocusChange, trackTextChange } = useRiskEvaluation();
	return {
		focusHandlers: {
			onFocus: () => trackFocusChange(key, true),
			onBlur: () => trackFocusChange(key, false),
		},
		textHandlers: { onChangeText: (text?: string) => trackTextChange(key, text ?? "") },
	};
}
