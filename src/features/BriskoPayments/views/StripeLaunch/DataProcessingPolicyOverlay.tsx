import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { Content, ContentOverlay, type ContentOverlayHandle, Link, Text } from "@/tessaline";
import { PRIVACY_POLICY } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { messages } from "./messages";

interface DataProcessingPolicyOverlayProps {
	overlayRef: RefObject<ContentOverlayHandle | null>;
	isDraggable?: boolean;
	textAfterLink?: string;
}

export function DataProcessingPolicyOverlay({
	overlayRef,
	isDraggable,
	textAfterLink,
}: DataProcessingPolicyOverlayProps) {
	const { formatMessage } = useIntl();
	return (
		<ContentOverlay
			ref={overlayRef}
			title={formatMessage(messages.dataProcessingPolicyOverlayTitle)}
			adjustToContentHeight
			showDismiss
			isDraggable={isDraggable}
		>
			<Content>
				<Text>
					{formatMessage(messages.dataProcessingPolicyOverlayText)}
					<Link onPress={() => void openExternalUrl({ url: PRIVACY_POLICY })}>
						{formatMessage(messages.privacyPolicyLink)}
					</Link>
					{textAfterLink}
				</Text>
			</Content>
		</ContentOverlay>
	);
}
