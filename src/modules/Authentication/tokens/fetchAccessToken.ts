import { briskoNative } from "@/platform/briskoNative";
import { BASE_URI, DEFAULT_HEADERS } from "@/utils/service";
import type { AccessToken, RefreshToken } from "./jwt";

/** Phones have none: a connection that dies silently would hold every request that needs a token. */
const TIME_LIMIT = 30_000;

/** The service no longer accepts the refresh token. */
export class RefusedRefresh extends Error {}

export async function fetchAccessToken(
	refreshToken: RefreshToken,
): Promise<AccessToken | undefined> {
	const { deviceString, version, versionCode } = await briskoNative.getDeviceInfoForTokenAsync();
	return within(TIME_LIMIT, async (signal) => {
		const answer = await fetch(`${BASE_URI}/tokens/refresh`, {
			method: "POST",
			headers: DEFAULT_HEADERS,
			signal,
			body: JSON.stringify({
				refresh_token: refreshToken,
				device_platform: deviceString,
				app_version: `${version} (${versionCode})`,
			}),
		});
		if (answer.ok) return (await answer.json())?.access_token;
		const isRefused = answer.status === 401 || answer.status === 403;
		throw new (isRefused ? RefusedRefresh : Error)("Failed to refresh access token");
	});
}

async function within<T>(
	milliseconds: number,
	run: (signal: AbortSignal) => Promise<T>,
): Promise<T> {
	const controller = new AbortController();
	let timer: ReturnType<typeof setTimeout> | undefined;
	const tooLate = new Promise<never>((_, reject) => {
		timer = setTimeout(() => {
			const error = new Error(`No answer within ${milliseconds} ms`);
			error.name = "TimeoutError";
			reject(error);
			controller.abort();
		}, milliseconds);
	});
	try {
		return await Promise.race([run(controller.signal), tooLate]);
	} finally {
		clearTimeout(timer);
	}
}
