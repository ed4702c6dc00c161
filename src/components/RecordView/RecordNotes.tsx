import { memo, useMemo } from "react";
import { type Note, NoteList, type ObjectViewContext } from "@/components/NoteList";

interface RecordNotesProps extends ObjectViewContext {
	notes: { nodes: readonly Note[]; totalCount: number } | null | undefined;
	canWrite: boolean;
	emptyText: string;
	refetch: () => unknown;
}

/** The notes of a record, for one of its tabs. */
export const RecordNotes = memo(function RecordNotes({
	id,
	parentId,
	type,
	notes,
	canWrite,
	emptyText,
	refetch,
}: RecordNotesProps) {
	const context = useMemo(() => ({ id, parentId, type }), [id, parentId, type]);
	return (
		<NoteList
			notes={notes?.nodes}
			notesCount={notes?.totalCount}
			writePermissions={canWrite}
			emptyStateMessage={emptyText}
			objectViewContext={context}
			refetch={refetch}
		/>
	);
});
