import { type RefObject, useState } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { deleteWrite } from "@/graphql/offline";
import {
	contentOfNote,
	isOutOfReach,
	refusedNotesWithoutDraft,
	useDescribeWrite,
} from "@/modules/OfflineWrites";
import { Banner, Button } from "@/tessaline";
import type { NoteFormValues } from "../../utils/noteForm";
import { messages } from "./messages";
import { useConfirmDeletion } from "./useConfirmDeletion";

interface RefusedNotesProps {
	/** Gets the keys of the inserted notes, which are to be deleted once the new one is saved. */
	insertedNoteKeysRef: RefObject<string[]>;
}

/** Offers a new note the user's refused ones, with their files, if they couldn't become a draft. One at a time. */
export function RefusedNotes({ insertedNoteKeysRef }: RefusedNotesProps) {
	const { formatMessage } = useIntl();
	const { getValues, setValue } = useFormContext<NoteFormValues>();
	const { describe } = useDescribeWrite();
	const confirmDeletion = useConfirmDeletion();
	const [refusedNotes, setRefusedNotes] = useState(refusedNotesWithoutDraft);
	const [refusedNote] = refusedNotes;
	if (!refusedNote) return null;
	const [key, write] = refusedNote;

	function insertNote() {
		const { message, attachmentsToAdd } = contentOfNote(write);
		const text = [getValues("message"), message].filter(Boolean).join("\n\n");
		const files = [...getValues("attachmentsToAdd"), ...attachmentsToAdd];
		setValue("message", text, { shouldDirty: true });
		setValue("attachmentsToAdd", files, { shouldDirty: true });
		insertedNoteKeysRef.current.push(key);
		setRefusedNotes(refusedNotes.slice(1));
	}
	async function deleteNote() {
		const isConfirmed = await confirmDeletion();
		if (!isConfirmed) return;
		deleteWrite(key);
		setRefusedNotes((notes) => notes.filter(([otherKey]) => otherKey !== key));
	}
	const text = isOutOfReach(write) ? messages.leftNote : messages.refusedNote;
	return (
		<>
			<Banner
				type="notice"
				text={formatMessage(text, { note: describe(write) })}
				action={{ label: formatMessage(messages.takeLeftNote), onPress: insertNote }}
			/>
			<Button
				label={formatMessage(messages.deleteLabel)}
				type="tertiary"
				variation="destructive"
				size="small"
				onPress={deleteNote}
			/>
		</>
	);
}
