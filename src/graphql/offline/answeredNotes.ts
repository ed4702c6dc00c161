import type { ApolloLink } from "@apollo/client";
import { ANSWERED_NOTES_KEY, keep, storage } from "@/utils/storage";

/*
 * Somebody may write the same note twice. When the answer to the second is lost, the first must not be
 * taken for it, so the phone remembers which notes the service has already confirmed.
 */

/** More than wait on one phone: a look shows ten notes of one record, and they may belong to many. */
const REMEMBERED = 200;

export const answeredNotes = (): string[] => storage.readObject(ANSWERED_NOTES_KEY) ?? [];

export function rememberAnsweredNote({ data }: ApolloLink.Result): void {
	const id = (data as { data?: { note?: { id?: string } } } | null)?.data?.note?.id;
	if (id) keep(ANSWERED_NOTES_KEY, [id, ...answeredNotes()].slice(0, REMEMBERED));
}
