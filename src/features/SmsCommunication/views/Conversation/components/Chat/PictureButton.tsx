import { useIntl } from "react-intl";
import { InputFile, useDirectUpload } from "@/components/InputFile";
import { messages } from "./messages";
import type { useAttachmentsUpload } from "./useAttachmentsUpload";

const MAX_PICTURES = 5;
const allowedTypes = ["images"] as const;

interface PictureButtonProps {
	attachedCount: number;
	uploadProps: ReturnType<typeof useAttachmentsUpload>["inputProps"];
	/** Called with true until the chosen pictures are ready to be uploaded. */
	onPreparingChange: (isPreparing: boolean) => void;
	/** Called with an empty text when an error no longer applies. */
	onErrorChange: (errorText: string) => void;
}

/** Attaches pictures to the next message. */
export function PictureButton({
	attachedCount,
	uploadProps,
	onPreparingChange,
	onErrorChange,
}: PictureButtonProps) {
	const { formatMessage } = useIntl();
	const uploadTarget = useDirectUpload();
	return (
		<InputFile
			icon="paperclip"
			buttonType="tertiary"
			type="multiSelect"
			multiFileStyle={false}
			allowedTypes={allowedTypes}
			imageQuality="small"
			telemetryTag="sms"
			accessibilityLabel={formatMessage(messages.attachImages)}
			{...uploadTarget}
			{...uploadProps}
			onSelectionBegin={() => onPreparingChange(true)}
			onSelectionEnd={() => onPreparingChange(false)}
			validations={{
				clearValidations: () => onErrorChange(""),
				maxFiles: {
					count: MAX_PICTURES - attachedCount,
					customErrorMessage: formatMessage(messages.maxFilesError),
				},
			}}
			onInputError={onErrorChange}
		/>
	);
}
