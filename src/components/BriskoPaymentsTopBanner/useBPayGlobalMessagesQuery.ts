import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { DEEP_LINK_PREFIX, followLink } from "@/navigation/routes";
import { GLOBAL_MESSAGE_ID_ALLOW_LIST } from "@/providers/GlobalBanner";
import { openExternalUrl } from "@/utils/openExternalUrl";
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
const URGENCY: readonly string[] = ["ERROR", "WARNING", "NOTICE"];

function displayActionOf({ action }: PaymentsMessage) {
	const { label, url } = action ?? {};
	if (!label || !url) return undefined;
	const onPress = () =>
		url.startsWith(DEEP_LINK_PREFIX) ? followLink(url) : void openExternalUrl({ url });
	return { label, onPress };
}

/** The service's messages about payments. A screen shows one of them. */
export function useBPayGlobalMessagesQuery() {
	const { data, loading, error, refetch } = useQuery(BPAY_GLOBAL_MESSAGES_QUERY);
	const getGlobalBannerMessages = useCallback(() => refetch(), [refetch]);
	const visibleBannerProps = () => {
		// The others are already shown above all screens.
		const messages = (data?.globalMessages?.nodes ?? []).filter(
			({ id }) => !GLOBAL_MESSAGE_ID_ALLOW_LIST.includes(id),
		);
		const [globalMessageData] = [...messages].sort(
			(one, other) => URGENCY.indexOf(one.type) - URGENCY.indexOf(other.type),
		);
		return (
			globalMessageData && { globalMessageData, displayAction: displayActionOf(globalMessageData) }
		);
	};
	return { getGlobalBannerMessages, visibleBannerProps, loading, error };
}
