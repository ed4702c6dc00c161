import isEqual from "fast-deep-equal";
import { type RefObject, useEffect, useState } from "react";
import type { FieldValues } from "react-hook-form";
import { useIntl } from "react-intl";
import { StatusCode } from "@/providers/FileUpload";
import type { FormHandle } from "@/tessaline";
import { type AttachedFiles, isAttachmentUploadInProgress } from "./attached/attachedFiles";
import { choosingEnds, isChoosing } from "./choosing";
import { messages } from "./messages";

/** Without a status, the app's own queue uploads the file, and the save needn't wait for it. */
interface AwaitedFile {
	uuid: string;
	status?: StatusCode;
}

const attached = ({ attachmentsToAdd }: Partial<AttachedFiles>) => attachmentsToAdd;

/**
 * For a form with files: without them it can't be saved, or they would be silently missing. A press on "Save" isn't
 * forgotten: the form is saved once they are there, unless the user has changed it since or a file was refused.
 */
export function useSaveAfterUploads<Values extends FieldValues>(
	form: RefObject<FormHandle<Values> | null>,
	filesOf: (values: Values) => readonly AwaitedFile[] | undefined = attached,
) {
	const { formatMessage } = useIntl();
	const [isWaiting, setIsWaiting] = useState(false);
	const files = () => (form.current && filesOf(form.current.getValues())) ?? [];
	const areChosen = () => !form.current || !isChoosing(form.current.control);
	const isBusy = () => !areChosen() || isAttachmentUploadInProgress(files());
	// biome-ignore lint/correctness/useExhaustiveDependencies: only while it waits
	useEffect(() => {
		if (!isWaiting) return;
		const readIds = () => files().map(({ uuid }) => uuid);
		let chosen = areChosen() ? readIds() : undefined;
		const look = () => {
			if (!chosen && areChosen()) chosen = readIds();
			if (chosen && !isEqual(chosen, readIds())) return stop();
			if (isBusy()) return;
			stop();
			if (!files().some(({ status }) => status === StatusCode.Failed)) void form.current?.submit();
		};
		const ends = choosingEnds.subscribe(look);
		const changes = form.current?.watch((_, { type }) => (type === "change" ? stop() : look()));
		const stop = () => {
			ends.unsubscribe();
			changes?.unsubscribe();
			setIsWaiting(false);
		};
		look();
		return stop;
	}, [isWaiting]);
	return {
		/** Call it when "Save" is pressed. */
		isReadyToSave(): boolean {
			const isReady = !isBusy();
			setIsWaiting(!isReady);
			return isReady;
		},
		bannerErrors: isWaiting
			? {
					bannerError: {
						title: formatMessage(messages.uploadInProgress),
						messages: [formatMessage(messages.savedWithFiles)],
					},
				}
			: undefined,
	};
}
