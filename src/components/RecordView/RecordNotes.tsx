import { memo, useMemo } from "react";
import { type Note, NoteList, type ObjectViewContext } from "@/components/NoteList";

interface RecordNotesProps extends ObjectViewContext {
	notes: { nodes: readonly Note[]; totalCount: number } | null | undefined;
	writePermissions: boolean;
	emptyStateMessage: string;
	refetch: () => unknown;
}

/** The notes of a record, for one of its tabs. */
export const RecordNotes = memo(function RecordNotes({
	id,
	parentId,
	type,
	notes,
	writePermissions,
	emptyStateMessage,
	refetch,
}: RecordNotesProps) {
	const context = useMemo(() => ({ id, parentId, type }), [id, parentId, type]);
	return (
		<NoteList
			notes={notes?.nodes}
			notesCount={notes?.totalCount}
			writePermissions={writePermissions}
			emptyStateMessage={emptyStateMessage}
			objectViewContext={context}
			refetch={refetch}
		/>
	);
});
