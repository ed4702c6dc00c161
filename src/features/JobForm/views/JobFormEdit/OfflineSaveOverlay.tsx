import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { Button, Content, ContentOverlay, type ContentOverlayHandle, Text } from "@/tessaline";
import { messages } from "./messages";

interface OfflineSaveOverlayProps {
	overlayRef: RefObject<ContentOverlayHandle | null>;
}

/** Shown if the form can't be sent now; its draft stays. */
export function OfflineSaveOverlay({ overlayRef }: OfflineSaveOverlayProps) {
	const { formatMessage } = useIntl();
	const closeScreen = useCloseScreen();
	return (
		<ContentOverlay
			ref={overlayRef}
			title={formatMessage(messages.progressSaved)}
			adjustToContentHeight
		>
			<Content childSpacing="base">
				<Text>{formatMessage(messages.progressSavedDescription)}</Text>
				<Button
					label={formatMessage(messages.returnLater)}
					onPress={() => {
						overlayRef.current?.close();
						closeScreen();
					}}
				/>
			</Content>
		</ContentOverlay>
	);
}
