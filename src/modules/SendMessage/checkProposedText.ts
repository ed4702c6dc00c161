import { retryFetchNewest } from "@/graphql/submit";
import { isDeviceOnline } from "@/utils/network";

/** The proposed text has changed since the form was opened. Nothing was sent. */
export class TextChangedError extends Error {}

/** Links are ignored, since they may differ each time. */
const withoutLinks = (text: object) => JSON.stringify(text).replace(/https?:[^\s"\\]+/g, "");

/**
 * Checks right before sending whether the service still proposes the text with which the form began, since another user
 * may have changed the amounts in it. A form whose text hasn't been edited takes over the new one itself.
 */
export async function checkProposedText<Text extends object>(
	initialText: Text | undefined,
	fetchText: () => Promise<Text | null | undefined>,
): Promise<void> {
	// Offline, the send function shows the error.
	if (!initialText || !isDeviceOnline()) return;
	const newestText = await retryFetchNewest(fetchText);
	if (withoutLinks(newestText) !== withoutLinks(initialText)) throw new TextChangedError();
}
