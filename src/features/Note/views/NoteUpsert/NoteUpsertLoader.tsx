import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useIntl } from "react-intl";
import { ErrorBanner } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import type { Note } from "@/components/NoteList";
import { NoteFragment } from "@/graphql/documents";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { messages } from "./messages";
import { NoteUpsert } from "./NoteUpsert";

/** Finds the note to edit in the cache. */
export function NoteUpsertLoader() {
	const { formatMessage } = useIntl();
	const { cache } = useApolloClient();
	const params: Partial<ParamsOf<"NoteUpsert">> = useParams("NoteUpsert");
	const { objectViewContext, noteType, noteId, handleNoteError, autoOpenCamera } = params;

	useModalTitle(
		formatMessage(noteId ? messages.noteEditModalTitle : messages.noteCreateModalTitle),
	);

	// Read once, so that the form stays if the note is deleted. `noteType` is the note's own type, not the screen's.
	const [note] = useState(() => {
		if (!noteId) return undefined;
		const id = `${noteType}:${noteId}`;
		const includesOptimisticData = true;
		return cache.readFragment<Note>(
			{ id, fragment: NoteFragment, fragmentName: "Note" },
			includesOptimisticData,
		);
	});
	const isNoteMissing = Boolean(noteId) && !note;
	if (!objectViewContext || !noteType || isNoteMissing)
		return <ErrorBanner error={{ message: formatMessage(messages.noteNotFound) }} />;
	return (
		<NoteUpsert
			objectViewContext={objectViewContext}
			noteType={noteType}
			note={note ?? undefined}
			handleNoteError={handleNoteError ?? (() => false)}
			autoOpenCamera={autoOpenCamera}
		/>
	);
}
