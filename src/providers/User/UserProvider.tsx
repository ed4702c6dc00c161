import { createContext, type PropsWithChildren, useContext, useEffect } from "react";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { useAppState } from "@/utils/appState";
import { decodedId } from "@/utils/encodedId";
import { recordMessage, setUser as setLoggedUser } from "@/utils/logging";
import { type Account, defaultUser, type User } from "@/utils/permissions";
import { ACCOUNT_STORAGE_KEY, readCopy } from "@/utils/storage";
import { type UserState, useUser } from "./useUser";

const DAY_MS = 86_400_000;

/** Adds the user to log reports. */
function useLoggedUser(user: User): void {
	useEffect(() => {
		if (!user.id) return;
		const createdAt = readCopy<Account>(ACCOUNT_STORAGE_KEY)?.createdAt;
		setLoggedUser({
			id: String(decodedId(user.id)),
			isAccountAdmin: user.admin,
			accountAge: createdAt && Math.floor((Date.now() - Date.parse(createdAt)) / DAY_MS),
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
		const userState = useUser();
		const { user, refetchUser } = userState;
		useLoggedUser(user);
		useEffect(() => {
			void refetchUser();
		}, [refetchUser]);
		useRefetchOnConnection(refetchUser);
		useAppState((appState) => {
			if (appState === "active") void refetchUser();
		});
		return <Context value={userState}>{children}</Context>;
	}
	return { Context, UserProvider };
}

export const { Context: UserContext, UserProvider } = createUserContext();

/** The signed-in user. */
export const useUserContext = () => useContext(UserContext);
