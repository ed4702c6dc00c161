import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { Platform } from "react-native";
import { Button, Heading, Link, Text } from "@/tessaline";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { useTapToPayLearnMore } from "../../../../hooks/useTapToPayLearnMore";
import { SettingsBand } from "../SettingsBand";
import { messages } from "./messages";
import type { TapToPayiOsConsentDocument } from "./TapToPaySection.generated";

export const TAP_TO_PAY_IOS_CONSENT_QUERY: TapToPayiOsConsentDocument = gql`
	query TapToPayiOSConsent {
		tapToPayIosConsent {
			url
		}
	}
`;

/** Advertises Tap to Pay to the business. Its button appears once the URL of the terms has loaded. */
export function TapToPaySection() {
	const { formatMessage } = useIntl();
	const { data, error } = useQuery(TAP_TO_PAY_IOS_CONSENT_QUERY, { fetchPolicy: "network-only" });
	const learnMore = useTapToPayLearnMore({
		errorMessage: formatMessage(messages.defaultErrorMessage),
		bottomTabsVisible: false,
	});
	const consentUrl = error ? undefined : data?.tapToPayIosConsent?.url;
	return (
		<SettingsBand>
			<Heading level="heading">{formatMessage(messages.tapToPayTitle)}</Heading>
			<Text>
				{formatMessage(
					Platform.OS === "ios"
						? messages.tapToPayDescriptionIOS
						: messages.tapToPayDescriptionAndroid,
				)}
			</Text>
			{consentUrl ? (
				<Button
					size="small"
					fullWidth={false}
					label={formatMessage(messages.enableNowTapToPay)}
					onPress={() => void openExternalUrl({ url: consentUrl })}
				/>
			) : null}
			<Text level="textSupporting" variation="textSecondary">
				{formatMessage(messages.tapToPayTermsApply)}{" "}
				<Link level="textSupporting" onPress={() => void learnMore()}>
					{formatMessage(messages.tapToPayLearnMore)}
				</Link>
			</Text>
		</SettingsBand>
	);
}
