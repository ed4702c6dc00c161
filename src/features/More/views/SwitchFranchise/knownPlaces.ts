import { decodedId } from "@/utils/encodedId";
import {
	KEY_PREFIX,
	LocalCacheKeys,
	storage,
	storeOptional,
	userStorageKey,
} from "@/utils/storage";

/** The user in one business; each business has its own user id. */
export interface Alias {
	id: string;
	account: { id: string; name: string };
}

/** Call this after the switch, since only the open business tells where it is. */
export const rememberPlace = (place: string): void =>
	storeOptional(userStorageKey(KEY_PREFIX, [LocalCacheKeys.FRANCHISE_PLACE]), place);

export const knownPlace = ({ id, account }: Alias): string | undefined =>
	storage.readString(
		userStorageKey(KEY_PREFIX, [LocalCacheKeys.FRANCHISE_PLACE], {
			accountId: String(decodedId(account.id)),
			userId: String(decodedId(id)),
		}),
	);
