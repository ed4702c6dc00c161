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

/** Who is signed in on this phone. */
export interface Session {
	/** Decimal text, not the encoded id. */
	accountId: string;
	/** Decimal text, not the encoded id. */
	userId: string;
	userUUID: string;
	admin: boolean;
	/** The person's identity for the support chat. */
	userHash: string;
	canViewFlattenedNav: boolean;
	setupWizardCompleted: boolean;
}

interface SessionState {
	/** Absent when nobody is signed in. */
	session: Session | undefined;
	writeSession(session: Session): Promise<void>;
	clearSession(): Promise<void>;
}

export function useSession(): SessionState {
	// The first frame shows the person's tabs.
	const [session, setSession] = useState(
		() => storage.readObject<Session>(SESSION_STORAGE_KEY) ?? undefined,
	);
	const current = useRef(session);

	const show = useCallback((next: Session | undefined) => {
		current.current = next;
		setSession(next);
	}, []);

	const writeSession = useCallback(
		async (next: Session) => {
			if (equal(next, current.current)) return;
			try {
				storage.write(SESSION_STORAGE_KEY, next);
				show(next);
			} catch (error) {
				recordError(error);
			}
		},
		[show],
	);

	const clearSession = useCallback(async () => {
		show(undefined);
		try {
			clearUser();
			storage.remove(SESSION_STORAGE_KEY);
		} catch {
			// The person is signed out on screen in any case.
		}
	}, [show]);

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
		return <Context value={useSession()}>{children}</Context>;
	}
	return { SessionContext: Context, SessionProvider };
}

export const { SessionContext, SessionProvider } = createSessionContext();

/** Whether somebody has been signed in since the app started: until then, nothing can wait to be sent. */
export function useHadSession(): boolean {
	const isSignedIn = useContext(SessionContext).session !== undefined;
	const [hadSession, setHadSession] = useState(isSignedIn);
	if (isSignedIn && !hadSession) setHadSession(true);
	return hadSession;
}
