import type { ApolloLink } from "@apollo/client";
import { ANSWERED_NOTES_KEY, keep, storage } from "@/utils/storage";

/*
 * A user may write the same note twice. If the answer to the second is lost, the first must not be mistaken for it.
 * So the phone remembers the ids of notes that the service has confirmed.
 */

/** Enough for all notes that wait on one phone, even if they belong to many records. */
const REMEMBERED = 200;

export const answeredNotes = (): string[] => storage.readObject(ANSWERED_NOTES_KEY) ?? [];

export function rememberAnsweredNote({ data }: ApolloLink.Result): void {
	const id = (data as { data?: { note?: { id?: string } } } | null)?.data?.note?.id;
	if (id) keep(ANSWERED_NOTES_KEY, [id, ...answeredNotes()].slice(0, REMEMBERED));
}
