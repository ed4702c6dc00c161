import { briskoNative } from "@/platform/briskoNative";
import { fetchInTime } from "@/utils/network";
import { BASE_URI, DEFAULT_HEADERS } from "@/utils/service";
import type { AccessToken, RefreshToken } from "./jwt";

/** Every request that needs a token waits for this one. */
const TIME_LIMIT = 30_000;

/** The service no longer accepts the refresh token. */
export class RefusedRefresh extends Error {}

export async function fetchAccessToken(
	refreshToken: RefreshToken,
): Promise<AccessToken | undefined> {
	const { deviceString, version, versionCode } = await briskoNative.getDeviceInfoForTokenAsync();
	const body = JSON.stringify({
		refresh_token: refreshToken,
		device_platform: deviceString,
		app_version: `${version} (${versionCode})`,
	});
	return fetchInTime(
		`${BASE_URI}/tokens/refresh`,
		{ method: "POST", headers: DEFAULT_HEADERS, body },
		TIME_LIMIT,
		async (answer) => {
			if (answer.ok) return (await answer.json())?.access_token;
			const isRefused = answer.status === 401 || answer.status === 403;
			throw new (isRefused ? RefusedRefresh : Error)("Failed to refresh access token");
		},
	);
}
