import type { Ref } from "react";
import { useIntl } from "react-intl";
import { useGlobalBannerContext } from "@/providers/GlobalBanner";
import { ContentOverlay, type ContentOverlayHandle } from "@/tessaline";
import { messages } from "../messages";
import { GlobalBanner } from "./GlobalBanner";

/** All banners at once, in full. */
export function GlobalBannerBottomSheet({
	bannerOverlayRef,
}: {
	bannerOverlayRef: Ref<ContentOverlayHandle>;
}) {
	const { formatMessage } = useIntl();
	const { bannerData } = useGlobalBannerContext();
	return (
		<ContentOverlay
			ref={bannerOverlayRef}
			title={formatMessage(messages.bannerBottomSheetTitle)}
			adjustToContentHeight
			scrollEnabled
			showDismiss
		>
			{bannerData.map(({ id, title, content, severity, action, onDismiss }) => (
				<GlobalBanner
					key={id}
					title={title}
					content={content}
					severity={severity}
					action={action}
					onDismiss={onDismiss}
				/>
			))}
		</ContentOverlay>
	);
}
