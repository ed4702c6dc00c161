import equal from "fast-deep-equal";
import { useCallback, useMemo, useRef, useState } from "react";
import { useLazyQueryPromise } from "@/graphql/clients";
import { useRetriedQuery } from "@/graphql/recovery";
import { encodedId } from "@/utils/encodedId";
import { defaultUser, type User } from "@/utils/permissions";
import {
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

export interface UserState {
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
function readStoredUser(): User {
	const userCopy = readCopy<Partial<User>>(USER_STORAGE_KEY);
	if (!userCopy) return defaultUser;
	const userId = storage.readObject<{ userId?: string }>(SESSION_STORAGE_KEY)?.userId;
	return { ...defaultUser, id: userId && encodedId(userId), ...userCopy };
}

export function useUser(): UserState {
	const [user, setUser] = useState(readStoredUser);
	const [error, setError] = useState<unknown>();
	const queryUser = useLazyQueryPromise(() => USER_QUERY_GQL);
	/** Counts logouts, so that a late response isn't applied to the next user. */
	const logoutCount = useRef(0);

	const updateUser = useCallback(
		async (fetchPolicy?: FetchPolicy) => {
			const logoutCountBefore = logoutCount.current;
			const { data } = await queryUser(undefined, { fetchPolicy });
			if (!data?.user) throw new Error("User fetch failed");
			if (logoutCountBefore !== logoutCount.current) throw new Error("Somebody signed out");
			const newUser = onUserFetchComplete(data.user);
			storeCopy(USER_STORAGE_KEY, newUser);
			// Keeps the same object if nothing has changed, since a new one makes all permissions be evaluated again.
			setUser((current) => (equal(current, newUser) ? current : newUser));
			setError(undefined);
			return newUser;
		},
		[queryUser],
	);

	const fetchUser = useCallback(
		async (fetchPolicy?: FetchPolicy) => {
			try {
				return await updateUser(fetchPolicy);
			} catch (error) {
				throw new Error(`User fetch failed ${failureText(error)}`);
			}
		},
		[updateUser],
	);

	const refetchUser = useRetriedQuery(async () => {
		const canFetch = await isSignedIn();
		if (!canFetch) return;
		try {
			await updateUser("network-only");
		} catch (failure) {
			// Keeps an equal error, to avoid re-renders of everything that reads the user.
			setError((current: unknown) => (String(current) === String(failure) ? current : failure));
			throw failure;
		}
	});

	const clearUser = useCallback(() => {
		logoutCount.current++;
		setUser(defaultUser);
		setError(undefined);
		storage.remove(USER_STORAGE_KEY);
	}, []);

	return useMemo(
		() => ({ user, loading: false, error, fetchUser, refetchUser, clearUser }),
		[user, error, fetchUser, refetchUser, clearUser],
	);
}
