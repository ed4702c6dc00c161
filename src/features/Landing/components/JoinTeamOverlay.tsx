import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { Button, Content, ContentOverlay, type ContentOverlayHandle, Text } from "@/tessaline";
import { messages } from "../messages";

interface Props {
	joinTeamOverlayRef: RefObject<ContentOverlayHandle | null>;
}

/** Tells invited people where their invitation is. */
export function JoinTeamOverlay({ joinTeamOverlayRef }: Props) {
	const { formatMessage } = useIntl();
	const title = formatMessage(messages.joinTeamOverlayTitle);
	return (
		<ContentOverlay
			ref={joinTeamOverlayRef}
			title={title}
			accessibilityLabel={title}
			showDismiss
			adjustToContentHeight
		>
			<Content>
				<Text>{formatMessage(messages.joinTeamCopyDescription)}</Text>
				<Text>{formatMessage(messages.joinTeamCopyCTA)}</Text>
			</Content>
			<Content>
				<Button
					label={formatMessage(messages.joinTeamConfirmLabel)}
					onPress={() => joinTeamOverlayRef.current?.close()}
				/>
			</Content>
		</ContentOverlay>
	);
}
