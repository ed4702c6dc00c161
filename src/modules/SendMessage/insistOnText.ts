import { insistOnNewest } from "@/graphql/submit";
import { isDeviceOnline } from "@/utils/network";

/** What a message is about has changed since its text was proposed. Nothing was sent. */
export class TextChanged extends Error {}

/** A link may be another one each time. */
const withoutLinks = (text: object) => JSON.stringify(text).replace(/https?:[^\s"\\]+/g, "");

/**
 * Asks right before a message leaves whether the service still proposes the text that its form began with: a
 * colleague may have changed the amounts in it. The form takes the new one over by itself, where nobody has edited it.
 */
export async function insistOnText<Text extends object>(
	proposed: Text | undefined,
	fetch: () => Promise<Text | null | undefined>,
): Promise<void> {
	// Whoever sends it says so.
	if (!proposed || !isDeviceOnline()) return;
	const newest = await insistOnNewest(fetch);
	if (withoutLinks(newest) !== withoutLinks(proposed)) throw new TextChanged();
}
