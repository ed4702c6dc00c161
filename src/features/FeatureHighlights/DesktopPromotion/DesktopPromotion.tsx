import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useUserContext } from "@/providers/User";
import {
	Button,
	buildThemedStyles,
	ContentOverlay,
	type ContentOverlayHandle,
	Heading,
} from "@/tessaline";
import { DesktopPromotionPicture } from "./DesktopPromotionPicture";
import { FeatureHighlight } from "./FeatureHighlight";
import { messages } from "./messages";

interface DesktopPromotionProps {
	overlayRef: RefObject<ContentOverlayHandle | null>;
}

/** Shows admins what Brisko offers on a computer. */
export function DesktopPromotion({ overlayRef }: DesktopPromotionProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { user } = useUserContext();
	if (!user.admin) return null;
	return (
		<ContentOverlay ref={overlayRef} adjustToContentHeight scrollEnabled>
			<View style={styles.content}>
				<Heading level="title">{formatMessage(messages.desktopPromotionHeading)}</Heading>
				<DesktopPromotionPicture />
				<FeatureHighlight />
				<Button
					label={formatMessage(messages.desktopPromotionConfirmText)}
					onPress={() => overlayRef.current?.close()}
				/>
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: {
		gap: tokens["space-large"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
	},
}));
