import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import {
	BRISKO_PAYMENTS_HOME_ROUTE,
	DEEP_LINK_PREFIX,
	followLink,
	HOME_ROUTE,
} from "@/navigation/routes";
import { GLOBAL_MESSAGE_ID_ALLOW_LIST } from "@/providers/GlobalBanner";
import { openExternalUrl } from "@/utils/openExternalUrl";
import {
	BANK_ACCOUNT_ERROR_GLOBAL_MESSAGE_ID,
	IDENTITY_VERIFICATION_GLOBAL_MESSAGE_ID,
	SECURE_DOCUMENT_REQUEST_GLOBAL_MESSAGE_ID,
	VERIFICATION_NEEDED_GLOBAL_MESSAGE_ID,
} from "./messageIds";
import type {
	BPayGlobalMessagesDocument,
	BPayGlobalMessagesQuery,
} from "./useBPayGlobalMessagesQuery.generated";

export const BPAY_GLOBAL_MESSAGES_QUERY: BPayGlobalMessagesDocument = gql`
	query BPayGlobalMessages {
		globalMessages {
			nodes {
				id
				message
				type
				dismissable
				action {
					label
					url
					external
				}
			}
		}
	}
`;

export type PaymentsMessage = NonNullable<
	BPayGlobalMessagesQuery["globalMessages"]
>["nodes"][number];

/** Most urgent first. Messages of the same type keep the service's order. */
const TYPES_BY_URGENCY: readonly string[] = ["ERROR", "WARNING", "NOTICE"];

function buildDisplayAction({ action }: PaymentsMessage) {
	const { label, url } = action ?? {};
	if (!label || !url) return undefined;
	const onPress = () => {
		if (url.startsWith(DEEP_LINK_PREFIX)) followLink(url);
		else void openExternalUrl({ url });
	};
	return { label, onPress };
}

/** Messages that a screen leaves out. Home has to-dos for its two; the payments home leaves its two to Home. */
const hiddenMessageIdsByRoute: Partial<Record<string, string[]>> = {
	[HOME_ROUTE]: [BANK_ACCOUNT_ERROR_GLOBAL_MESSAGE_ID, VERIFICATION_NEEDED_GLOBAL_MESSAGE_ID],
	[BRISKO_PAYMENTS_HOME_ROUTE]: [
		SECURE_DOCUMENT_REQUEST_GLOBAL_MESSAGE_ID,
		IDENTITY_VERIFICATION_GLOBAL_MESSAGE_ID,
	],
};

/** The service's messages about payments. A screen shows the most urgent one of those that it may show. */
export function useBPayGlobalMessagesQuery(mayShow = (_id: string): boolean => true) {
	const route = useRoute().name;
	const { data, loading, error, refetch } = useQuery(BPAY_GLOBAL_MESSAGES_QUERY);
	const getGlobalBannerMessages = useCallback(() => refetch(), [refetch]);
	const visibleBannerProps = () => {
		// Messages on the list are already shown above all screens.
		const visibleMessages = (data?.globalMessages?.nodes ?? []).filter(
			({ id }) =>
				!GLOBAL_MESSAGE_ID_ALLOW_LIST.includes(id) &&
				!hiddenMessageIdsByRoute[route]?.includes(id) &&
				mayShow(id),
		);
		const [globalMessageData] = visibleMessages.sort(
			(one, other) => TYPES_BY_URGENCY.indexOf(one.type) - TYPES_BY_URGENCY.indexOf(other.type),
		);
		if (!globalMessageData) return undefined;
		return { globalMessageData, displayAction: buildDisplayAction(globalMessageData) };
	};
	return { getGlobalBannerMessages, visibleBannerProps, loading, error };
}
