import { accountOwnerOf, businessAccountOf } from "../../core/account";
import type { Records } from "../../core/records";

/** A business without a name is called like its owner. */
export const companyNameOf = (db: Records): string =>
	businessAccountOf(db).name || accountOwnerOf(db)?.name.full;
