import { generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache";
import { decodedId } from "@/utils/encodedId";
import { remember, signedInOwner, storage } from "@/utils/storage";

/** The user in one business; each business has its own user id. */
export interface Alias {
	id: string;
	account: { id: string; name: string };
}

/** Call this after the switch, since only the open business tells where it is. */
export const rememberPlace = (place: string): void =>
	remember(generateLocalCacheKey(LocalCacheKeys.FRANCHISE_PLACE, signedInOwner()), place);

export const knownPlace = ({ id, account }: Alias): string | undefined =>
	storage.readString(
		generateLocalCacheKey(LocalCacheKeys.FRANCHISE_PLACE, {
			accountId: String(decodedId(account.id)),
			userId: String(decodedId(id)),
		}),
	);
