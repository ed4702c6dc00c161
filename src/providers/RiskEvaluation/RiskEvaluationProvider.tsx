import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useState,
} from "react";
import { navigationRef } from "@/navigation/routes/navigationRef";
import { useUserContext } from "@/providers/User";
import { generateNewSardineSessionKey, getSardineSessionKey } from "@/utils/deviceRisk";
import { decodedId } from "@/utils/encodedId";
import { titleCase } from "@/utils/format";
import {
	initializeSardine,
	trackFocusChange,
	trackTextChange,
	updateSardineTracker,
} from "./sardine";

interface RiskEvaluation {
	/** Sent with sign-in and GraphQL requests. */
	sessionKey: string;
	clearRiskEvaluation(): void;
	trackTextChange(fieldId: string, text: string): void;
	trackFocusChange(fieldId: string, focused: boolean): void;
}

const INITIAL_FLOW = "App Open";
const doNothing = () => undefined;

/** The name of the current screen. */
function useScreenFlow(): string {
	const [flow, setFlow] = useState(INITIAL_FLOW);
	useEffect(
		() =>
			navigationRef.addListener("state", () => {
				const name = navigationRef.getCurrentRoute()?.name ?? "current-route-not-found";
				setFlow(titleCase(name));
			}),
		[],
	);
	return flow;
}

function useRiskEvaluationState(): RiskEvaluation {
	const [sessionKey, setSessionKey] = useState(getSardineSessionKey);
	const [isSetUp, setIsSetUp] = useState(false);
	const { id } = useUserContext().user;
	const userIdHash = id ? String(decodedId(id)) : "";
	const flow = useScreenFlow();

	useEffect(() => {
		if (isSetUp) {
			updateSardineTracker({ sessionKey, userIdHash }).catch(doNothing);
			return;
		}
		initializeSardine(sessionKey, userIdHash, INITIAL_FLOW).then(
			({ status }) => setIsSetUp(status),
			doNothing,
		);
	}, [sessionKey, userIdHash, isSetUp]);

	useEffect(() => {
		updateSardineTracker({ flow }).catch(doNothing);
	}, [flow]);

	const clearRiskEvaluation = useCallback(() => setSessionKey(generateNewSardineSessionKey()), []);
	return useMemo(
		() => ({ sessionKey, clearRiskEvaluation, trackTextChange, trackFocusChange }),
		[sessionKey, clearRiskEvaluation],
	);
}

export function createRiskEvaluationContext() {
	const Context = createContext<RiskEvaluation>({
		sessionKey: "",
		clearRiskEvaluation: doNothing,
		trackTextChange: doNothing,
		trackFocusChange: doNothing,
	});
	Context.displayName = "RiskEvaluationContext";

	function RiskEvaluationProvider({ children }: PropsWithChildren) {
		const riskEvaluation = useRiskEvaluationState();
		return <Context value={riskEvaluation}>{children}</Context>;
	}
	return { Context, RiskEvaluationProvider };
}

export const { Context: RiskEvaluationContext, RiskEvaluationProvider } =
	createRiskEvaluationContext();

export const useRiskEvaluation = () => useContext(RiskEvaluationContext);
