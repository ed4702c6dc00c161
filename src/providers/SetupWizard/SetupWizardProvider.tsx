import {
	createContext,
	type Dispatch,
	type PropsWithChildren,
	useCallback,
	useContext,
	useMemo,
	useReducer,
} from "react";
import { type Session, SessionContext } from "@/providers/Session";
import type { AccountWithSetupWizardFragment, SetupWizardStateQuery } from "./query.generated";
import {
	initialState,
	type LocalSetupWizardData,
	type SetupWizardAction,
	type SetupWizardState,
	setupWizardReducer,
} from "./setupWizardReducer";
import { useSavedSetupWizard } from "./useSavedSetupWizard";

export const LAST_SUBMITTED_ROUTE_MOBILE = "last_submitted_route_mobile";

interface SetupWizard {
	/** The service's data. Undefined until it has responded. */
	savedAccount: AccountWithSetupWizardFragment | undefined;
	/** The step that was saved last. */
	lastSubmittedRoute: string | undefined;
	setupWizardLoading: boolean;
	setupWizardData: LocalSetupWizardData;
	/** Always fetches from the service. Rejects if that fails. */
	fetchSetupWizard(): Promise<SetupWizardStateQuery>;
	/** Updates `savedAccount` with a step's saved answers. */
	keepSavedAccount(account: AccountWithSetupWizardFragment): void;
	/** Closes the wizard for good, also after restarts. */
	markSetupWizardCompleted(): void;
}

/** Sessions stored before the wizard existed lack this value, and count as completed. */
const isCompletedIn = (session: Session | undefined) =>
	session ? (session.setupWizardCompleted ?? true) : false;

/** Initialised synchronously, so that the first frame shows either the wizard or the tabs. */
const initialize = (session: Session | undefined): SetupWizardState =>
	setupWizardReducer(initialState, {
		type: "INITIALIZE_SETUP_WIZARD",
		payload: { setupWizardCompleted: isCompletedIn(session) },
	});

export function createSetupWizardContext() {
	const StateContext = createContext(initialState);
	StateContext.displayName = "SetupWizardStateContext";
	const DispatchContext = createContext<Dispatch<SetupWizardAction>>(() => undefined);
	DispatchContext.displayName = "SetupWizardDispatchContext";
	const WizardContext = createContext<SetupWizard>({
		savedAccount: undefined,
		lastSubmittedRoute: undefined,
		setupWizardLoading: false,
		setupWizardData: {},
		fetchSetupWizard: () => Promise.reject(new Error("There is no setup wizard here")),
		keepSavedAccount: () => undefined,
		markSetupWizardCompleted: () => undefined,
	});
	WizardContext.displayName = "SetupWizardContext";

	/** Provides the wizard's state. It also follows changes that others make to the session. */
	function SetupWizardProvider({ children }: PropsWithChildren) {
		const { session, writeSession } = useContext(SessionContext);
		const [state, dispatch] = useReducer(setupWizardReducer, session, initialize);
		const { shouldShowNotificationPrompt, localSetupWizardData } = state;
		const setupWizardCompleted = state.setupWizardCompleted || isCompletedIn(session);
		const wizardState = useMemo(
			() => ({ ...state, setupWizardCompleted }),
			[state, setupWizardCompleted],
		);

		const { savedAccount, setSavedAccount, isLoading, fetchSetupWizard } = useSavedSetupWizard();

		const markSetupWizardCompleted = useCallback(() => {
			dispatch({ type: "SETUP_WIZARD_COMPLETE", payload: { shouldShowNotificationPrompt } });
			if (session) void writeSession({ ...session, setupWizardCompleted: true });
		}, [session, writeSession, shouldShowNotificationPrompt]);

		const lastSubmittedRoute = savedAccount?.setupWizard?.questionsAndAnswers.find(
			({ question }) => question === LAST_SUBMITTED_ROUTE_MOBILE,
		)?.answer;
		const wizard = useMemo(
			() => ({
				savedAccount,
				lastSubmittedRoute,
				setupWizardLoading: isLoading,
				setupWizardData: localSetupWizardData,
				fetchSetupWizard,
				keepSavedAccount: setSavedAccount,
				markSetupWizardCompleted,
			}),
			[
				savedAccount,
				lastSubmittedRoute,
				isLoading,
				localSetupWizardData,
				fetchSetupWizard,
				setSavedAccount,
				markSetupWizardCompleted,
			],
		);
		return (
			<DispatchContext value={dispatch}>
				<StateContext value={wizardState}>
					<WizardContext value={wizard}>{children}</WizardContext>
				</StateContext>
			</DispatchContext>
		);
	}

	return {
		SetupWizardProvider,
		useSetupWizardState: () => useContext(StateContext),
		useSetupWizardDispatch: () => useContext(DispatchContext),
		useSetupWizardContext: () => useContext(WizardContext),
	};
}

export const {
	SetupWizardProvider,
	useSetupWizardState,
	useSetupWizardDispatch,
	useSetupWizardContext,
} = createSetupWizardContext();
