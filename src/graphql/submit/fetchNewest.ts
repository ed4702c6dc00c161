import { RECORD_DELETED } from "@/tessaline";
import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";

/** Fetches the current record right before a save that depends on it. Rejects with the same errors as the save. */
export const fetchNewest = <Found>(
	fetch: () => Promise<Found | null | undefined>,
): Promise<Found> =>
	apolloFormSubmitPromise<Found>(async () => {
		const data = await fetch();
		return data ? { data } : { error: { message: RECORD_DELETED } };
	});
