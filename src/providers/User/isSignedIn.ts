import { getRefreshToken } from "@/modules/Authentication/tokens";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";

/** Whether a user is signed in whose data can be fetched. */
export async function isSignedIn(): Promise<boolean> {
	if (!storage.readString(SESSION_STORAGE_KEY)) return false;
	const refreshToken = await getRefreshToken();
	return Boolean(refreshToken);
}
