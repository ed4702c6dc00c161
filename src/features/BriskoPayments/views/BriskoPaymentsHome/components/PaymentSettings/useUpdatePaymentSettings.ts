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
			const sendValue = async () => {
				const { data } = await client.mutate({
					mutation: UPDATE_PAYMENT_SETTING_MUTATION,
					variables: { name, enabled },
				});
				const confirmedValue = data?.updateBriskoPaymentsSettings?.enabled;
				if (confirmedValue == null) throw new Error("The service doesn't say what holds now");
				const setting = { __typename: "BriskoPaymentsSetting", enabled: confirmedValue };
				const newFields = Object.fromEntries(settingFields(name).map((field) => [field, setting]));
				client.cache.updateQuery(
					{ query: PAYMENT_SETTINGS_QUERY, variables: { isAdmin } },
					(cachedData) => cachedData && { ...cachedData, ...newFields },
				);
				return { enabled: confirmedValue };
			};
			const findNewValue = async () => {
				const settings: Record<string, unknown> = await readSettings();
				const [field] = settingFields(name);
				// `settingFields` names only fields of this shape.
				const setting = settings[field] as { enabled?: boolean } | null;
				return setting?.enabled === enabled && { enabled };
			};
			const savedSetting = await sendOnce(sendValue, findNewValue);
			return savedSetting.enabled;
		},
		[client, isAdmin, readSettings],
	);
	return { updateSettings };
}
