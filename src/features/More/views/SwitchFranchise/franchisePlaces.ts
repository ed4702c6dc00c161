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

/**
 * Stores the address and the owner of the open business, which tell it from others of the same name. The service returns
 * them only for the open business, so those of the others are known once the user has opened them.
 */
export const storePlace = (place: string): void =>
	storeOptional(userStorageKey(KEY_PREFIX, [LocalCacheKeys.FRANCHISE_PLACE]), place);

export const readPlace = ({ id, account }: Alias): string | undefined =>
	storage.readString(
		userStorageKey(KEY_PREFIX, [LocalCacheKeys.FRANCHISE_PLACE], {
			accountId: String(decodedId(account.id)),
			userId: String(decodedId(id)),
		}),
	);
