import {
	createContext,
	type Dispatch,
	type PropsWithChildren,
	useContext,
	useMemo,
	useReducer,
} from "react";
import { SessionContext } from "@/providers/Session";

export interface SetupWizardState {
	/** The account's owner has answered the questions that follow a sign-up. */
	setupWizardCompleted: boolean;
	/** He is still to be asked whether the app may show notices. */
	shouldShowNotificationPrompt: boolean;
}

export type SetupWizardAction =
	{ type: "LOGIN_SUCCESS"; payload: SetupWizardState } | { type: "CLEAR_SETUP_WIZARD" };

const nobody: SetupWizardState = {
	setupWizardCompleted: false,
	shouldShowNotificationPrompt: false,
};

export const setupWizardReducer = (
	state: SetupWizardState,
	action: SetupWizardAction,
): SetupWizardState =>
	action.type === "LOGIN_SUCCESS" ? action.payload : { ...state, setupWizardCompleted: false };

interface SetupWizard {
	fetchSetupWizard(): Promise<{ account: { setupWizard?: { completed?: boolean } | null } }>;
}

const StateContext = createContext(nobody);
StateContext.displayName = "SetupWizardStateContext";
const DispatchContext = createContext<Dispatch<SetupWizardAction>>(() => undefined);
DispatchContext.displayName = "SetupWizardDispatchContext";

/** Until there is a wizard, every account has been through it. */
const wizard: SetupWizard = {
	fetchSetupWizard: async () => ({ account: { setupWizard: { completed: true } } }),
};

/** Follows the written session, whoever wrote it, and so is right after a restart too. */
export function SetupWizardProvider({ children }: PropsWithChildren) {
	const { session } = useContext(SessionContext);
	const [state, dispatch] = useReducer(setupWizardReducer, nobody);
	// A session from before there was a wizard doesn't say.
	const setupWizardCompleted = session
		? (session.setupWizardCompleted ?? true)
		: state.setupWizardCompleted;
	const value = useMemo(() => ({ ...state, setupWizardCompleted }), [state, setupWizardCompleted]);
	return (
		<DispatchContext value={dispatch}>
			<StateContext value={value}>{children}</StateContext>
		</DispatchContext>
	);
}

export const useSetupWizardState = () => useContext(StateContext);
export const useSetupWizardDispatch = () => useContext(DispatchContext);
export const useSetupWizardContext = () => wizard;
