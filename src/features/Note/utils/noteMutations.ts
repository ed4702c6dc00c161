import type { DocumentNode, TypedDocumentNode } from "@apollo/client";
import { print } from "@apollo/client/utilities";
import { parse } from "graphql";
import { NoteType } from "@/components/NoteList";
import { NoteFragment } from "@/graphql/documents";
import type { NoteFragment as Note } from "@/graphql/documents/notes.generated";

export type LinkKey = "requests" | "quotes" | "jobs" | "invoices";
export type NoteLinks = Partial<Record<LinkKey, boolean>>;

export interface NoteCreateInput {
	message: string;
	linkedTo?: NoteLinks;
	attachments?: { url: string }[];
}
export interface NoteEditInput {
	noteId: string;
	message: string;
	linkedTo?: NoteLinks;
	attachmentsToAdd: { url: string }[];
	attachmentsToDelete: string[];
}

/** Every answer comes under this name. */
export interface NotePayload<Content = Note> {
	data: {
		note: (Content & { __typename?: string }) | null;
		userErrors: { path: string[]; message: string }[];
	} | null;
}

type NoteMutation<Variables, Content = Note> = TypedDocumentNode<NotePayload<Content>, Variables>;

const USER_ERRORS = "userErrors { path message }";
const NOTE = `note { ...Note } ${USER_ERRORS}`;
const fragment = print(NoteFragment);

/** The service has five kinds of notes, and only the name of their owner differs. */
function mutationsOf(owner: string) {
	const name = owner.toLowerCase();
	const write = (operation: string, variables: string, given: string, asked: string, more = "") =>
		parse(`mutation ${owner}${operation}(${variables}) {
			data: ${name}${operation}(${given}) { ${asked} }
		} ${more}`) as DocumentNode;
	return {
		ownerId: `${name}Id`,
		create: write(
			"CreateNote",
			`$${name}Id: EncodedId!, $input: NoteCreateInput!`,
			`${name}Id: $${name}Id, input: $input`,
			NOTE,
			fragment,
		) as NoteMutation<{ input: NoteCreateInput }>,
		edit: write(
			"EditNote",
			"$input: NoteEditInput!",
			"input: $input",
			NOTE,
			fragment,
		) as NoteMutation<{ input: NoteEditInput }>,
		remove: write(
			"DeleteNote",
			"$input: NoteDeleteInput!",
			"input: $input",
			`note { id } ${USER_ERRORS}`,
		) as NoteMutation<{ input: { noteId: string } }, { id: string }>,
		createWaypoint: write(
			"CreateNoteWaypoint",
			"$noteId: EncodedId!, $input: NoteWaypointInput!",
			"noteId: $noteId, input: $input",
			USER_ERRORS,
		) as NoteMutation<{
			noteId: string;
			input: { lat: string; lng: string; accuracy?: number | null };
		}>,
	};
}

const mutations = {
	[NoteType.Client]: mutationsOf("Client"),
	[NoteType.Request]: mutationsOf("Request"),
	[NoteType.Quote]: mutationsOf("Quote"),
	[NoteType.Job]: mutationsOf("Job"),
	[NoteType.Invoice]: mutationsOf("Invoice"),
};

export function noteMutations(noteType: NoteType) {
	const found = mutations[noteType];
	if (!found) throw new Error(`Unhandled NoteType: ${noteType}`);
	return found;
}
