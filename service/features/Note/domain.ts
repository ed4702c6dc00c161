import { select } from "../../core/page";
import type { Context, Fields, Row } from "../../core/types";

/** An object's own notes, and those of the objects before it that are linked to its kind. */
export function notesOf(owner: Row, args: Fields, context: Context): Row[] {
	const { db } = context;
	const quoteOrRequest = (type: string, id?: string) => (id ? db.where(type, "ownerId", id) : []);
	const kind = `${owner.__typename.toLowerCase()}s`;
	const linked = [
		...quoteOrRequest("ClientNote", owner.clientId),
		...quoteOrRequest("RequestNote", owner.requestId),
		...quoteOrRequest("QuoteNote", owner.quoteId),
		...[owner.jobIds ?? []].flat().flatMap((id) => quoteOrRequest("JobNote", id)),
	].filter((note) => note.linkedTo?.[kind]);
	const own = db.where(`${owner.__typename}Note`, "ownerId", owner.id);
	return select([...own, ...linked], args, context);
}
