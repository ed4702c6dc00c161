import { type RefObject, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { commonMessages } from "@/intl";
import {
	Banner,
	Button,
	buildThemedStyles,
	ContentOverlay,
	type ContentOverlayHandle,
	InputText,
	type InputTextHandle,
	useAfterTyping,
} from "@/tessaline";
import { messages } from "./messages";

interface CreateCustomLeadSourceOverlayProps {
	contentOverlayRef: RefObject<ContentOverlayHandle | null>;
	handleCustomLeadSourceCreation: (label: string) => Promise<void>;
	loadingCreation: boolean;
	mutationError: boolean;
	setMutationError: (hasFailed: boolean) => void;
}

/** Names a new lead source. After a failure the name stays, for another try. */
export function CreateCustomLeadSourceOverlay({
	contentOverlayRef,
	handleCustomLeadSourceCreation,
	loadingCreation,
	mutationError,
	setMutationError,
}: CreateCustomLeadSourceOverlayProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const inputRef = useRef<InputTextHandle>(null);
	const [label, setLabel] = useState("");
	const [isLabelMissing, setIsLabelMissing] = useState(false);

	const save = useAfterTyping(() => {
		const name = label.trim();
		setIsLabelMissing(!name);
		if (name) void handleCustomLeadSourceCreation(name);
	});
	return (
		<ContentOverlay
			ref={contentOverlayRef}
			title={formatMessage(messages.overlayTitle)}
			showDismiss
			adjustToContentHeight
			keyboardShouldPersistTaps
			onOpen={() => {
				setLabel("");
				setIsLabelMissing(false);
				inputRef.current?.focus();
			}}
			onClose={() => setMutationError(false)}
		>
			<View style={styles.content}>
				{mutationError ? (
					<Banner type="error">{formatMessage(commonMessages.defaultError)}</Banner>
				) : null}
				<InputText
					ref={inputRef}
					placeholder={formatMessage(messages.customLeadSourceInputPlaceholder)}
					value={label}
					invalid={isLabelMissing && formatMessage(messages.customLeadSourceRequired)}
					onChangeText={(text?: string) => {
						setLabel(text ?? "");
						setIsLabelMissing(false);
					}}
				/>
				<Button
					label={formatMessage(messages.saveButton)}
					loading={loadingCreation}
					onPress={save}
				/>
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-slim"], padding: tokens["space-base"] },
}));
