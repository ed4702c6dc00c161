import { useContext } from "react";
import { SessionContext } from "@/providers/Session";
import { encodedId } from "@/utils/encodedId";

/** Decimal text; absent when nobody is signed in. */
export const useUserId = (): string | undefined => useContext(SessionContext).session?.userId;

/** The signed-in person's id as the service writes it. */
export function useEncodedUserId(): string | undefined {
	const userId = useUserId();
	return userId && encodedId(userId);
}
