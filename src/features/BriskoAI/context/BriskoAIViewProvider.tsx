import { type PropsWithChildren, useMemo, useRef, useState } from "react";
import { AiAssistantConversationIntent } from "@/graphql/enums";
import { useVoiceAIEligibility } from "@/hooks/useVoiceAIEligibility";
import {
	type BriskoAIView,
	BriskoAIViewContext,
	defaultBriskoAIView,
	type Modality,
	type ModalityUpdate,
} from "@/providers/BriskoAIView";
import { useUserContext } from "@/providers/User";
import { MODALITY_STORAGE_KEY, storage, storeOptional } from "@/utils/storage";

const isModality = (text: string | undefined): text is Modality =>
	text === "VOICE" || text === "TEXT";

type State = Pick<BriskoAIView, "isActive" | "modality" | "modalityTransitionReason" | "intent">;

/**
 * Stores the modality on the phone, and returns the state with it. Switching to voice keeps the last
 * `modalityTransitionReason`; switching to text replaces it.
 */
function storeModality(state: State, update: ModalityUpdate): State {
	storeOptional(MODALITY_STORAGE_KEY, update.modality);
	const { modality, modalityTransitionReason } = update;
	return modality === "TEXT"
		? { ...state, modality, modalityTransitionReason }
		: { ...state, modality };
}

const closedState = { isActive: false, intent: AiAssistantConversationIntent.BUSINESS_COACHING };

/**
 * Provides the assistant's state. It is always mounted, and only its value changes at sign-in: adding or
 * removing a provider above the whole app would remount the app.
 */
export function BriskoAIViewProvider({ children }: PropsWithChildren) {
	const { id } = useUserContext().user;
	const { eligibleToUseVoiceAI } = useVoiceAIEligibility();
	const getInitialState = (): State & { userId?: string } => {
		const storedModality = storage.readString(MODALITY_STORAGE_KEY);
		const defaultModality = eligibleToUseVoiceAI ? "VOICE" : "TEXT";
		return {
			...closedState,
			userId: id,
			modality: isModality(storedModality) ? storedModality : defaultModality,
		};
	};
	const [state, setState] = useState(getInitialState);
	if (state.userId !== id) setState(getInitialState());

	/** Each change also writes it at once, since a second change may come before the next render. */
	const latestStateRef = useRef<State>(state);
	latestStateRef.current = state;
	const setters = useMemo(() => {
		const updateState = (newState: State) => {
			latestStateRef.current = newState;
			setState(({ userId }) => ({ ...newState, userId }));
		};
		const setModality: BriskoAIView["setModality"] = (updateOrFunction) => {
			const currentState = latestStateRef.current;
			const update =
				typeof updateOrFunction === "function"
					? updateOrFunction(currentState.modality)
					: updateOrFunction;
			updateState(storeModality(currentState, update));
		};
		const setActiveState: BriskoAIView["setActiveState"] = (request) => {
			const currentState = latestStateRef.current;
			const { modality, modalityTransitionReason } = currentState;
			if (!request.active) {
				updateState({ ...storeModality(currentState, { modality }), ...closedState });
				return;
			}
			const update = request.modalityUpdate ?? { modality, modalityTransitionReason };
			const newState = storeModality(currentState, update);
			updateState({ ...newState, isActive: true, intent: request.intent });
		};
		return { setModality, setActiveState };
	}, []);

	const value = useMemo(() => {
		if (!id) return defaultBriskoAIView;
		const { isActive, modality, modalityTransitionReason, intent } = state;
		return { isActive, modality, modalityTransitionReason, intent, ...setters };
	}, [id, state, setters]);
	return <BriskoAIViewContext value={value}>{children}</BriskoAIViewContext>;
}
