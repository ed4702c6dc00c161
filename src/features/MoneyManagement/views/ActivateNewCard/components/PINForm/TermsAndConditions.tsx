import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Keyboard, View } from "react-native";
import { ContentOverlay, type ContentOverlayHandle, Link, Text } from "@/tessaline";
import { CARD_PROCESSOR_LEGAL } from "@/utils/links";
import { MoneyWebView } from "../../../../components/MoneyWebView";
import { messages } from "./messages";

const termsPaths = {
	stripeESignDisclosure: "/e-sign-disclosure",
	celticBankAuthorizedUserTerms: "/issuing/celtic-authorized-user-terms",
	applePayTerms:
		"/issuing/celtic/apple-payment-platform-program-manager-customer-terms-and-conditions#exhibit-c-pass-through-provisions",
};

/** The terms for card holders, readable without leaving the form. */
export function TermsAndConditions() {
	const { formatMessage } = useIntl();
	const termsOverlayRef = useRef<ContentOverlayHandle>(null);
	const [url, setUrl] = useState<string>();
	const renderTermsLink = (page: keyof typeof termsPaths) => (
		<Link
			key={page}
			level="textSupporting"
			onPress={() => {
				Keyboard.dismiss();
				setUrl(`${CARD_PROCESSOR_LEGAL}${termsPaths[page]}`);
				termsOverlayRef.current?.open();
			}}
		>
			{formatMessage(messages[page])}
		</Link>
	);
	return (
		<View>
			<Text level="textSupporting" variation="heading" selectable={false}>
				{formatMessage(messages.tAndcCopy)}
				{"\n"}
				{formatMessage(messages.and, {
					first: renderTermsLink("stripeESignDisclosure"),
					second: renderTermsLink("celticBankAuthorizedUserTerms"),
					third: renderTermsLink("applePayTerms"),
				})}
			</Text>
			<ContentOverlay ref={termsOverlayRef} showDismiss isDraggable={false}>
				<MoneyWebView url={url} />
			</ContentOverlay>
		</View>
	);
}
