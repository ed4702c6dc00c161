import { useRef } from "react";
import { useIntl } from "react-intl";
import { CardStatus } from "@/graphql/enums";
import {
	ActionItem,
	AutoLink,
	Card,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	Text,
} from "@/tessaline";
import { SUPPORT_EMAIL } from "@/utils/links";
import { FreezeSwitch } from "./FreezeSwitch";
import { messages } from "./messages";

interface CardActionsProps {
	cardId: string;
	cardStatus: CardStatus | null;
}

/** What to do if a card is lost: freeze it, and report it. */
export function CardActions({ cardId, cardStatus }: CardActionsProps) {
	const { formatMessage } = useIntl();
	const reportOverlayRef = useRef<ContentOverlayHandle>(null);
	// Unfreezing activates a card. So it isn't offered for one in the mail, which would skip its PIN, nor for a
	// locked one. A card of unknown status may be a stolen one and can be frozen.
	const canFreeze =
		!cardStatus || cardStatus === CardStatus.ACTIVE || cardStatus === CardStatus.FROZEN;
	return (
		<Card testID="freezeSection">
			{canFreeze ? <FreezeSwitch cardId={cardId} isFrozen={cardStatus === "FROZEN"} /> : null}
			<ActionItem
				testID="reportLostOrStolenActionItem"
				title={formatMessage(messages.reportLostOrStolenTitle)}
				icon="alert"
				iconColor="greyBlue"
				onPress={() => reportOverlayRef.current?.open()}
			/>
			<ContentOverlay
				ref={reportOverlayRef}
				title={formatMessage(messages.reportLostOrStolenTitle)}
				showDismiss
				adjustToContentHeight
				isDraggable={false}
			>
				<Content>
					<AutoLink>
						{formatMessage(messages.reportLostOrStolenMessageFirstPart, {
							supportEmail: SUPPORT_EMAIL,
						})}
					</AutoLink>
					{canFreeze ? (
						<Text>{formatMessage(messages.reportLostOrStolenMessageSecondPart)}</Text>
					) : null}
				</Content>
			</ContentOverlay>
		</Card>
	);
}
