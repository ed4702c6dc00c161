import {
	createContext,
	type Dispatch,
	type PropsWithChildren,
	useCallback,
	useContext,
	useMemo,
	useReducer,
	useRef,
	useState,
} from "react";
import { useLazyQueryPromise } from "@/graphql/clients";
import { type Session, SessionContext } from "@/providers/Session";
import { SETUP_WIZARD_STATE_QUERY } from "./query";
import type { AccountWithSetupWizardFragment, SetupWizardStateQuery } from "./query.generated";
import {
	initialState,
	type LocalSetupWizardData,
	type SetupWizardAction,
	type SetupWizardState,
	setupWizardReducer,
} from "./setupWizardReducer";

export const LAST_SUBMITTED_ROUTE_MOBILE = "last_submitted_route_mobile";

interface SetupWizard {
	/** What the service holds; nothing until it has answered. */
	savedAccount: AccountWithSetupWizardFragment | undefined;
	/** The step that was saved last. */
	lastSubmittedRoute: string | undefined;
	setupWizardLoading: boolean;
	setupWizardData: LocalSetupWizardData;
	/** Always asks the service, and rejects when it doesn't answer. */
	fetchSetupWizard(): Promise<SetupWizardStateQuery>;
	/** Takes over what a step's save answered. */
	keepSavedAccount(account: AccountWithSetupWizardFragment): void;
	/** The wizard never opens again, on this phone's next start either. */
	markSetupWizardCompleted(): void;
}

/** A session from before there was a wizard doesn't say. */
const isCompletedIn = (session: Session | undefined) =>
	session ? (session.setupWizardCompleted ?? true) : false;

/** The first frame already shows the wizard or the tabs. */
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

	/** Follows the written session too, whoever wrote it. */
	function SetupWizardProvider({ children }: PropsWithChildren) {
		const { session, writeSession } = useContext(SessionContext);
		const [state, dispatch] = useReducer(setupWizardReducer, session, initialize);
		const { shouldShowNotificationPrompt, localSetupWizardData } = state;
		const setupWizardCompleted = state.setupWizardCompleted || isCompletedIn(session);
		const value = useMemo(
			() => ({ ...state, setupWizardCompleted }),
			[state, setupWizardCompleted],
		);

		const query = useLazyQueryPromise(() => SETUP_WIZARD_STATE_QUERY);
		const [savedAccount, keepSavedAccount] = useState<AccountWithSetupWizardFragment>();
		const [setupWizardLoading, setLoading] = useState(false);
		/** Somebody else may have signed in before an answer arrives. */
		const newest = useRef(0);
		const fetchSetupWizard = useCallback(async () => {
			const own = ++newest.current;
			setLoading(true);
			try {
				const { data } = await query(undefined, { fetchPolicy: "no-cache" });
				if (!data) throw new Error("Setup wizard fetch failed");
				if (own === newest.current) keepSavedAccount(data.account);
				return data;
			} finally {
				if (own === newest.current) setLoading(false);
			}
		}, [query]);

		const markSetupWizardCompleted = useCallback(() => {
			dispatch({ type: "SETUP_WIZARD_COMPLETE", payload: { shouldShowNotificationPrompt } });
			if (session) void writeSession({ ...session, setupWizardCompleted: true });
		}, [session, writeSession, shouldShowNotificationPrompt]);

		const wizard = useMemo(
			() => ({
				savedAccount,
				lastSubmittedRoute: savedAccount?.setupWizard?.questionsAndAnswers.find(
					({ question }) => question === LAST_SUBMITTED_ROUTE_MOBILE,
				)?.answer,
				setupWizardLoading,
				setupWizardData: localSetupWizardData,
				fetchSetupWizard,
				keepSavedAccount,
				markSetupWizardCompleted,
			}),
			[
				savedAccount,
				setupWizardLoading,
				localSetupWizardData,
				fetchSetupWizard,
				markSetupWizardCompleted,
			],
		);
		return (
			<DispatchContext value={dispatch}>
				<StateContext value={value}>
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
