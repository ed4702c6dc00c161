import { type RefObject, useState } from "react";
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
	useAfterTyping,
} from "@/tessaline";
import { messages } from "./messages";

interface NewLeadSourceProps {
	handleCustomLeadSourceCreation: (label: string) => Promise<void>;
	loadingCreation: boolean;
	mutationError: boolean;
}

interface CreateCustomLeadSourceOverlayProps extends NewLeadSourceProps {
	contentOverlayRef: RefObject<ContentOverlayHandle | null>;
	setMutationError: (hasFailed: boolean) => void;
}

/** Names a new lead source. After a failure the name stays, for another try. */
export function CreateCustomLeadSourceOverlay({
	contentOverlayRef,
	setMutationError,
	...newLeadSourceProps
}: CreateCustomLeadSourceOverlayProps) {
	const { formatMessage } = useIntl();
	return (
		<ContentOverlay
			ref={contentOverlayRef}
			title={formatMessage(messages.overlayTitle)}
			showDismiss
			adjustToContentHeight
			keyboardShouldPersistTaps
			onClose={() => setMutationError(false)}
		>
			<NewLeadSource {...newLeadSourceProps} />
		</ContentOverlay>
	);
}

function NewLeadSource({
	handleCustomLeadSourceCreation,
	loadingCreation,
	mutationError,
}: NewLeadSourceProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [label, setLabel] = useState("");
	const [isLabelMissing, setIsLabelMissing] = useState(false);

	const save = useAfterTyping(() => {
		const name = label.trim();
		setIsLabelMissing(!name);
		if (name) void handleCustomLeadSourceCreation(name);
	});
	return (
		<View style={styles.content}>
			{mutationError ? (
				<Banner type="error">{formatMessage(commonMessages.defaultError)}</Banner>
			) : null}
			<InputText
				autoFocus
				placeholder={formatMessage(messages.customLeadSourceInputPlaceholder)}
				value={label}
				invalid={isLabelMissing && formatMessage(messages.customLeadSourceRequired)}
				onChangeText={(text?: string) => {
					setLabel(text ?? "");
					setIsLabelMissing(false);
				}}
			/>
			<Button label={formatMessage(messages.saveButton)} loading={loadingCreation} onPress={save} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-slim"], padding: tokens["space-base"] },
}));
