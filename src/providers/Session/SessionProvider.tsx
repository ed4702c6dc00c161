import equal from "fast-deep-equal";
import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useMemo,
	useRef,
	useState,
} from "react";
import { clearUser, recordError } from "@/utils/logging";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";

/** The user who is signed in on this phone. */
export interface Session {
	/** The decimal id, not the encoded one. */
	accountId: string;
	/** The decimal id, not the encoded one. */
	userId: string;
	userUUID: string;
	admin: boolean;
	/** The user's identity for the support chat. */
	userHash: string;
	canViewFlattenedNav: boolean;
	setupWizardCompleted: boolean;
}

interface SessionState {
	/** Undefined if no user is signed in. */
	session: Session | undefined;
	writeSession(session: Session): Promise<void>;
	clearSession(): Promise<void>;
}

export function useSession(): SessionState {
	// Read synchronously, so that the first frame already shows the user's tabs.
	const [session, setSession] = useState(
		() => storage.readObject<Session>(SESSION_STORAGE_KEY) ?? undefined,
	);
	const latestSession = useRef(session);

	const updateSession = useCallback((newSession: Session | undefined) => {
		latestSession.current = newSession;
		setSession(newSession);
	}, []);

	const writeSession = useCallback(
		async (newSession: Session) => {
			if (equal(newSession, latestSession.current)) return;
			try {
				storage.write(SESSION_STORAGE_KEY, newSession);
				updateSession(newSession);
			} catch (error) {
				recordError(error);
			}
		},
		[updateSession],
	);

	const clearSession = useCallback(async () => {
		updateSession(undefined);
		try {
			clearUser();
			storage.remove(SESSION_STORAGE_KEY);
		} catch {
			// The user is signed out in the UI in any case.
		}
	}, [updateSession]);

	return useMemo(
		() => ({ session, writeSession, clearSession }),
		[session, writeSession, clearSession],
	);
}

export function createSessionContext() {
	const Context = createContext<SessionState>({
		session: undefined,
		writeSession: async () => undefined,
		clearSession: async () => undefined,
	});
	Context.displayName = "SessionContext";

	function SessionProvider({ children }: PropsWithChildren) {
		const sessionState = useSession();
		return <Context value={sessionState}>{children}</Context>;
	}
	return { SessionContext: Context, SessionProvider };
}

export const { SessionContext, SessionProvider } = createSessionContext();

/** Whether a user has been signed in since the app's start. Until then, nothing can be waiting to be sent. */
export function useHadSession(): boolean {
	const isSignedIn = useContext(SessionContext).session !== undefined;
	const [hadSession, setHadSession] = useState(isSignedIn);
	if (isSignedIn && !hadSession) setHadSession(true);
	return hadSession;
}
