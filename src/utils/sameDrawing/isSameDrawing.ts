import { fetchWithTimeout } from "@/utils/network";

const PATIENCE = 30_000;

/**
 * Whether the service stores exactly this drawing, a picture in a data URL, at `address`. Compares every byte, since
 * signatures look alike otherwise. Rejects if the address can't be fetched.
 */
export async function isSameDrawing(address: string, drawing: string): Promise<boolean> {
	const stored = new Uint8Array(
		await fetchWithTimeout(address, {}, PATIENCE, (answer) => answer.arrayBuffer()),
	);
	const sent = atob(drawing.slice(drawing.indexOf(",") + 1));
	return stored.length === sent.length && stored.every((byte, at) => byte === sent.charCodeAt(at));
}
