import equal from "fast-deep-equal";
import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useRef,
	useState,
} from "react";
import { useLazyQueryPromise } from "@/graphql/clients";
import { useRetriedQuery } from "@/graphql/recovery";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { useAppState } from "@/utils/appState";
import { decodedId, encodedId } from "@/utils/encodedId";
import { recordMessage, setUser as setLoggedUser } from "@/utils/logging";
import { type Account, defaultUser, type User } from "@/utils/permissions";
import {
	ACCOUNT_STORAGE_KEY,
	readCopy,
	SESSION_STORAGE_KEY,
	storage,
	storeCopy,
	USER_STORAGE_KEY,
} from "@/utils/storage";
import { failureText } from "./failureText";
import { isSignedIn } from "./isSignedIn";
import { onUserFetchComplete, USER_QUERY_GQL } from "./query";

export type FetchPolicy = "cache-first" | "network-only" | "no-cache";

interface UserState {
	user: User;
	loading: boolean;
	/** Why the service hasn't returned the user yet. */
	error: unknown;
	/** Rejects if the service returns no user. */
	fetchUser(fetchPolicy?: FetchPolicy): Promise<User>;
	/** Updates the user if one is signed in. Retries automatically if the service is down. Never rejects. */
	refetchUser(): Promise<void>;
	clearUser(): void;
}

/** The stored copy of the user, for the first frame. */
function storedUser(): User {
	const stored = readCopy<Partial<User>>(USER_STORAGE_KEY);
	if (!stored) return defaultUser;
	const userId = storage.readObject<{ userId?: string }>(SESSION_STORAGE_KEY)?.userId;
	return { ...defaultUser, id: userId && encodedId(userId), ...stored };
}

export function useUser(): UserState {
	const [user, setUser] = useState(storedUser);
	const query = useLazyQueryPromise(() => USER_QUERY_GQL);
	/** Counts logouts, so that a late answer isn't applied to the next user. */
	const cleared = useRef(0);

	const [error, setError] = useState<unknown>();

	const ask = useCallback(
		async (fetchPolicy?: FetchPolicy) => {
			const before = cleared.current;
			const { data } = await query(undefined, { fetchPolicy });
			if (!data?.user) throw new Error("User fetch failed");
			if (before !== cleared.current) throw new Error("Somebody signed out");
			const next = onUserFetchComplete(data.user);
			storeCopy(USER_STORAGE_KEY, next);
			// Keeps the same object if nothing has changed, since a new one makes all permissions be evaluated again.
			setUser((current) => (equal(current, next) ? current : next));
			setError(undefined);
			return next;
		},
		[query],
	);

	const fetchUser = useCallback(
		async (fetchPolicy?: FetchPolicy) => {
			try {
				return await ask(fetchPolicy);
			} catch (error) {
				throw new Error(`User fetch failed ${failureText(error)}`);
			}
		},
		[ask],
	);

	const refetchUser = useRetriedQuery(async () => {
		if (!(await isSignedIn())) return;
		try {
			await ask("network-only");
		} catch (failure) {
			// Keeps an equal error, to avoid re-renders of everything that reads the user.
			setError((told: unknown) => (String(told) === String(failure) ? told : failure));
			throw failure;
		}
	});

	const clearUser = useCallback(() => {
		cleared.current++;
		setUser(defaultUser);
		setError(undefined);
		storage.remove(USER_STORAGE_KEY);
	}, []);

	return useMemo(
		() => ({ user, loading: false, error, fetchUser, refetchUser, clearUser }),
		[user, error, fetchUser, refetchUser, clearUser],
	);
}

const DAY = 86_400_000;

/** Adds the user to log reports. */
function useLoggedUser(user: User): void {
	useEffect(() => {
		if (!user.id) return;
		const createdAt = readCopy<Account>(ACCOUNT_STORAGE_KEY)?.createdAt;
		setLoggedUser({
			id: String(decodedId(user.id)),
			isAccountAdmin: user.admin,
			accountAge: createdAt && Math.floor((Date.now() - Date.parse(createdAt)) / DAY),
		});
	}, [user]);
	useEffect(() => {
		if (user.name === "anonymous") recordMessage("USER_CONTEXT_RETURNS_ANONYMOUS");
	});
}

export function createUserContext() {
	const Context = createContext<UserState>({
		user: defaultUser,
		loading: false,
		error: undefined,
		fetchUser: async () => defaultUser,
		refetchUser: async () => undefined,
		clearUser: () => undefined,
	});
	Context.displayName = "UserContext";

	function UserProvider({ children }: PropsWithChildren) {
		const state = useUser();
		const { user, refetchUser } = state;
		useLoggedUser(user);
		useEffect(() => {
			void refetchUser();
		}, [refetchUser]);
		useRefetchOnConnection(refetchUser);
		useAppState((state) => void (state === "active" && refetchUser()));
		return <Context value={state}>{children}</Context>;
	}
	return { Context, UserProvider };
}

export const { Context: UserContext, UserProvider } = createUserContext();

/** The signed-in user. */
export const useUserContext = () => useContext(UserContext);
