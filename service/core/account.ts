import { tzOffset } from "@date-fns/tz";
import { SAMPLE_TIME_ZONE } from "./dates";
import type { Records } from "./records";
import type { Row } from "./types";

/** The business's own account: name, country, formats. A test's bare records have none. */
export const businessAccountOf = (db: Records): Row => db.all("Account")[0] ?? ({} as Row);

export const accountOwnerOf = (db: Records): Row | undefined =>
	db.all("User").find(({ isAccountOwner }) => isAccountOwner);

/** The business's time zone. The app takes it from the user, too. */
export function timeZoneOf(db: Records): string {
	const zone = accountOwnerOf(db)?.timezone ?? SAMPLE_TIME_ZONE;
	// Another phone may know newer zones.
	return Number.isNaN(tzOffset(zone, new Date())) ? SAMPLE_TIME_ZONE : zone;
}
