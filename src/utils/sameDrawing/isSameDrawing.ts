import { fetchWithTimeout } from "@/utils/network";

const DOWNLOAD_TIMEOUT_MS = 30_000;

/**
 * Whether the service stores exactly this drawing, a picture in a data URL, at `address`. Compares every byte, since
 * signatures look alike otherwise. Rejects if the address can't be fetched.
 */
export async function isSameDrawing(address: string, drawing: string): Promise<boolean> {
	const content = await fetchWithTimeout(address, {}, DOWNLOAD_TIMEOUT_MS, (response) =>
		response.arrayBuffer(),
	);
	const storedBytes = new Uint8Array(content);
	const drawingBytes = atob(drawing.slice(drawing.indexOf(",") + 1));
	if (storedBytes.length !== drawingBytes.length) return false;
	return storedBytes.every((byte, index) => byte === drawingBytes.charCodeAt(index));
}
