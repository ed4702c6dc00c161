import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import type { BriskoPaymentsSettingsName } from "@/graphql/enums";
import { sendOnce } from "@/graphql/submit";
import { PAYMENT_SETTINGS_QUERY } from "@/hooks/useBriskoPaymentsSettings";
import { useUserContext } from "@/providers/User";
import { settingFields } from "./settingFields";
import { useReadSettings } from "./useReadSettings";
import type { UpdateBriskoPaymentsSettingsDocument } from "./useUpdatePaymentSettings.generated";

export const UPDATE_PAYMENT_SETTING_MUTATION: UpdateBriskoPaymentsSettingsDocument = gql`
	mutation UpdateBriskoPaymentsSettings($name: BriskoPaymentsSettingsName!, $enabled: Boolean!) {
		updateBriskoPaymentsSettings(name: $name, enabled: $enabled) {
			enabled
		}
	}
`;

export function useUpdatePaymentSettings() {
	const client = useApolloClient();
	const isAdmin = useUserContext().user.admin ?? false;
	const readSettings = useReadSettings();
	/** Resolves with the service's value, which may be the old one, and shows it on all screens. */
	const updateSettings = useCallback(
		async (name: BriskoPaymentsSettingsName, enabled: boolean): Promise<boolean> => {
			const send = async () => {
				const { data } = await client.mutate({
					mutation: UPDATE_PAYMENT_SETTING_MUTATION,
					variables: { name, enabled },
				});
				const answered = data?.updateBriskoPaymentsSettings?.enabled;
				if (answered == null) throw new Error("The service doesn't say what holds now");
				const setting = { __typename: "BriskoPaymentsSetting", enabled: answered };
				client.cache.updateQuery(
					{ query: PAYMENT_SETTINGS_QUERY, variables: { isAdmin } },
					(known) =>
						known && {
							...known,
							...Object.fromEntries(settingFields(name).map((field) => [field, setting])),
						},
				);
				return { enabled: answered };
			};
			const findWish = async () => {
				const settings: Record<string, unknown> = await readSettings();
				const now = settings[settingFields(name)[0] ?? ""] as { enabled?: boolean } | null;
				return now?.enabled === enabled && { enabled };
			};
			return (await sendOnce(send, findWish)).enabled;
		},
		[client, isAdmin, readSettings],
	);
	return { updateSettings };
}
