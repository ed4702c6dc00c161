/*
 * Renders the links at the foot of the account screen together with the overlay that holds the
 * disclosures. The disclosures open in place through a ref, while the terms of service open in the
 * web view route and the account terms on a route of their own. The label of the account terms
 * link is shared with the terms screen; the other texts belong to this screen's messages.
 */
import { useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	MONEY_MANAGEMENT_ACCOUNT_TERMS_ROUTE,
	MONEY_MANAGEMENT_WEBVIEW_ROUTE,
	open,
} from "@/navigation/routes";
import {
	buildThemedStyles,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	Link,
	Text,
} from "@/tessaline";
import { FLOATING_BUTTON_SPACE_PX } from "../../../constants";
import { MONEY_TERMS } from "../../../moneyTerms";
import { messages as termsMessages } from "../../ManageAccountTermsConditions/messages";
import { messages } from "../messages";

/** Legally required information. */
export function Footer() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	// Null until ContentOverlay has mounted, hence the optional call in the link's press handler.
	const disclosuresOverlayRef = useRef<ContentOverlayHandle>(null);
	return (
		<View style={styles.footer}>
			<Text align="center" selectable={false}>
				<Link testID="disclosuresButton" onPress={() => disclosuresOverlayRef.current?.open()}>
					{formatMessage(messages.disclosuresTitle)}
				</Link>
				{formatMessage(messages.and)}
				<Link
					testID="disclosuresButton"
					onPress={() => open(MONEY_MANAGEMENT_WEBVIEW_ROUTE, { url: MONEY_TERMS })}
				>
					{formatMessage(messages.TermsOfService)}
				</Link>
			</Text>
			<Text align="center" selectable={false}>
				<Link onPress={() => open(MONEY_MANAGEMENT_ACCOUNT_TERMS_ROUTE)}>
					{formatMessage(termsMessages.termsAndConditions)}
				</Link>
			</Text>
			<ContentOverlay
				ref={disclosuresOverlayRef}
				title={formatMessage(messages.disclosuresTitle)}
				showDismiss
				adjustToContentHeight
				isDraggable={false}
			>
				<Content>
					<Text>{formatMessage(messages.disclosuresMessage)}</Text>
				</Content>
			</ContentOverlay>
		</View>
	);
}

/**
 * The automatic top margin takes up free height in a column parent, which pushes the footer to the
 * bottom of a short screen.
 */
const useStyles = buildThemedStyles((tokens) => ({
	footer: {
		marginTop: "auto",
		gap: tokens["space-small"],
		paddingTop: tokens["space-large"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: FLOATING_BUTTON_SPACE_PX,
	},
}));
