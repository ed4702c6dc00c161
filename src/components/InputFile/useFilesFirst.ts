import { type RefObject, useEffect, useState } from "react";
import type { FieldValues } from "react-hook-form";
import type { FormBannerErrors, FormHandle } from "@/tessaline";
import {
	type AddedFile,
	type AttachedFiles,
	isAttachmentUploadInProgress,
} from "./attached/attachedFiles";
import { choosingEnds, isChoosing } from "./choosing";

const attached = ({ attachmentsToAdd }: Partial<AttachedFiles>) => attachmentsToAdd;

/** The shortest time for which the message is shown, in milliseconds. */
const READING_TIME = 2500;

/**
 * For a form with files: it can't be saved before they are uploaded, or they would be silently missing. Its
 * banner says so until then.
 */
export function useFilesFirst<Values extends FieldValues>(
	form: RefObject<FormHandle<Values> | null>,
	error: NonNullable<FormBannerErrors["bannerError"]>,
	filesOf: (values: Values) => readonly AddedFile[] | undefined = attached,
) {
	const [isWaiting, setIsWaiting] = useState(false);
	const isBusy = () =>
		Boolean(
			form.current &&
				(isChoosing(form.current.control) ||
					isAttachmentUploadInProgress(filesOf(form.current.getValues()))),
		);
	// biome-ignore lint/correctness/useExhaustiveDependencies: only while it waits
	useEffect(() => {
		if (!isWaiting) return;
		let isRead = false;
		const look = () => isRead && setIsWaiting(isBusy());
		const reading = setTimeout(() => {
			isRead = true;
			look();
		}, READING_TIME);
		const ends = choosingEnds.subscribe(look);
		const changes = form.current?.watch(look);
		return () => {
			clearTimeout(reading);
			ends.unsubscribe();
			changes?.unsubscribe();
		};
	}, [isWaiting]);
	return {
		/** Call it when "Save" is pressed. */
		areFilesThere(): boolean {
			const isReady = !isBusy();
			setIsWaiting(!isReady);
			return isReady;
		},
		filesError: isWaiting ? { bannerError: error } : undefined,
	};
}
