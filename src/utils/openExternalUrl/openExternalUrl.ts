import { type Links, links } from "@/platform/links";
import { safeLink } from "@/tessaline/safeLink";

interface ExternalUrl {
	url?: string | null;
	opener?: Links;
	onError?: (error: unknown) => void;
}

/**
 * Opens an address in the app that handles it, if the design system's `safeLink` lets it pass. Never
 * fails: what goes wrong is told to `onError`.
 */
export async function openExternalUrl({
	url,
	opener = links,
	onError,
}: ExternalUrl): Promise<void> {
	if (!url) return;
	try {
		const address = safeLink(url);
		if (!address || !(await opener.canOpenURL(address)))
			throw new Error(`Unable to open URL: ${url}`);
		await opener.openURL(address);
	} catch (error) {
		onError?.(error);
	}
}
