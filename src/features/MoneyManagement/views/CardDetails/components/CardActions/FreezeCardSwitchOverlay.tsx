/*
 * Puts the freezing of a card behind a sheet with a single button. It holds no state: the parent
 * opens and closes it through ref, runs the request in onConfirm, and passes the outcome back as
 * submitting and hasFailed. A failure therefore shows inside the open sheet, where the same button
 * can try again.
 */
import type { Ref } from "react";
import { useIntl } from "react-intl";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import {
	Banner,
	ButtonGroup,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	Text,
} from "@/tessaline";
import { messages } from "./messages";

interface FreezeCardSwitchOverlayProps {
	ref: Ref<ContentOverlayHandle>;
	onConfirm: () => void;
	submitting: boolean;
	hasFailed: boolean;
	/**
	 * Together with onClose, tells the parent whether the sheet covers its own notices.
	 */
	onOpen: () => void;
	onClose: () => void;
}

/** Asks before a card is frozen. */
export function FreezeCardSwitchOverlay({
	ref,
	onConfirm,
	submitting,
	hasFailed,
	onOpen,
	onClose,
}: FreezeCardSwitchOverlayProps) {
	const { formatMessage } = useIntl();
	return (
		<ContentOverlay
			ref={ref}
			title={formatMessage(messages.overlayTitle)}
			showDismiss
			adjustToContentHeight
			scrollEnabled
			isDraggable={false}
			onOpen={onOpen}
			onClose={onClose}
		>
			{hasFailed ? <Banner type="error">{formatMessage(messages.changeFailed)}</Banner> : null}
			<Content>
				<Text>{formatMessage(messages.overlaySubheader)}</Text>
				{submitting ? <UnconfirmedRequestNotice /> : null}
				<ButtonGroup>
					<ButtonGroup.PrimaryAction
						label={formatMessage(messages.buttonLabel)}
						onPress={onConfirm}
						loading={submitting}
					/>
				</ButtonGroup>
			</Content>
		</ContentOverlay>
	);
}
