import { getRefreshToken } from "@/modules/Authentication/tokens";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";

/** Whether a user is signed in whose data can be fetched. */
export const isSignedIn = async (): Promise<boolean> =>
	Boolean(storage.readString(SESSION_STORAGE_KEY) && (await getRefreshToken()));
