import { getRefreshToken } from "@/modules/Authentication/tokens";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";

/** Whether there is anybody whose data could be fetched. */
export const isSignedIn = async (): Promise<boolean> =>
	Boolean(storage.readString(SESSION_STORAGE_KEY) && (await getRefreshToken()));
