/*
 * Shows, in a dismissible sheet, why money can't be moved at present.
 */
import type { Ref } from "react";
import { useIntl } from "react-intl";
import { Content, ContentOverlay, type ContentOverlayHandle, Text } from "@/tessaline";
import { messages } from "../messages";

/**
 * The parent opens the sheet through this ref. The reason is undefined while moving money is
 * possible, and the parent does not open the sheet then.
 */
interface MoveMoneyUnavailableOverlayProps {
	ref: Ref<ContentOverlayHandle>;
	reason: string | undefined;
}

export function MoveMoneyUnavailableOverlay({ ref, reason }: MoveMoneyUnavailableOverlayProps) {
	const { formatMessage } = useIntl();
	return (
		<ContentOverlay
			ref={ref}
			title={formatMessage(messages.moveMoneyUnavailable)}
			showDismiss
			adjustToContentHeight
			scrollEnabled
			isDraggable={false}
		>
			<Content>
				<Text>{reason}</Text>
			</Content>
		</ContentOverlay>
	);
}
