import { useContext } from "react";
import { SessionContext } from "@/providers/Session";
import { encodedId } from "@/utils/encodedId";

/** The decimal user id. Undefined if no user is signed in. */
export const useUserId = (): string | undefined => useContext(SessionContext).session?.userId;

/** The encoded id of the signed-in user. */
export function useEncodedUserId(): string | undefined {
	const userId = useUserId();
	return userId && encodedId(userId);
}
