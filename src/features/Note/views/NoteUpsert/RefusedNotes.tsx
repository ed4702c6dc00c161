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

interface LeftNotesProps {
	takenRef: RefObject<string[]>;
	askToDelete: () => Promise<boolean>;
}

/** Offers a new note the user's refused ones, with their files, if they couldn't become a draft. */
export function RefusedNotes({ takenRef, askToDelete }: LeftNotesProps) {
	const { formatMessage } = useIntl();
	const { getValues, setValue } = useFormContext<NoteFormValues>();
	const { describe } = useDescribeWrite();
	const [refusedNotes, setRefusedNotes] = useState(refusedNotesWithoutDraft);
	const [key, write] = refusedNotes[0] ?? [];
	if (!key || !write) return null;

	const insertNote = () => {
		const { message, attachmentsToAdd } = contentOfNote(write);
		const text = [getValues("message"), message].filter(Boolean).join("\n\n");
		const files = [...getValues("attachmentsToAdd"), ...attachmentsToAdd];
		setValue("message", text, { shouldDirty: true });
		setValue("attachmentsToAdd", files, { shouldDirty: true });
		takenRef.current.push(key);
		setRefusedNotes(refusedNotes.slice(1));
	};
	const deleteNote = async () => {
		if (!(await askToDelete())) return;
		deleteWrite(key);
		setRefusedNotes((all) => all.filter(([other]) => other !== key));
	};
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
