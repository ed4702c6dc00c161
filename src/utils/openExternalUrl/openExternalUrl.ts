import { type Links, links } from "@/platform/links";

interface ExternalUrl {
	url?: string | null;
	opener?: Links;
	onError?: (error: unknown) => void;
}

/**
 * The address may come from anybody: only web pages, e-mail and plain phone numbers are opened. Codes
 * with "*" and "#" would change the phone's settings.
 */
const isHarmless = (url: string) => /^(https?:\/\/|mailto:|tel:[+\d\s().-]+$)/i.test(url);

/** Opens an address in the app that handles it. Never fails: what goes wrong is told to `onError`. */
export async function openExternalUrl({
	url,
	opener = links,
	onError,
}: ExternalUrl): Promise<void> {
	if (!url) return;
	try {
		if (!isHarmless(url) || !(await opener.canOpenURL(url)))
			throw new Error(`Unable to open URL: ${url}`);
		await opener.openURL(url);
	} catch (error) {
		onError?.(error);
	}
}
