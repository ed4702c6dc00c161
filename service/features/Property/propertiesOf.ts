import type { Records } from "../../core/records";
import type { Row } from "../../core/types";

/** The properties that a work record is for. An invoice may have several, other records have one at most. */
export function propertiesOf({ propertyId, propertyIds }: Row, db: Records): Row[] {
	const ids: (string | null | undefined)[] = propertyIds ?? [propertyId];
	return ids.map(db.get).filter((property) => property !== undefined);
}
