import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useRef } from "react";
import { Platform } from "react-native";
import { briskoNative } from "@/platform/briskoNative";
import { permissions } from "@/platform/permissions";
import type { User } from "@/utils/permissions";
import { readCopy, USER_STORAGE_KEY } from "@/utils/storage";
import type { ReceiveAttributionDocument } from "./useReceiveAttributionMutation.generated";

export const RECEIVE_ATTRIBUTION: ReceiveAttributionDocument = gql`
	mutation ReceiveAttribution($input: ReceiveAttributionInput!) {
		receiveAttribution(input: $input) {
			account {
				id
			}
			userErrors {
				message
			}
		}
	}
`;

const NO_IDENTIFIER = "00000000-0000-0000-0000-000000000000";

/** Tells the service which advertisement led an administrator to install the app. Sent once, and only from iPhones. */
export function useReceiveAttributionMutation() {
	const client = useApolloClient();
	const hasSent = useRef(false);

	const sendAttribution = async (): Promise<void> => {
		if (hasSent.current || Platform.OS !== "ios") return;
		// Reads the stored user, since this component may not have re-rendered since the sign-in.
		if (!readCopy<User>(USER_STORAGE_KEY)?.admin) return;
		try {
			const trackingPermission = await permissions.request("tracking");
			const advertisingId = (await briskoNative.getIDFA()) || NO_IDENTIFIER;
			const input = { name: "appsflyer", advertisingId, trackingPermission };
			await client.mutate({ mutation: RECEIVE_ATTRIBUTION, variables: { input } });
		} catch {
			// A sign-in must not depend on this.
		} finally {
			hasSent.current = true;
		}
	};
	return { sendAttribution };
}
