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
export function LeftNotes({ takenRef, askToDelete }: LeftNotesProps) {
	const { formatMessage } = useIntl();
	const { getValues, setValue } = useFormContext<NoteFormValues>();
	const { describe } = useDescribeWrite();
	const [left, setLeft] = useState(refusedNotesWithoutDraft);
	const [key, write] = left[0] ?? [];
	if (!key || !write) return null;

	const take = () => {
		const { message, attachmentsToAdd } = contentOfNote(write);
		const text = [getValues("message"), message].filter(Boolean).join("\n\n");
		const files = [...getValues("attachmentsToAdd"), ...attachmentsToAdd];
		setValue("message", text, { shouldDirty: true });
		setValue("attachmentsToAdd", files, { shouldDirty: true });
		takenRef.current.push(key);
		setLeft(left.slice(1));
	};
	const discard = async () => {
		if (!(await askToDelete())) return;
		deleteWrite(key);
		setLeft((all) => all.filter(([other]) => other !== key));
	};
	const text = isOutOfReach(write) ? messages.leftNote : messages.refusedNote;
	return (
		<>
			<Banner
				type="notice"
				text={formatMessage(text, { note: describe(write) })}
				action={{ label: formatMessage(messages.takeLeftNote), onPress: take }}
			/>
			<Button
				label={formatMessage(messages.deleteLabel)}
				type="tertiary"
				variation="destructive"
				size="small"
				onPress={discard}
			/>
		</>
	);
}
