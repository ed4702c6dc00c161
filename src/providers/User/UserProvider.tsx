import { createContext, type PropsWithChildren, useContext } from "react";
import { defaultUser, type User } from "@/utils/permissions";

export type FetchPolicy = "cache-first" | "network-only" | "cache-and-network" | "no-cache";

export interface UserState {
	user: User;
	loading: boolean;
	error: Error | undefined;
	fetchUser(fetchPolicy?: FetchPolicy): Promise<User>;
	refetchUser(): Promise<void>;
	clearUser(): void;
}

export const UserContext = createContext<UserState>({
	user: defaultUser,
	loading: false,
	error: undefined,
	fetchUser: async () => defaultUser,
	refetchUser: async () => undefined,
	clearUser: () => undefined,
});
UserContext.displayName = "UserContext";

export const useUserContext = () => useContext(UserContext);

/** The signed-in person; so far it only renders the app. */
export function UserProvider({ children }: PropsWithChildren) {
	return children;
}
