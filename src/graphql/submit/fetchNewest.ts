import { NOT_THERE } from "@/tessaline";
import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";

/** What a save is built upon, asked of the service right before it: rejects as the save itself does. */
export const fetchNewest = <Found>(
	fetch: () => Promise<Found | null | undefined>,
): Promise<Found> =>
	apolloFormSubmitPromise<Found>(async () => {
		const data = await fetch();
		return data ? { data } : { error: { message: NOT_THERE } };
	});
